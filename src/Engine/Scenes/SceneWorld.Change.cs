namespace Duskfable.Engine.Scenes;

/// <summary>The change from one scene to the next.</summary>
internal static partial class SceneWorld
{
    /// <summary>Top-level entities that the running builder has placed; they come to life together when it has ended.</summary>
    private static readonly List<Entity> Building = [];
    private static bool _isBuilding;
    private static string? _next;
    private static SceneLoad? _load;

    public static string SceneName { get; private set; } = "";
    internal static bool Changes => _next is not null || _load is not null;

    /// <summary>Raised between the new scene's <c>Enabled</c> and <c>Started</c>.</summary>
    internal static event Action<string>? Loaded;

    /// <summary>The first scene of a host. There is none that the player could stay in, so whoever starts the game hears what is wrong with it.</summary>
    public static void Start(string scene)
    {
        if (!SceneLoader.Known(scene))
            return;
        Build(scene);
        Show(scene, null);
    }

    /// <summary>The last phase of a frame: the new scene comes when one was asked for.</summary>
    /// <param name="wasSeen">The frame was drawn. What tells of a load must be seen before the load takes its time.</param>
    public static void ChangeScene(bool wasSeen)
    {
        var load = wasSeen && _load is { } pending && pending.Advance() ? pending : null;
        if ((load?.Scene ?? _next) is not { } name)
            return;
        _next = null;
        _load = null;
        if (TryBuild(name))
            Show(name, load);
    }

    private static void Show(string name, SceneLoad? load)
    {
        EndScene(withKept: false);
        SceneName = name;
        Enter();
        load?.Finish();
        Raise(name);
        Atlas.BeginScene();
        // Behind the curtain nobody notices it; later it would stop a fight, since all of the scene is new.
        if (Display.Device is null)
            return;
        GC.Collect();
        NativeHeap.GiveBack();
    }

    internal static void Request(string name)
    {
        if (SceneLoader.Known(name))
            _next = name;
    }

    internal static SceneLoad RequestLater(string name)
    {
        var load = new SceneLoad(name);
        if (SceneLoader.Known(name))
            _load = load;
        return load;
    }

    /// <summary>Of the scene that is being built, otherwise of the one that plays.</summary>
    internal static List<Entity> TopEntities => _isBuilding ? Building : Roots;

    /// <summary>Puts an entity at the top level; within a builder it comes to life with the others.</summary>
    internal static void Place(Entity entity)
    {
        entity.MustNotBeTemplate();
        if (_isBuilding)
        {
            Building.Add(entity);
            return;
        }
        Root(entity);
        Activation.Activate(entity);
    }

    /// <summary>The builder runs before the present scene ends, so that a broken one leaves the player where he is.</summary>
    private static bool TryBuild(string name)
    {
        try
        {
            Build(name);
            return true;
        }
        catch (Exception error)
        {
            Log.Error($"The scene {name} could not be built: {error}");
            SceneLoader.Damaged?.Invoke(error);
            return false;
        }
    }

    private static void Build(string name)
    {
        // What the builder asks for belongs to the new scene: copies, templates, pictures.
        Pool.Clear();
        Prefabs.Reset();
        Atlas.ExpectScene();
        _isBuilding = true;
        try
        {
            SceneLoader.Builder(name)();
        }
        catch
        {
            Building.Clear();
            Pool.Clear();
            throw;
        }
        finally
        {
            _isBuilding = false;
        }
    }

    private static void Enter()
    {
        // What the builder hung below another entity, or destroyed, comes with that one or not at all.
        Building.RemoveAll(static entity => entity.Parent is not null || entity.Destroyed);
        Entity[] placed = [.. Building];
        Building.Clear();
        foreach (var entity in placed)
            Root(entity);
        Activation.Activate(placed);
    }

    private static void Root(Entity entity)
    {
        Roots.Add(entity);
        entity.IsPlacedRoot = true;
        Number(entity);
    }

    private static void EndScene(bool withKept)
    {
        // Whoever leaves something behind in its last callback has to end that as well; some never stop.
        const int mostRounds = 10;
        for (var round = 0; round < mostRounds && Roots.Exists(root => withKept || !root.IsKept); round++)
        {
            foreach (var root in Roots.ToArray())
                if (withKept || !root.IsKept)
                    root.Destroy();
            RemoveDestroyed();
        }
    }

    private static void Raise(string name)
    {
        foreach (var listener in Loaded?.GetInvocationList() ?? [])
            try
            {
                if (listener.Target is not Component { IsGone: true })
                    ((Action<string>)listener)(name);
            }
            catch (Exception error)
            {
                Log.Error($"After the scene {name} was loaded: {error}");
            }
    }

    /// <summary>Ends everything, kept entities too, and forgets what belongs to this host.</summary>
    public static void End()
    {
        EndScene(withKept: true);
        Roots.Clear();
        Pool.Clear();
        Steps.Clear();
        Frames.Clear();
        LateFrames.Clear();
        _toStart.Clear();
        Later.Clear();
        Building.Clear();
        Prefabs.Reset();
        Loaded = null;
        _next = null;
        _load = null;
        SceneName = "";
        _lastNumber = 0;
    }
}
