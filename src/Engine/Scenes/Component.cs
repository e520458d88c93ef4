using System.Runtime.CompilerServices;

namespace Duskfable.Engine.Scenes;

/// <summary>
/// A piece of behaviour on an entity. It is told what happens by overriding the callbacks below.
/// A destroyed component equals null; before ?., ?? and is, ask <see cref="AliveExtensions.Alive{T}"/>.
/// </summary>
public abstract partial class Component
{
    private Entity? _entity;
    private Transform? _transform;
    private bool _running = true;

    protected Component() => Plan = ComponentPlan.Of(GetType());

    public Entity Entity => _entity ?? throw NotPlaced();
    public Transform Transform => _transform ?? throw NotPlaced();
    public string Name => Entity.Name;
    public string Tag => Entity.Tag;

    /// <summary>The component's own switch: off, it gets no frames or steps, but messages, calls and contacts still arrive.</summary>
    public bool Running
    {
        get => _running;
        set
        {
            if (_running == value)
                return;
            _running = value;
            Activation.Refresh(this);
        }
    }

    // ---- what happens, in this order ----

    /// <summary>Once, at the first activation; the whole tree is there.</summary>
    protected internal virtual void Created() { }
    protected internal virtual void Enabled() { }
    /// <summary>Once, before the first frame or step; fields set right after a copy was made are seen here.</summary>
    protected internal virtual void Started() { }
    protected internal virtual void PhysicsStep() { }
    protected internal virtual void Frame() { }
    protected internal virtual void LateFrame() { }
    protected internal virtual void Disabled() { }
    protected internal virtual void Destroyed() { }

    protected internal virtual void TriggerEnter(Collider other) { }
    protected internal virtual void TriggerStay(Collider other) { }
    protected internal virtual void TriggerExit(Collider other) { }
    protected internal virtual void ContactBegin(Contact contact) { }
    protected internal virtual void ContactStay(Contact contact) { }
    protected internal virtual void ContactEnd(Contact contact) { }

    protected internal virtual void AppPaused(bool paused) { }
    protected internal virtual void AppQuitting() { }

    // ---- the entity's look-ups, for short ----

    public T? Get<T>() where T : class => Entity.Get<T>();
    public T Need<T>() where T : class => Entity.Need<T>();
    public T? GetUp<T>() where T : class => Entity.GetUp<T>();
    public T? GetDown<T>(bool withInactive = false) where T : class => Entity.GetDown<T>(withInactive);

    /// <summary>Removes this component alone: it equals null at once and leaves at the end of the frame.</summary>
    public void Discard()
    {
        if (this is Transform)
            throw new InvalidOperationException($"{Entity.Name} cannot live without its transform; destroy the entity instead.");
        if (IsDiscarded)
            return;
        IsDiscarded = true;
        SceneWorld.Discard(this);
    }

    // ---- destroyed equals null ----

    public static bool operator ==(Component? a, Component? b) =>
        ReferenceEquals(a, b) || (a is null ? b!.IsGone : b is null && a.IsGone);
    public static bool operator !=(Component? a, Component? b) => !(a == b);
    public sealed override bool Equals(object? other) => ReferenceEquals(this, other);
    public sealed override int GetHashCode() => RuntimeHelpers.GetHashCode(this);

    // ---- what the engine keeps ----

    internal ComponentPlan Plan { get; }
    /// <summary>The place among all components: first the order of the type, then this number.</summary>
    internal long Sequence;
    internal Callbacks Listed;
    internal bool IsCreated, IsEnabled, IsStarted, IsDiscarded;
    /// <summary>Part of an activation that has not reached <see cref="Enabled"/> yet.</summary>
    internal bool IsActivating;
    internal bool IsQueuedToStart;

    internal bool IsPlaced => _entity is not null;
    internal bool IsGone => IsDiscarded || _entity is { Destroyed: true };
    internal bool Ticks => IsEnabled && IsStarted && !IsGone;

    internal void Join(Entity entity) => (_entity, _transform) = (entity, entity.Transform);

    private InvalidOperationException NotPlaced() => new($"{GetType().Name} is not on an entity yet.");

    internal static int Compare(Component a, Component b)
    {
        var byType = a.Plan.Order.CompareTo(b.Plan.Order);
        return byType != 0 ? byType : a.Sequence.CompareTo(b.Sequence);
    }

    /// <summary>For engine components: the entity or one above it has a new parent.</summary>
    internal virtual void TreeChanged() { }
    /// <summary>For engine components: the entity has another layer.</summary>
    internal virtual void LayerChanged() { }
}
