namespace Duskfable.Engine.Scenes;

/// <summary>
/// Switches whole trees on and off inside the call that asks for it. Callbacks may switch, move and destroy anything while this runs,
/// so each step asks again whether it still applies.
/// </summary>
internal static class Activation
{
    private static readonly Comparison<Component> InOrder = Component.Compare;
    private static readonly Stack<List<Component>> Spare = [];

    /// <summary>Every <c>Created</c> first, then every <c>Enabled</c>.</summary>
    public static void Activate(params ReadOnlySpan<Entity> roots)
    {
        var batch = Rent();
        foreach (var root in roots)
            if (root.MayBeActive)
                Gather(root, batch);
        Run(batch);
    }

    /// <summary>Brings a component that was added to an active entity to life.</summary>
    public static void Activate(Component component)
    {
        var batch = Rent();
        component.IsActivating = true;
        batch.Add(component);
        Run(batch);
    }

    public static void Deactivate(Entity root)
    {
        if (!root.ActiveInScene)
            return;
        var batch = Rent();
        GatherActive(root, batch);
        foreach (var component in batch)
        {
            if (component.Entity.ActiveInScene)
                continue;
            Disable(component);
            component.EndRoutines();
        }
        Return(batch);
    }

    /// <summary>After the component's own switch was turned.</summary>
    public static void Refresh(Component component)
    {
        if (component.IsActivating || !component.IsCreated || component.IsGone)
            return;
        if (component.Running && component.Entity.ActiveInScene)
            Enable(component);
        else
            Disable(component);
    }

    public static void Disable(Component component)
    {
        if (!component.IsEnabled)
            return;
        component.IsEnabled = false;
        SceneWorld.Leave(component);
        try
        {
            component.Disabled();
        }
        catch (Exception error)
        {
            Log.Fault(error, component);
        }
    }

    private static void Enable(Component component)
    {
        if (component.IsEnabled)
            return;
        component.IsEnabled = true;
        SceneWorld.Join(component);
        try
        {
            component.Enabled();
        }
        catch (Exception error)
        {
            Log.Fault(error, component);
        }
    }

    private static void Run(List<Component> batch)
    {
        batch.Sort(InOrder);
        foreach (var component in batch)
        {
            if (!component.IsActivating || component.IsCreated || component.IsGone)
                continue;
            component.IsCreated = true;
            try
            {
                component.Created();
            }
            catch (Exception error)
            {
                Log.Fault(error, component);
            }
        }
        foreach (var component in batch)
        {
            if (!component.IsActivating)
                continue;
            component.IsActivating = false;
            if (component is { Running: true, IsCreated: true, IsGone: false })
                Enable(component);
        }
        Return(batch);
    }

    private static void Gather(Entity entity, List<Component> batch)
    {
        if (!entity.Active || entity.Destroyed)
            return;
        entity.ActiveInScene = true;
        foreach (var component in entity.Components)
        {
            if (component.IsDiscarded)
                continue;
            component.IsActivating = true;
            batch.Add(component);
        }
        foreach (var child in entity.Children)
            Gather(child, batch);
    }

    private static void GatherActive(Entity entity, List<Component> batch)
    {
        if (!entity.ActiveInScene)
            return;
        entity.ActiveInScene = false;
        foreach (var component in entity.Components)
        {
            component.IsActivating = false;
            batch.Add(component);
        }
        foreach (var child in entity.Children)
            GatherActive(child, batch);
    }

    private static List<Component> Rent() => Spare.TryPop(out var list) ? list : [];

    private static void Return(List<Component> list)
    {
        list.Clear();
        Spare.Push(list);
    }
}
