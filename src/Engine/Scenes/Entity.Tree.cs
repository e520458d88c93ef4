using System.Runtime.InteropServices;

namespace Duskfable.Engine.Scenes;

/// <summary>The entity's place in the tree.</summary>
public sealed partial class Entity
{
    private List<Entity>? _children;
    private Entity? _parent;

    public Entity? Parent => _parent;
    public int ChildCount => Opened._children?.Count ?? 0;

    public Entity Child(int index)
    {
        var children = Children;
        return (uint)index < (uint)children.Length ? children[index]
            : throw new ArgumentOutOfRangeException(nameof(index), $"{Name} has {children.Length} children, none at {index}.");
    }

    /// <summary>The place among the parent's children; a place beyond the end means the last one.</summary>
    public int Place
    {
        get => Siblings?.IndexOf(this) ?? 0;
        set
        {
            if (Siblings is not { } siblings)
                return;
            siblings.Remove(this);
            siblings.Insert(Math.Clamp(value, 0, siblings.Count), this);
            TellTreeChanged();
        }
    }

    /// <summary>A child by its name or by a path such as "body/arm".</summary>
    public Entity? Find(string path, bool ignoreCase = false)
    {
        var slash = path.IndexOf('/');
        var name = slash < 0 ? path : path[..slash];
        var how = ignoreCase ? StringComparison.OrdinalIgnoreCase : StringComparison.Ordinal;
        foreach (var child in Children)
        {
            if (child.Destroyed || !child.Name.Equals(name, how))
                continue;
            var found = slash < 0 ? child : child.Find(path[(slash + 1)..], ignoreCase);
            if (found is not null)
                return found;
        }
        return null;
    }

    /// <summary>Adds children and gives back the entity.</summary>
    public Entity Holding(params ReadOnlySpan<Entity> children)
    {
        foreach (var child in children)
            child.MoveTo(this);
        return this;
    }

    internal ReadOnlySpan<Entity> Children => CollectionsMarshal.AsSpan(Opened._children);

    /// <summary>True for a root that stands in the scene; what hangs below it stands there too.</summary>
    internal bool IsPlacedRoot { get; set; }
    internal bool IsKept { get; private set; }
    internal bool IsPlaced => Root.IsPlacedRoot;

    internal Entity Root
    {
        get
        {
            var root = this;
            while (root._parent is { } parent)
                root = parent;
            return root;
        }
    }

    private List<Entity>? Siblings => _parent is not null ? _parent._children : IsPlacedRoot ? SceneWorld.Roots : null;

    /// <summary>Hangs the entity below another one, or at the top level, as the last child. The local pose stays.</summary>
    internal void MoveTo(Entity? parent)
    {
        MustNotBeTemplate();
        parent = parent?.Opened;
        if (ReferenceEquals(parent, _parent))
            return;
        for (var above = parent; above is not null; above = above._parent)
            if (ReferenceEquals(above, this))
                throw new InvalidOperationException($"{Name} cannot hang below itself ({parent!.Name}).");

        var oldRoot = Root;
        var wasPlaced = oldRoot.IsPlacedRoot;
        Siblings?.Remove(this);
        _parent = parent;
        if (parent is not null)
        {
            (parent._children ??= []).Add(this);
            IsPlacedRoot = IsKept = false;
        }
        else if (wasPlaced)
        {
            SceneWorld.Roots.Add(this);
            IsPlacedRoot = true;
            IsKept = oldRoot.IsKept;
        }

        // Whoever leaves a destroyed parent in time lives on; whoever joins one ends with it.
        if (!_isDoomed && Destroyed != (parent is { Destroyed: true }))
            MarkDestroyed(!Destroyed);
        if (!wasPlaced && IsPlaced)
            SceneWorld.Number(this);
        TellTreeChanged();
        FollowActivity();
    }

    /// <summary>Takes the ended entity out of the tree.</summary>
    internal void Unlink()
    {
        Siblings?.Remove(this);
        _parent = null;
        IsPlacedRoot = IsKept = false;
    }

    /// <summary>Switches the tree below on or off when the own switch or a parent has changed.</summary>
    private void FollowActivity()
    {
        if (MayBeActive == ActiveInScene)
            return;
        if (ActiveInScene)
            Activation.Deactivate(this);
        else
            Activation.Activate(this);
    }

    internal bool MayBeActive => _active && !Destroyed && (_parent is null ? IsPlacedRoot : _parent.ActiveInScene);

    private void TellTreeChanged()
    {
        foreach (var component in _components)
            component.TreeChanged();
        foreach (var child in Children)
            child.TellTreeChanged();
    }
}
