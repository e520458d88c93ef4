namespace Duskfable.Content;

/// <summary>Crows that fly up, bats that burst out, and a dragon that crosses the sky.</summary>
internal static class Birds
{
    private static readonly Vector2[] Branches =
        [new(1.45f, 2.55f), new(-1.25f, 3.2f), new(1, 3.72f), new(0.75f, 2.45f), new(-0.7f, 3.18f), new(0.12f, 3.8f)];

    private static readonly ParticleLook Bats = new()
    {
        Shapes = ["things/bat"], Tints = [StageColours.Ink, new Color(0x3A, 0x27, 0x63)],
        Colours = [Color.White, Color.White, Color.Transparent],
        Size = (0.5f, 1), Growth = [0.5f, 1, 1.1f], Life = (1.4f, 2.4f),
        Speed = (5, 10), Direction = 110, Spread = 70, Gravity = -3, Drag = 0.4f, Flutter = 2.4f, Area = new Vector2(1.5f, 0.5f),
    };

    private static readonly Clip Sways = new("sway", 1.6f,
        ClipTrack.Turn("dragon", new(0, -5), new(0.8f, 5, Ease.InOut), new(1.6f, -5, Ease.InOut)),
        ClipTrack.Move("dragon",
            new(0, Vector2.Zero), new(0.4f, new Vector2(0, 0.3f), Ease.InOut), new(1.2f, new Vector2(0, -0.3f), Ease.InOut),
            new(1.6f, Vector2.Zero, Ease.InOut)))
        { Loop = true };

    private static readonly AnimatorController Kite = new AnimatorController("dragon") { Clips = [Sways] }.Loop("sway");

    public static void Register()
    {
        foreach (var kind in (ReadOnlySpan<string>)["crow", "heron"])
        {
            var bird = new Bird(kind);
            Prefabs.Register($"birds/{kind}", bird.Build);
            Prefabs.Register($"birds/lone-{kind}", bird.Alone);
        }
        Prefabs.Register("birds/crows", Tree);
        Prefabs.Register("birds/bats", Swarm);
        Prefabs.Register("birds/dragon", Dragon);
    }

    /// <summary>A tree with birds. They fly up when somebody comes near, and come back when he has gone on; farther on they leave for good.</summary>
    private static Entity Tree()
    {
        var flock = new CrowFlock { crow = Prefabs.Get("birds/crow") };
        Entity[] places = [.. Branches.Select(branch => ThingKit.Place("branch", branch.X, branch.Y))];
        var wings = ThingKit.Sound("wings");
        var spots = new LandingSpots { flock = flock, spots = [.. places.Select(place => place.Transform)], wings = wings };
        var away = ThingKit.Place("away", 26, 4);
        return new Entity("crows").Holding(places).Holding(
            new Entity("flock").With(flock, spots, wings), PropKit.Picture("dead-tree", order: WorldOrder.Behind), away,
            Zone("scare", 0, 5, new QuaBay { _landingSpotController = spots }),
            Zone("settle", 8, 2, new QuaDau { _landingSpotController = spots }),
            Zone("leave", 14, 2, new QuaControler { _landingSpotController = spots, _flockController = flock, MoveHere = away.Transform }));
    }

    private static Entity Zone(string name, float x, float width, Component what)
    {
        var zone = ThingKit.Zone(name, width, 6, what);
        zone.Transform.LocalPosition = new Vector3(x, 0, 0);
        return zone;
    }

    private static Entity Swarm()
    {
        var bats = EffectPrefabs.Burst(Bats, 16).Waiting();
        var sound = ThingKit.Sound("wings");
        return PropKit.Zone("bats", bats, sound, new TriggerBat { batParticle = bats, batAudio = sound });
    }

    /// <summary>Waits ahead of the hero; whoever hits it gets what it carries.</summary>
    private static Entity Dragon()
    {
        var claws = ThingKit.Place("claws", 0, -0.2f);
        var peach = PropKit.Picture("health", 0, -0.15f, WorldOrder.Middle + 1);
        var dragon = ThingKit.Place("kite dragon", 22, 1.4f).With(
            new BoxCollider { Size = new Vector2(4, 1.6f), Offset = new Vector2(0, 0.6f), Trigger = true },
            new HPFlyDrogon { CucMau = Prefabs.Get("loot/health"), Pos = claws.Transform, Chin = peach },
            new Animator(Kite), PropKit.Heard("wings"));
        (dragon.Tag, dragon.Layer) = (GameTags.Enemy, GameLayers.EnemyXuyen);
        dragon.Holding(PropKit.Picture("dragon").Holding(peach, claws));
        return PropKit.Zone("dragon's way", new HPFly { Dragon = dragon }).Holding(dragon);
    }

    private sealed record Bird(string Kind)
    {
        public Entity Build()
        {
            var picture = PropKit.Picture($"{Kind}-sit", order: WorldOrder.Middle - 1);
            var sitting = PropKit.Sprite($"{Kind}-sit");
            return picture.With(new Crow
            {
                picture = picture.Need<SpriteRenderer>(), sitting = sitting, up = PropKit.Sprite($"{Kind}-up"), down = PropKit.Sprite($"{Kind}-down"),
            });
        }

        /// <summary>A bird that flies up from its place when somebody comes near, circles, and sits down again when he has gone on.</summary>
        public Entity Alone()
        {
            var flock = new CrowFlock { crow = Prefabs.Get($"birds/{Kind}"), count = 1, width = 14, height = 3, above = 9 };
            var place = ThingKit.Place("place");
            var wings = ThingKit.Sound("wings");
            var spots = new LandingSpots { flock = flock, spots = [place.Transform], wings = wings };
            return new Entity($"lone {Kind}").Holding(place, new Entity("flock").With(flock, spots, wings),
                Zone("scare", 0, 5, new QuaBay { _landingSpotController = spots }), Zone("settle", 9, 1, new QuaDau { _landingSpotController = spots }));
        }
    }
}
