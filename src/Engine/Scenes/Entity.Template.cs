namespace Duskfable.Engine.Scenes;

/// <summary>A prefab's template: an empty handle until somebody looks inside. Also what the pool keeps in mind of its copies.</summary>
public sealed partial class Entity
{
    private Func<Entity>? _build;
    private bool _isTemplate;

    /// <summary>The entity that the builder made. Its parts live here now, and some of them may still refer to it.</summary>
    internal Entity? FormerSelf { get; private set; }

    /// <summary>What the pool copied this entity from.</summary>
    internal Entity? Template { get; set; }
    /// <summary>Waits in the pool.</summary>
    internal bool IsPooled { get; set; }
    /// <summary>Counts the lives that the pool has given.</summary>
    internal int Life { get; set; }

    internal static Entity Later(string name, Func<Entity> build) => new(name) { _build = build, _isTemplate = true };

    /// <summary>The entity itself; a template has been built by then.</summary>
    private Entity Opened
    {
        get
        {
            if (_build is not null)
                Open(_build);
            return this;
        }
    }

    /// <summary>Builds a template that nobody has looked into yet. A mistake in it is told to whoever asks for it.</summary>
    internal bool OpenAhead()
    {
        if (_build is not { } build)
            return false;
        try
        {
            Open(build);
        }
        catch (Exception)
        {
            return false;
        }
        return true;
    }

    private void Open(Func<Entity> build)
    {
        _build = null;
        try
        {
            Become(build());
        }
        catch
        {
            // Whoever asks next shall hear of the mistake, too.
            _build = build;
            throw;
        }
    }

    /// <summary>Takes over all that another entity is made of.</summary>
    private void Become(Entity made)
    {
        FormerSelf = made;
        (_name, _tag, _layer, _active, _transform) = (made.Name, made.Tag, made.Layer, made.Active, made.Transform);
        _components.Clear();
        _components.AddRange(made._components);
        foreach (var component in _components)
            component.Join(this);
        while (made.ChildCount > 0)
            made.Child(0).MoveTo(this);
    }

    internal void MustNotBeTemplate()
    {
        if (_isTemplate)
            throw new InvalidOperationException($"{_name} is the template of a prefab: place a copy of it (Scene.Copy, Prefabs.Build).");
    }
}
