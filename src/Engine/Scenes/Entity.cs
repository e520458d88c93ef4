using System.Runtime.CompilerServices;

namespace Duskfable.Engine.Scenes;

/// <summary>
/// A thing in a scene: a pose, a place in the tree, and components that give it behaviour.
/// A new entity stands outside the scene until <see cref="Scene.Add"/> (or the end of a scene's builder) places it.
/// A destroyed entity equals null; before ?., ?? and is, ask <see cref="AliveExtensions.Alive{T}"/>.
/// </summary>
public sealed partial class Entity
{
    private string _name;
    private string _tag = "";
    private int _layer;
    private bool _active = true;

    public Entity(string name = "") : this(name, new Transform()) { }

    /// <summary>An entity with a transform of another kind, as things on a canvas need it.</summary>
    public Entity(string name, Transform transform)
    {
        _name = name;
        _transform = transform;
        Take(transform);
    }

    public string Name { get => Opened._name; set => Opened._name = value; }
    public string Tag { get => Opened._tag; set => Opened._tag = value; }

    /// <summary>The physics layer of this entity alone, 0 to 31; see <see cref="Layers"/>.</summary>
    public int Layer
    {
        get => Opened._layer;
        set
        {
            if (value is < 0 or > 31)
                throw new ArgumentOutOfRangeException(nameof(value), $"{Name}: layer {value} is not one of 0 to 31.");
            if (Layer == value)
                return;
            _layer = value;
            foreach (var component in _components)
                component.LayerChanged();
        }
    }

    /// <summary>The entity's own switch. <see cref="ActiveInScene"/> also asks its parents.</summary>
    public bool Active
    {
        get => Opened._active;
        set
        {
            if (Active == value)
                return;
            _active = value;
            FollowActivity();
        }
    }

    public bool ActiveInScene { get; internal set; }
    public bool Destroyed { get; private set; }

    public override string ToString() => _name;

    // ---- destroyed equals null ----

    public static bool operator ==(Entity? a, Entity? b) =>
        ReferenceEquals(a, b) || (a is null ? b!.Destroyed : b is null && a.Destroyed);
    public static bool operator !=(Entity? a, Entity? b) => !(a == b);
    public override bool Equals(object? other) => ReferenceEquals(this, other);
    public override int GetHashCode() => RuntimeHelpers.GetHashCode(this);
}
