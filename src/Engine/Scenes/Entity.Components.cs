using System.Runtime.InteropServices;

namespace Duskfable.Engine.Scenes;

/// <summary>
/// The entity's components. Look-ups give a real null when nothing is found, never a destroyed thing; base classes and interfaces match.
/// </summary>
public sealed partial class Entity
{
    private readonly List<Component> _components = new(4);
    private Transform _transform;

    public Transform Transform => Opened._transform;
    internal ReadOnlySpan<Component> Components => CollectionsMarshal.AsSpan(Opened._components);

    /// <summary>Adds components and gives back the entity, so that a prefab reads as one expression.</summary>
    public Entity With(params ReadOnlySpan<Component> components)
    {
        foreach (var component in components)
            Add(component);
        return this;
    }

    public T Add<T>() where T : Component, new() => Add(new T());

    /// <summary>On an active entity the component is created and enabled at once.</summary>
    public T Add<T>(T component) where T : Component
    {
        if (component is Transform)
            throw new InvalidOperationException($"{Name} has a transform already; give another kind to the entity's constructor.");
        if (component is Body && Get<Body>() is T present)
        {
            Log.Warn($"{Name} has a body already; the first one stays.", this);
            return present;
        }
        Opened.Take(component);
        if (IsPlaced)
            SceneWorld.Number(component);
        if (ActiveInScene)
            Activation.Activate(component);
        return component;
    }

    public T? Get<T>() where T : class
    {
        foreach (var component in Components)
            if (component is T found && !component.IsGone)
                return found;
        return null;
    }

    /// <summary>The component that this entity cannot do without; throws, naming both, when it is missing.</summary>
    public T Need<T>() where T : class => Get<T>() ?? throw new InvalidOperationException($"{Name} needs a {typeof(T).Name}.");

    public T[] GetAll<T>() where T : class
    {
        var found = new List<T>();
        Collect(found);
        return [.. found];
    }

    /// <summary>On this entity, else on the nearest parent that has one.</summary>
    public T? GetUp<T>() where T : class
    {
        for (var entity = this; entity is not null; entity = entity._parent)
            if (entity.Get<T>() is { } found)
                return found;
        return null;
    }

    /// <summary>On this entity, else on its children, depth first.</summary>
    public T? GetDown<T>(bool withInactive = false) where T : class
    {
        if (!withInactive && !Active)
            return null;
        if (Get<T>() is { } own)
            return own;
        foreach (var child in Children)
            if (child.GetDown<T>(withInactive) is { } found)
                return found;
        return null;
    }

    public T[] GetAllDown<T>(bool withInactive = false) where T : class
    {
        var found = new List<T>();
        CollectDown(found, withInactive);
        return [.. found];
    }

    /// <summary>As <see cref="GetAllDown"/>, added to the caller's list.</summary>
    public void CollectDown<T>(List<T> found, bool withInactive = false) where T : class
    {
        if (!withInactive && !Active)
            return;
        Collect(found);
        foreach (var child in Children)
            child.CollectDown(found, withInactive);
    }

    internal void Drop(Component component) => _components.Remove(component);

    private void Collect<T>(List<T> found) where T : class
    {
        foreach (var component in Components)
            if (component is T match && !component.IsGone)
                found.Add(match);
    }

    private void Take(Component component)
    {
        if (component.IsPlaced)
            throw new InvalidOperationException($"{component.GetType().Name} is on {component.Name} already.");
        component.Join(this);
        _components.Add(component);
    }
}
