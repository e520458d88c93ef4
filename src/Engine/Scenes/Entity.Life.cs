namespace Duskfable.Engine.Scenes;

/// <summary>The entity's end, and messages to it.</summary>
public sealed partial class Entity
{
    /// <summary>Destroyed by itself, not only along with a parent.</summary>
    private bool _isDoomed;

    /// <summary>From now on the entity equals null; it leaves the scene at the end of the frame.</summary>
    public void Destroy()
    {
        MustNotBeTemplate();
        if (_isDoomed)
            return;
        _isDoomed = true;
        MarkDestroyed(true);
        SceneWorld.Doom(this);
    }

    /// <summary>Later, in scaled time, whatever becomes of the caller.</summary>
    public void Destroy(float seconds) => SceneWorld.DoLater(this, seconds, static entity => entity.Destroy());

    /// <summary>Lets a root entity survive changes of the scene.</summary>
    public void Keep()
    {
        if (_parent is not null)
            Log.Warn($"Only a root can be kept, and {Name} hangs below {_parent.Name}.", this);
        else
            IsKept = true;
    }

    /// <summary>
    /// Calls an operation by name on every component of this one entity, at once. An inactive entity gets nothing; when nobody has the
    /// operation, that is an error line only if it was required. The engine's own components do not listen: "Play" is not for every sound.
    /// </summary>
    public void Send(string operation, object? argument = null, bool required = false)
    {
        var received = false;
        // Whoever is there when it is sent hears it, whatever the first receiver does to the entity.
        if (ActiveInScene && !Destroyed)
            for (int i = 0, count = _components.Count; i < count; i++)
                if (!_components[i].IsDiscarded && !_components[i].Plan.IsEngines)
                    received |= _components[i].Receive(operation, argument);
        if (required && !received)
            Log.Error($"Nothing on {Name} receives \"{operation}\".", this);
    }

    /// <summary>Some component of it has the operation.</summary>
    public bool Hears(string operation) =>
        _components.Exists(component => !component.Plan.IsEngines && Operation.Find(component.GetType(), operation) is not null);

    private void MarkDestroyed(bool destroyed)
    {
        Destroyed = destroyed;
        foreach (var child in Children)
            if (!child._isDoomed)
                child.MarkDestroyed(destroyed);
    }
}
