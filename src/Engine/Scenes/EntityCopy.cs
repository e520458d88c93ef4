namespace Duskfable.Engine.Scenes;

/// <summary>
/// One copying of a tree of entities. First all things are made, then their values are taken over, so that references inside the tree
/// point into the copy; all others are shared.
/// </summary>
internal sealed class EntityCopy
{
    private readonly Dictionary<object, object> _twins = new(ReferenceEqualityComparer.Instance);
    private readonly List<(Component From, Component To)> _components = [];

    /// <summary>A copy that stands outside the scene.</summary>
    public static Entity Make(Entity template)
    {
        var copy = new EntityCopy();
        var twin = copy.Grow(template);
        foreach (var (from, to) in copy._components)
            from.Plan.Copy(from, to, copy);
        return twin;
    }

    /// <summary>What stands in the copy for a thing of the template; anything else stands for itself.</summary>
    public object? Twin(object? thing) => thing is null ? null : TwinOf(thing) ?? thing;

    /// <summary>What was made for this very thing so far, if anything.</summary>
    public object? TwinOf(object thing) => _twins.GetValueOrDefault(thing);
    public void Remember(object thing, object twin) => _twins.Add(thing, twin);

    private Entity Grow(Entity template)
    {
        var transform = (Transform)template.Transform.Plan.Make();
        var twin = new Entity(template.Name, transform) { Tag = template.Tag, Layer = template.Layer, Active = template.Active };
        _twins.Add(template, twin);
        if (template.FormerSelf is { } former)
            _twins.Add(former, twin);
        Pair(template.Transform, transform);
        transform.Scale = template.Transform.Scale;
        transform.LocalRotation = template.Transform.LocalRotation;
        transform.LocalPosition = template.Transform.LocalPosition;

        foreach (var component in template.Components)
        {
            if (component is Transform || component.IsDiscarded)
                continue;
            var made = component.Plan.Make();
            twin.Add(made);
            Pair(component, made);
        }
        foreach (var child in template.Children)
            if (!child.Destroyed)
                Grow(child).MoveTo(twin);
        return twin;
    }

    private void Pair(Component from, Component to)
    {
        _twins.Add(from, to);
        _components.Add((from, to));
    }
}
