namespace Duskfable.Engine.Scenes;

/// <summary>A piece of behaviour on an entity. It is told what happens by overriding the callbacks below.</summary>
[Shell]
public abstract partial class Component
{
    public Entity Entity => throw new NotImplementedException();
    public Transform Transform => Entity.Transform;
    public string Name => Entity.Name;
    public string Tag => Entity.Tag;

    /// <summary>The component's own switch: off, it gets no frames or steps, but messages, calls and contacts still arrive.</summary>
    public bool Running { get; set; } = true;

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

    /// <summary>Removes this component alone.</summary>
    public void Discard() => throw new NotImplementedException();
}
