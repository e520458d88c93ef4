namespace Duskfable.Content;

/// <summary>A boss's double: it stands up near the hero, looks at him, runs through him once, and is gone.</summary>
internal static class Doubles
{
    private const float Waits = 1.2f;
    private const float Runs = 0.55f;
    private const float Speed = 14;
    private const float Lingers = 0.7f;
    private const float Width = 1.7f;
    private const float Height = 1.6f;

    /// <summary>Its way is marked for as long as it waits. <paramref name="fold"/> shows where it comes and goes.</summary>
    public static Entity Build(string name, string fold, string call, string dash)
    {
        var runner = Runner(name, fold, call, dash).With(new EnemyColliderDamage { attackTime = EnemyKit.BetweenHits });
        runner.Layer = GameLayers.EnemyHit;
        return runner;
    }

    /// <summary>One that nobody calls: it stands on the road, and runs as soon as it is shown.</summary>
    public static Entity Trap(string name, string fold, string call, string dash)
    {
        var runner = Runner(name, fold, call, dash);
        (runner.Tag, runner.Layer) = (GameTags.Trap, GameLayers.Trap);
        runner.Transform.LocalPosition = new Vector3(0, BossKit.Root, 0);
        return new Entity("double").Holding(runner);
    }

    private static Entity Runner(string name, string fold, string call, string dash)
    {
        var picture = BossKit.Picture(name);
        var waits = $"bosses/{name}";
        var steps = new Clip("runs", Waits + Runs + Lingers, ClipTrack.Picture("rising/picture",
            new ClipKey<string>(0, waits), new ClipKey<string>(Waits, $"{waits}-dash"), new ClipKey<string>(Waits + Runs, waits)))
        {
            Events = [new ClipEvent(Waits, nameof(BossDaoCloneAttack.BatAudioWalk))],
        };
        var way = BossKit.Omen(name, Waits);
        var mark = way.Child(0).Need<SpriteRenderer>();
        mark.Lengthen(Speed * Runs + Width / 2);
        // No higher than what runs there: so one sees that a leap gets over it.
        way.Transform.Scale = new Vector3(1, Height / mark.Sprite!.Size.Y, 1);

        var voice = new AudioSource();
        var box = new BoxCollider { Size = new Vector2(Width, Height), Offset = new Vector2(0, Height / 2 - BossKit.Root), Trigger = true };
        var runner = new BossDaoCloneAttack
        {
            startTime = Waits, dashTime = Runs, currentSpeed = Speed, watchesHero = true, boxCollider = box, audioSource = voice,
            xuatHienAudio = AudioClip.Takes(call), dashMaAudio = AudioClip.Takes(dash), effectXuatHien = Fold(fold), effectBienMat = Fold(fold),
        };
        var feet = ThingKit.Place("rising", 0, -BossKit.Root).With(
            new Sprout { picture = picture.Transform, waitSeconds = 0.15f, riseSeconds = 0.15f, staySeconds = Waits + Runs + Lingers - 0.6f, sinkSeconds = 0.25f });
        runner.effectXuatHienPosition = runner.effectBienMatPosition = feet.Transform;
        way.Transform.LocalPosition = feet.Transform.LocalPosition;
        return new Entity(name)
            .With(box, voice, runner, new Animator(new AnimatorController(name) { Clips = [steps] }.Loop("runs")))
            .Holding(way, feet.Holding(picture));
    }

    private static Entity Fold(string name)
    {
        const float seconds = 0.5f;
        var picture = BossKit.Picture(name);
        return new Entity(name).With(new AutoPooling { ExistTime = seconds }, new Sprout { picture = picture.Transform, riseSeconds = 0.1f, staySeconds = 0.15f, sinkSeconds = 0.2f })
            .Holding(picture);
    }
}
