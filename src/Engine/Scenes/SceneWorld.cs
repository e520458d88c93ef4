using System.Runtime.InteropServices;

namespace Duskfable.Engine.Scenes;

/// <summary>The engine's side of the scene: the phases of a frame as the host calls them.</summary>
internal static partial class SceneWorld
{
    private static readonly CallbackList Steps = new(Callbacks.PhysicsStep, static c => c.PhysicsStep());
    private static readonly CallbackList Frames = new(Callbacks.Frame, static c => c.Frame());
    private static readonly CallbackList LateFrames = new(Callbacks.LateFrame, static c => c.LateFrame());

    private static readonly Comparison<Component> InOrder = Component.Compare;
    private static List<Component> _toStart = [], _starting = [];
    private static long _lastNumber;

    /// <summary>The entities at the top level, in scene order.</summary>
    public static List<Entity> Roots { get; } = [];
    public static ReadOnlySpan<Entity> TopSpan => CollectionsMarshal.AsSpan(TopEntities);

    // ---- the phases, in the order of a frame ----

    /// <summary>
    /// Runs every pending <c>Started</c>; the other phases do so at their head, and contacts need it before they are delivered.
    /// </summary>
    public static void StartPending()
    {
        while (_toStart.Count > 0)
        {
            (_toStart, _starting) = (_starting, _toStart);
            _starting.Sort(InOrder);
            foreach (var component in _starting)
            {
                component.IsQueuedToStart = false;
                if (!component.IsEnabled || component.IsStarted || component.IsGone)
                    continue;
                component.IsStarted = true;
                try
                {
                    component.Started();
                }
                catch (Exception error)
                {
                    Log.Fault(error, component);
                }
            }
            _starting.Clear();
        }
    }

    public static void RunSteps()
    {
        StartPending();
        Steps.Run();
    }

    public static void RunFrames()
    {
        StartPending();
        Frames.Run();
    }

    public static void RunLateFrames()
    {
        StartPending();
        LateFrames.Run();
    }

    // ---- the application ----

    public static void Pause(bool paused)
    {
        foreach (var component in Listeners(Callbacks.AppPaused))
            try
            {
                component.AppPaused(paused);
            }
            catch (Exception error)
            {
                Log.Fault(error, component);
            }
    }

    /// <summary>The last word to everyone, before anything is switched off.</summary>
    public static void TellQuitting()
    {
        foreach (var component in Listeners(Callbacks.AppQuitting))
            try
            {
                component.AppQuitting();
            }
            catch (Exception error)
            {
                Log.Fault(error, component);
            }
    }

    // ---- what the tree tells ----

    internal static void Join(Component component)
    {
        if (!component.IsStarted && !component.IsQueuedToStart)
        {
            component.IsQueuedToStart = true;
            _toStart.Add(component);
        }
        Steps.Join(component);
        Frames.Join(component);
        LateFrames.Join(component);
    }

    internal static void Leave(Component component)
    {
        Steps.Leave(component);
        Frames.Leave(component);
        LateFrames.Leave(component);
    }

    /// <summary>Gives a tree that enters the scene its place in the order of callbacks.</summary>
    internal static void Number(Entity entity)
    {
        foreach (var component in entity.Components)
            Number(component);
        foreach (var child in entity.Children)
            Number(child);
    }

    internal static void Number(Component component) => component.Sequence = ++_lastNumber;

    private static List<Component> Listeners(Callbacks callback)
    {
        var listeners = new List<Component>();
        foreach (var root in Roots)
            root.CollectDown(listeners, withInactive: false);
        listeners.RemoveAll(c => (c.Plan.Callbacks & callback) == 0);
        listeners.Sort(InOrder);
        return listeners;
    }
}
