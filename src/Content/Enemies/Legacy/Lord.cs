namespace Duskfable.Content;

/// <summary>The Lantern Lord, who lit the lamps of the theatre for forty years. He strikes with his bell, in which the flames are.</summary>
internal static class Lord
{
    private const float Width = 2.8f;
    private const float Height = 6;
    private const float Bell = 3;
    private const float Reach = 8;

    /// <summary>His figure has movements of its own, and fewer.</summary>
    private static readonly AnimatorController Moves = new AnimatorController("lord", BossKit.Moves("boss"))
        .Once("Appear", "attack2").Once("Attack0", "Attack0").Once("Attack1", "Attack1").Once("Summon", "Summon")
        .Loop("asleep", "!Active");

    private static readonly (bool IsMinh, string Words)[] Talk =
    [
        (false, "So you are the boy who promised to stay awake."),
        (true, "You're the man at the window."),
        (false, "She told it beautifully. As far as she got."),
        (false, "Now I have all the light there is, and still the page stays white."),
        (true, "Give them back."),
        (false, "With pleasure, as soon as I have read it."),
    ];

    public static Entity Build()
    {
        var lord = new OrochiBoss
        {
            healthBase = 880, damageBase = 19, hp = 370, slashHits = 2, restsAfterCall = true, landsOnHero = true, ExplorRadius = 2.2f,
            Thrust = { seconds = 1.9f, reach = 4.5f }, Leap = { seconds = 2.1f, reach = 10 }, Step = { seconds = 0.5f, reach = 40 },
            DarkStrike = { seconds = 4.2f, reach = 20 }, CallFlame = { seconds = 2.6f },
            bl = Shade(), TeleOut = Veil(), golemCol = BossKit.Rising("lord-hand", 2.6f, 3.2f, "rise", stays: 2.4f),
            rockCol = BossKit.Rising("lord-posts", 3.2f, 2.8f, "spikes", stays: 1.1f),
            skill1Clip = AudioClip.Get("boss-swing"), skill2nhay = AudioClip.Get("boss-dash"), skill2td = AudioClip.Get("boss-slam"), skill3out = AudioClip.Get("vanish"),
        };
        var root = LegacyKit.Build(lord, "boss", Moves, Width, Height);
        // He is out of sight before one has heard him vanish.
        lord.LetSpeak("lord").audioSource.RingsOut = true;
        lord.Thrust.box = lord.Trace("lord-slash", 3.4f, Bell);
        // As wide as it strikes. Its mark is wider, so whoever leaves that is out of reach.
        lord.RoiFx = lord.TraceWay("lord-landing", (0, 0, 0.8f));
        lord.SummonPoint = lord.Ahead(2, Height);
        // The bell swings over whoever stands at his feet, where its warning doesn't reach either.
        lord.attackPoint = lord.Ahead(2.5f, 1);
        lord.question = Speech.Said("And then?", 3.2f);
        root.Holding(lord.question);
        lord.soul = Flame(lord);

        lord.Warn("Attack0", "lord-slash", 0.5f, Bell, Reach);
        lord.Warn("Attack1", "lord-landing", 0, 0, leaps: true, seconds: 0.8f);

        LetTalk(lord);
        return root;
    }

    /// <summary>However the talk ends, the fight begins.</summary>
    private static void LetTalk(OrochiBoss lord)
    {
        var fight = new ChatStory { orochi = lord.Entity };
        Dialogue.Build(out var talk).With(fight);
        talk.onDialogueEnd.Bind(fight, nameof(ChatStory.Chien));
        talk.onDialogueCancelled.Bind(fight, nameof(ChatStory.Chien));
        lord.storyAnimationUI = talk;
        lord.story = new DialogueSequence
        {
            name = "lantern-lord-before", nameNpc = "The Lantern Lord", namePlayer = "Minh", spriteNpc = Kit.Sprite("screens/people/lantern-lord"),
            lines = [.. Talk.Select(line => new DialogueLine { text = line.Words, speaker = line.IsMinh ? DialogueSpeaker.Player : DialogueSpeaker.NPC })],
        };
    }

    private static OrochiSoul Flame(OrochiBoss lord)
    {
        var look = BossKit.Picture("lord-soul").With(new Animator());
        var soul = new OrochiSoul
        {
            boss = lord, speed = 3.2f, hp = 10, slashHits = 10, timeToRespaw = 14, AwakeDistance = 11,
            MySpriteOBJ = look, AnimatorController = look.Need<Animator>(),
        };
        soul.EnemyDiesAudio = new AudioSource { Clip = AudioClip.Get("spirit-death") };
        new Entity("soul") { Tag = GameTags.Enemy, Layer = GameLayers.EnemySolid }
            .With(new Body { GravityFactor = 0, FreezeRotation = true }, new CircleCollider { Radius = 0.5f, Trigger = true }, soul, soul.EnemyDiesAudio).Holding(look);
        return soul;
    }

    private static Entity Veil() => new Entity("veil").With(new AutoPooling { ExistTime = 0.4f })
        .Holding(ThingKit.Place("dark", 0, 2).Holding(BossKit.Picture("lord-veil")), new Entity("smoke").With(EffectPrefabs.Burst(ParticleLooks.Smoke, 12)));

    private static Entity Shade() => new Entity("shade").Holding(ThingKit.Place("dark", 0, 1).Holding(BossKit.Picture("lord-shade")));
}
