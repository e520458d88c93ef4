namespace Duskfable.Content;

/// <summary>Everything that a stage can be made of in a row: what is taken, broken, met and set off, and then the whole gauntlet.</summary>
public static class WorkshopScene
{
    public const string Name = "workshop";

    public static void Build()
    {
        var course = new Course();
        course.Put("sights/kites");
        course.Put("sights/falling-star", 16, 10);
        course.Walk(13);
        Pickups(course);
        Breakables(course);
        Plants(course);
        Birds(course);
        Surprises(course);
        Wisps(course);
        Ferry(course);
        Guides(course);
        People(course);
        GauntletScene.Write(course);
        var bounds = course.Build(Themes.Bamboo);
        Road.Place(StageKit.Place(1, new Vector2(3, Course.Floor + 1.2f), bounds), bounds);
    }

    private static void Pickups(Course course)
    {
        string[] pickups =
        [
            "coin", "big-coin", "gem", "scroll", "key",
            "pickups/purse", "pickups/soul", "pickups/shield", "pickups/health", "pickups/power",
        ];
        foreach (var name in pickups)
        {
            course.Put(name, 0, 1.1f);
            course.Walk(1.6f);
        }
        course.Put("pickups/relic", 1);
        course.Walk(5);
    }

    private static void Breakables(Course course)
    {
        course.Sign("S breaks", -2);
        course.Put("jar", 0);
        course.Put("breakables/crate", 1.4f);
        course.Put("breakables/crate", 2.6f);
        course.Put("breakables/basket", 5);
        course.Walk(9);
        course.Put("breakables/pillar");
        course.Put("jar", 1.6f);
        course.Put("breakables/crate", 3);
        course.Walk(9);
        course.Passage("breakables/rock");
        course.Walk(6);
        course.Passage("breakables/rock-alive");
        course.Walk(7);
        course.Put("breakables/stone-head");
        course.Walk(5);
        course.Put("checkpoint");
        course.Walk(3);
    }

    private static void Plants(Course course)
    {
        course.Put("plants/wall-right", 2, 5);
        course.Rock(2, 4.2f);
        course.Walk(17);
        course.Put("plants/ground", 1);
        course.Walk(16);
        course.Put("plants/wall-left", 0, 5);
        course.Rock(2, 4.2f);
        course.Walk(4);
        course.Put("checkpoint");
        course.Walk(6);
    }

    private static void Birds(Course course)
    {
        course.Put("birds/crows", 3);
        course.Walk(24);
        course.Put("birds/bats", 0, 2);
        course.Walk(6);
        course.Put("birds/dragon", 0, 0.5f);
        course.Walk(22);
    }

    /// <summary>A coin appears, a gem comes down, a crate goes.</summary>
    private static void Surprises(Course course)
    {
        course.Put("scripts/hut", 4);
        course.Walk(12);

        var coin = course.Put("coin", 3, 1);
        coin.Active = false;
        course.Put("scripts/show", 0, 2).Need<TriggerHien>().HienOBJ = [coin];
        var gem = course.Put("gem", 7.5f, 6)
            .With(new Tween { kind = TweenKind.MoveBy, points = [new Vector3(0, -5, 0)], duration = 0.8f, ease = Ease.OutBack });
        course.Put("scripts/play", 1, 2).Need<TriggerPlayTween>().DoOBJ = [gem];
        var crate = course.Put("breakables/crate", 6);
        course.Put("scripts/hide", 3, 2).Need<TriggerAn>().AnOBJ = [crate];
        course.Walk(10);
    }

    /// <summary>Sparks lead to a lantern that lights up by itself.</summary>
    private static void Wisps(Course course)
    {
        var wisps = new Entity[4];
        for (var i = 0; i < wisps.Length; i++)
        {
            wisps[i] = course.Put("scripts/wisp", 2 + 2 * i, 1.5f + i % 2);
            wisps[i].Active = false;
            if (i > 0)
                wisps[i - 1].Need<HideObj>().NextObj = wisps[i];
        }
        course.Put("scripts/show", 0, 2).Need<TriggerHien>().HienOBJ = [wisps[0]];
        var lamp = course.Put("scenery/lantern", 11);
        var later = course.Put("scripts/later", 11).Need<ActiveDelay>();
        lamp.Active = false;
        later.Entity.Active = false;
        later.obj = lamp;
        wisps[^1].Need<HideObj>().NextObj = later.Entity;
        course.Walk(14);
    }

    /// <summary>A raft that takes him over, and comes back.</summary>
    private static void Ferry(Course course)
    {
        const float low = 0.25f;
        Vector3 here = new(course.X + 2, Course.Floor - low, 0), there = here with { X = course.X + 10 };
        var raft = course.Put("plank", 2, -low).With(new Tween { kind = TweenKind.Path, points = [here, there], duration = 3 });
        var ferry = course.Put("scripts/act-again", 2, 2).Need<TriggerActionTween>();
        ferry.Target = raft;
        ferry.Delay = 0.5f;
        ferry.DelayRestart = 5;
        course.Pit(12);
        course.Put("sights/still-view", 5, 3);
        course.Put("sights/leaves", 0, 12);
        course.Walk(4);
        course.Put("checkpoint");
        course.Walk(6);
    }

    private static void Guides(Course course)
    {
        course.Put("guides/lesson", 2);
        course.Walk(6);
        course.Put("guides/scroll", 2);
        course.Put("guides/pause", 5, 2);
        course.Walk(8);

        // The lines end where the hero has done what they ask for.
        var lines = course.Put("guides/lines");
        Tell(course, lines, nameof(TutorialTextManager.ReadTextInventory), 0);
        Tell(course, lines, nameof(TutorialTextManager.SetNextTextFinger), 8);
        var fence = course.Put("breakables/crate", 12);
        var flower = course.Put("scenery/lantern", 12);
        flower.Active = false;
        var passed = course.Put("guides/passed", 9, 2).Need<TriggerGuild>();
        passed.AnOBJ = [fence];
        passed.HienOBJ = [flower];
        var end = course.Put("scripts/hide", 15, 2).Need<TriggerAn>();
        end.AnOBJ = [lines];
        course.Walk(18);
    }

    private static void People(Course course)
    {
        course.Put("people/shrine", 4);
        course.Walk(14);
        course.Put("people/porter", 2);
        course.Walk(8);
        course.Put("people/trader", 2);
        course.Walk(7);
        course.Put("people/trader-rare", 2);
        course.Walk(7);

        var statue = course.Put("breakables/basket", 4);
        var gem = course.Put("gem", 4, 1);
        gem.Active = false;
        var exchange = course.Put("sights/exchange", 1, 2).Need<HideShowObject>();
        exchange.AnObj = statue.Transform;
        exchange.HienObj = gem.Transform;
        course.Walk(8);

        Tell(course, course.Put("people/dialogue"), nameof(CutSceneManager.StartDialogue), 0);
        course.Put("scripts/stop", 0, 2);
        var soldier = course.Put("enemies/soldier", 8, 1.2f);
        soldier.Active = false;
        course.Put("sights/challenge", 8).Need<HideShowObjectBoss>().HienObj = soldier.Transform;
        course.Walk(16);
        course.Put("scripts/music", 0, 2);
        course.Put("checkpoint");
        course.Walk(4);
    }

    /// <summary>Whoever comes by here has a thing do something.</summary>
    private static void Tell(Course course, Entity thing, string message, float x)
    {
        var tell = course.Put("scripts/act", x, 2).Need<TriggerAction>();
        tell.type = TriggerAction.TypeAction.SendMessage;
        tell.Target = thing;
        tell.message = message;
    }
}
