namespace Duskfable.Engine.Scenes;

/// <summary>A prefab's template: an empty handle until somebody looks inside.</summary>
public sealed partial class Entity
{
    private Func<Entity>? _build;

    /// <summary>What the pool copied this entity from.</summary>
    internal Entity? Template { get; set; }
    /// <summary>Waits in the pool.</summary>
    internal bool IsPooled { get; set; }
    /// <summary>Counts the lives that the pool has given.</summary>
    internal int Life { get; set; }

    internal static Entity Later(string name, Func<Entity> build) => new(name) { _build = build };

    private void Open()
    {
        if (_build is null)
            return;
        var build = _build;
        _build = null;
        Become(build());
    }

    /// <summary>Takes over all that another entity is made of.</summary>
    private void Become(Entity made)
    {
        (_name, _tag, _layer, _active, _transform) = (made.Name, made.Tag, made.Layer, made.Active, made.Transform);
        _components.Clear();
        _components.AddRange(made._components);
        foreach (var component in _components)
            component.Join(this);
        while (made.ChildCount > 0)
            made.Child(0).MoveTo(this);
    }
}
