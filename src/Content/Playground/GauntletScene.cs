namespace Duskfable.Content;

/// <summary>Every door, platform, hook, trap and pad in a row, each with its way through.</summary>
public static class GauntletScene
{
    public const string Name = "gauntlet";

    public static void Build()
    {
        var course = new Course();
        course.Walk(8);
        Write(course);
        StageKit.Place(1, new Vector2(3, Course.Floor + 1.2f), course.Build(Themes.Bamboo), stage => stage.firstTimeAbility = -1);
    }

    internal static void Write(Course course)
    {
        Doors(course);
        Tunnels(course);
        Platforms(course);
        Hooks(course);
        Water(course);
        Traps(course);
        Ending(course);
    }

    private static void Doors(Course course)
    {
        course.Sign("S opens", -2);
        Next(course, "doors/plain");
        Key(course);
        Next(course, "doors/yellow");
        Key(course);
        Next(course, "doors/slab");
        Key(course);
        Next(course, "doors/slab-self");
        Next(course, "doors/kick");

        var lever = course.Put("doors/lever", 3).Need<CuaDapCanGat>();
        lever.MovingDoor = Next(course, "doors/bars").Need<CuaDapDiChuyen>();

        var levers = course.Put("doors/lever-many", 2).Need<CuaDapCanGatNhieuTarget>();
        levers.MovingObject = [Next(course, "doors/bars"), Next(course, "doors/bars", 1)];

        course.Walk(4);
        course.Put("doors/lever-play").Need<DapActionTween>().Target = [course.Put("doors/bridge", 2, -4)];
        course.Walk(2);
        course.Pit(4);
        Checkpoint(course);

        PushedDoor(course);
        Next(course, "doors/gate");
        course.Walk(5);
        var gate = course.Passage("doors/boss-gate", 3.4f, 3.75f);
        course.Put("scripts/activate", 3, 2).Need<TriggerActive>().activeOBJ = [gate];
        course.Walk(3);
    }

    private static void Tunnels(Course course)
    {
        course.Sign("S on green");
        Next(course, "doors/clay");
        Next(course, "doors/boards-old");
        Next(course, "doors/boards");
        course.Walk(3);
        Checkpoint(course);
    }

    /// <summary>The rock is so low that nobody gets past the block: it can only be pushed on, into the hole with its plate.</summary>
    private static void PushedDoor(Course course)
    {
        // A hair deeper than the block is high: so it lies flush with the ground.
        const float tunnel = 9;
        const float hole = 1.7f;
        const float size = 1.4f;
        const float depth = 1.42f;
        course.Rock(tunnel);
        course.Put("doors/block", 1.5f - tunnel, size / 2);
        course.Walk(-hole - 2);
        var plate = course.Put("doors/plate", hole / 2, -depth).Need<CuaDaDeDaDe>();
        course.Pit(hole, depth);
        plate.cua = Next(course, "doors/plate-door").Need<CuaDaDeCua>();
    }

    private static void Platforms(Course course)
    {
        course.Walk(4);
        var raft = course.Put("platforms/shuttle", 2, -0.25f);
        raft.Need<MovingPlatform>().MovePosition.LocalPosition = new Vector3(8, 0, 0);
        course.Put("platforms/lamp").Need<FollowTarget>().target = raft.Transform;
        var line = course.Put("hooks/line", -0.2f, 0.1f).Need<DayNoi>();
        line.endPoint = raft.Transform;
        line.lienTuc = true;
        Spikes(course, 12);
        course.Walk(3);

        // A dash opens what is woven: good in a passage, bad above thorns.
        course.Sign("D slips through", 1);
        Next(course, "platforms/blind");
        course.Walk(4);
        foreach (var x in (ReadOnlySpan<float>)[3, 7.5f])
            course.Put("platforms/mat", x, -0.15f);
        Spikes(course, 10.5f);
        course.Walk(3);

        foreach (var x in (ReadOnlySpan<float>)[2, 5.4f, 8.8f])
            course.Put("platforms/sinking-stone", x, -1);
        course.Pit(10.8f);
        course.Walk(3);
        course.Put("platforms/sliding-ground", 3);
        course.Pit(6);
        Checkpoint(course);
    }

    private static void Hooks(Course course)
    {
        course.Put("hooks/rope", 1);
        course.Walk(2);
        course.Pit(10);
        course.Walk(6);
        course.Put("hooks/kite", 0, 1.4f);
        course.Walk(1);
        course.Pit(14);
        Checkpoint(course);
        course.Walk(2);

        course.Put("hooks/seat", 2, 2.6f);
        course.Put("hooks/bar", 6, 2.6f);
        course.Put("hooks/perches", 10, 6);
        Spikes(course, 12);
        course.Walk(3);
    }

    private static void Water(Course course)
    {
        course.Pond();
        course.Walk(2);
        course.Put("water/shallows", 4, -0.5f);
        course.Shape((1.2f, -0.5f), (6.8f, -0.5f), (8, 0));
        course.Walk(-8);
        course.Put("platforms/walker", 9);
        course.Put("platforms/health-block", 15, 2.6f);
        course.Put("platforms/power-block", 21, 2.6f);
        course.Put("platforms/vane", 24, 7);
        course.Put("hooks/perch-sign", 24);
        course.Walk(26);
        Checkpoint(course);
    }

    private static void Traps(Course course)
    {
        course.Walk(3);
        Trap(course, "traps/mine", 4, 3);
        course.Sign("D breaks free", -1);
        Trap(course, "traps/whirl", 4, 4.5f);
        Trap(course, "traps/poison-mine", 4, 2);
        Trap(course, "traps/poison", 2, 0.8f);
        course.Put("traps/poison-turns", 2, 0.8f);
        course.Put("traps/poison-turns", 7, 0.8f).Need<CotPhunDocSoleDelayFix>().PhunSau = true;
        course.Walk(12);
        Trap(course, "traps/fire", 2, 0.8f);
        course.Put("doors/block", 2, 0.75f);
        Trap(course, "traps/stream", 5);
        Checkpoint(course, heals: true);

        Beam(course);
        Trap(course, "traps/cloud", 4);
        Trap(course, "traps/lightning-gate", 2);
        Trap(course, "traps/axe", 4);
        Trap(course, "traps/saw", 2, 0.1f);
        Checkpoint(course, heals: true);
        Trap(course, "traps/floor-spikes", 4);
        Trap(course, "traps/log", 4);
        Trap(course, "traps/hammer", 4);
        Trap(course, "traps/brazier", 4);
        Checkpoint(course, heals: true);
        Trap(course, "traps/bear", 3);
        Trap(course, "traps/bear-old", 3);
        Trap(course, "traps/cage", 3);
        var cage = course.Put("traps/spear-cage", 4);
        cage.Active = false;
        course.Put("traps/release", 1.8f).Need<Trap2>().mainTrap = cage.Transform;
        course.Walk(8);
    }

    /// <summary>A beam ends at the first thing in its way: one passes below the platform.</summary>
    private static void Beam(Course course)
    {
        const float height = 7;
        course.Put("platforms/shuttle", 2, 2.9f);
        course.Walk(4);
        course.Rock(2, height);
        course.Put("traps/beam", -1, height).Transform.Angles = new Vector3(0, 0, 180);
        course.Walk(5);
    }

    private static void Ending(Course course)
    {
        Checkpoint(course);
        course.Walk(2);
        course.Put("pads/pair-both-ways", 2).Need<PadPair>().second.LocalPosition = new Vector3(16, 0, 0);
        course.Walk(6);
        course.Rock(4, 0);
        course.Walk(14);
        course.Put("gate");
        course.Walk(6);
    }

    private static Entity Next(Course course, string prefab, float before = 5)
    {
        course.Walk(before);
        var thing = course.Passage(prefab);
        course.Walk(2);
        return thing;
    }

    private static void Trap(Course course, string prefab, float x, float y = 0)
    {
        course.Put(prefab, x, y);
        course.Walk(9);
    }

    private static void Spikes(Course course, float width)
    {
        const float depth = 1.5f;
        course.Put("traps/spikes", width / 2, 0.5f - depth).Need<SpikeBed>().Size = new Vector2(width, 1);
        course.Pit(width, depth);
    }

    private static void Key(Course course) => course.Put("key", 2, 1.2f);

    private static void Checkpoint(Course course, bool heals = false)
    {
        course.Put("checkpoint", 1);
        if (heals)
            course.Put("pickups/health", 2.4f, 1.2f);
        course.Walk(2);
    }
}
