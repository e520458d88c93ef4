namespace Duskfable.Content;

/// <summary>What an enemy has on his back. Once he has fallen he lies on that side, so it lies on him, and not in the ground.</summary>
public sealed class Load : Component
{
    /// <summary>How far it leans away from him, in degrees: what is long lies down along him.</summary>
    public float lean;

    private EnemyBase _carrier = null!;
    private SpriteRenderer _picture = null!;

    protected override void Created() => (_carrier, _picture) = (GetUp<EnemyBase>()!, Need<SpriteRenderer>());

    /// <summary>After the link, which turns it with his back.</summary>
    protected override void LateFrame()
    {
        _picture.MirrorX = _carrier.isAlreadyDie;
        if (_carrier.isAlreadyDie)
            Transform.LocalAngles += new Vector3(0, 0, lean);
    }
}
