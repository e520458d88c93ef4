using nkast.Aether.Physics2D.Dynamics;

namespace Duskfable.Engine.Bodies;

/// <summary>The collider's place in the library's world: on its body, or on a fixed one of its own.</summary>
public abstract partial class Collider
{
    private Body? _body, _holder;
    private Carrier? _ground;
    private bool _knowsBody, _isListed;

    /// <summary>Counts colliders as they are made: the order of all answers.</summary>
    internal readonly int Number = BodyWorld.NextNumber();

    internal bool IsFixed => _holder is null || _holder.Kind == BodyKind.Static;

    internal override void TreeChanged() => ForgetBody();
    internal override void LayerChanged() => Change();

    /// <summary>Looks for its body again when it is next needed.</summary>
    internal void ForgetBody()
    {
        _knowsBody = false;
        Change();
    }

    protected internal override void Destroyed()
    {
        Leave();
        _ground?.Remove();
    }

    internal override void Settle()
    {
        if (IsPresent)
        {
            Join();
            FitForm();
        }
        FitTouch();
        if (ReferenceEquals(Carrier, _ground))
            _ground?.Switch(IsPresent);
    }

    private void Join()
    {
        var body = Body;
        // A question to the world, asked while the scene is switched on, may come before the body's turn.
        if (body is { IsQueued: true } or { Carrier.IsPlaced: false })
            body.Settle();
        if (Carrier is null || !ReferenceEquals(body, _holder))
        {
            Leave();
            _holder = body;
            _holder?.Colliders.Add(this);
            Carrier = _holder?.Carrier ?? (_ground ??= new Carrier(this) { Rigid = { IgnoreCCD = true } });
        }
        if (_holder is null)
            Carrier.Follow();
        else
            Transform.Refresh(); // so that it tells of its next change
    }

    internal void Leave()
    {
        if (Carrier is null)
            return;
        DropPieces();
        if (_holder is null)
            Carrier.Switch(false);
        _holder?.Colliders.Remove(this);
        _holder?.Weigh();
        _holder = null;
        Carrier = null;
    }

    /// <summary>Triggers and what is switched off pass through everything; who is inside them, the engine finds out itself.</summary>
    private void FitTouch()
    {
        var layer = Entity.Layer;
        var others = IsPresent && !Trigger ? Layers.Row(layer) & ~PassedLayers : 0;
        foreach (var piece in _pieces)
            piece.TakeTouch((Category)(1 << layer), (Category)others, Friction, Bounce);

        if (_isListed == (IsPresent && Trigger))
            return;
        _isListed = !_isListed;
        if (_isListed)
            BodyWorld.Triggers.Add(this);
        else
            BodyWorld.Triggers.Remove(this);
    }
}
