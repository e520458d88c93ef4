namespace Duskfable.Content;

/// <summary>What the hero takes: coins, gems, scrolls, keys, souls, shields, orbs and relics; and what jars and enemies leave.</summary>
internal static class Pickups
{
    private const float Bounce = 0.35f;
    private const string Stage = "stage";
    private const int Amounts = 12;

    private static readonly AnimatorController AmountMoves = new AnimatorController("amount")
    {
        Clips =
        [
            new Clip("fly", 0.8f,
                ClipTrack.Resize("", new(0, new Vector2(0.5f)), new(0.1f, new Vector2(1.2f)), new(0.2f, Vector2.One),
                    new(0.65f, Vector2.One), new(0.8f, Vector2.Zero)),
                ClipTrack.Active("", new(0, true), new(0.8f, false))),
        ],
    }.Hold("Show", "fly");

    public static void Register()
    {
        Prefabs.Register("coin", () => Placed("coin", GameTags.Money, 0.5f, folder: Stage));
        Prefabs.Register("big-coin", () => Placed("coin", GameTags.TienTo, 0.7f, 1.5f, Stage));
        Prefabs.Register("gem", () => Placed("gem", GameTags.DM, 0.5f, folder: Stage));
        Prefabs.Register("scroll", () => Placed("scroll", GameTags.Scroll, 0.7f, 1.2f, Stage));
        Prefabs.Register("key", Key);
        Prefabs.Register("pickups/soul", () => Placed("life", GameTags.Soul));
        Prefabs.Register("pickups/shield", () => Placed("guard", GameTags.BV));
        Prefabs.Register("pickups/health", () => Placed("health", GameTags.CucMau));
        Prefabs.Register("pickups/power", () => Placed("orb", GameTags.CucSpin));
        Prefabs.Register("pickups/purse", () => Placed("purse", GameTags.TienTo));
        Prefabs.Register("pickups/wisp", Wisp);
        Prefabs.Register("pickups/relic", Relic);

        Prefabs.Register("loot/purse", () => Thrown("purse", GameTags.TienTo));
        Prefabs.Register("loot/coins", () => Thrown("coin", GameTags.Money, Stage));
        Prefabs.Register("loot/gem", () => Thrown("gem", GameTags.DM, Stage));
        Prefabs.Register("loot/health", () => Thrown("health", GameTags.CucMau));
        Prefabs.Register("loot/power", () => Thrown("orb", GameTags.CucSpin));
        Prefabs.Register("loot/bomb", Bomb);
    }

    /// <summary>Gives a stage what its jars hold and its enemies drop, and the numbers that tell what was taken.</summary>
    public static void Equip(MainEventsLog stage)
    {
        stage.HUDOut = new HUDText { coinHUD = [.. Enumerable.Range(0, Amounts).Select(_ => Amount())] };
        Scene.Add(new Entity("amounts").With(stage.HUDOut).Holding(stage.HUDOut.coinHUD));
        stage.TuiTienObj = Prefabs.Get("loot/purse");
        stage.tuiTienBeObj = Prefabs.Get("loot/coins");
        stage.DmObj = Prefabs.Get("loot/gem");
        stage.MauObj = Prefabs.Get("loot/health");
        stage.QuaBoomObj = Prefabs.Get("loot/bomb");
        stage.AbiObj = Prefabs.Get("loot/power");
    }

    /// <summary>A number that is thrown up, and gone before it comes down.</summary>
    private static Entity Amount()
    {
        static TextRenderer Text() => new() { Font = FontFace.ReadingBold, Size = 0.6f };
        var child = new HUDTextChild { t = Text(), shadow = Text(), anim = new Animator(AmountMoves) };
        child.shadow.Colour = StageColours.Ink;
        return new Entity("amount") { Active = false }
            .With(new Body { Mass = 3, GravityFactor = 1.8f, FreezeRotation = true }, child.t, child.anim, child)
            .Holding(ThingKit.Place("shadow", 0.04f, -0.04f).With(child.shadow));
    }

    /// <summary>A thing in its glow.</summary>
    public static Entity Shining(string picture, string folder = PropKit.Art) =>
        ThingKit.Picture("pickup-glow", order: WorldOrder.Loot - 1, folder: Skin.FolderOf("pickup-glow"))
            .Holding(ThingKit.Picture(picture, order: WorldOrder.Loot, folder: folder));

    private static Entity Floating(string picture, float scale = 1, string folder = PropKit.Art)
    {
        var thing = Shining(picture, folder).With(new Hover());
        thing.Transform.Scale = new Vector3(scale, scale, 1);
        return thing;
    }

    private static Entity Placed(string picture, string tag, float reach = 0.6f, float scale = 1, string folder = PropKit.Art) =>
        new Entity(picture) { Tag = tag, Layer = GameLayers.Pickup }
            .With(new CircleCollider { Radius = reach, Trigger = true }).Holding(Floating(picture, scale, folder));

    /// <summary>A small soul that bursts when he touches it, and is worth nothing.</summary>
    private static Entity Wisp()
    {
        var soul = Floating("life", 0.6f);
        var sparks = EffectPrefabs.Burst(ParticleLooks.Sparkles, 0).Waiting();
        return new Entity("wisp") { Layer = GameLayers.Zone }.Holding(soul).With(
            new CircleCollider { Radius = 0.5f, Trigger = true }, sparks, new NinjaCollectible { SoulSprites = soul, SoulParticles = sparks });
    }

    /// <summary>A thing that falls, jumps a little and lies still until somebody takes it.</summary>
    private static Entity Thrown(string picture, string tag, string folder = PropKit.Art) =>
        new Entity(picture) { Tag = tag, Layer = GameLayers.Pickup }
            .With(new Body { Mass = 1, GravityFactor = 3, LinearDrag = 1, FreezeRotation = true, Fast = true })
            .With(new CircleCollider { Radius = 0.32f, Bounce = Bounce, Friction = 0.8f }).Holding(Shining(picture, folder));

    private static Entity Key() => new Entity("key") { Layer = GameLayers.Zone }
        .With(new CircleCollider { Radius = 0.8f, Trigger = true }, new Duskfable.Game.Key()).Holding(Floating("key", 1.2f, Stage));

    /// <summary>Goes off a moment after it has left its jar: time enough to run.</summary>
    private static Entity Bomb()
    {
        var bomb = new TrapNo { trapDistance = 12, activeTrapTime = 1.1f, trapRadius = 2.6f };
        bomb.omen = Mines.Ring(bomb.activeTrapTime, bomb.trapRadius);
        return new Entity("bomb") { Layer = GameLayers.Pickup }
            .With(new Body { Mass = 1, GravityFactor = 3, LinearDrag = 1 }, new CircleCollider { Radius = 0.3f, Bounce = Bounce }, bomb)
            .Holding(PropKit.Picture("bomb"), bomb.omen);
    }

    /// <summary>On its altar lies the relic or a gem, or its shade once it is owned.</summary>
    private static Entity Relic()
    {
        const float height = 1.35f;
        var mask = PropKit.Picture("relic", 0, height, WorldOrder.Loot);
        var shade = PropKit.Picture("relic", 0, height, WorldOrder.Loot);
        var glow = ThingKit.Place("glow", 0, height).With(ThingKit.Stream(ParticleLooks.Sparkles, 5, WorldOrder.Loot + 1));
        var gem = ThingKit.Place("gem", 0, height).Holding(Floating("gem", folder: Stage));
        var owned = ThingKit.Place("owned", 0, 2.2f)
            .With(new TextRenderer { Text = "Yours", Size = 0.35f, Colour = StageColours.Cream, Order = WorldOrder.Loot });

        var place = new Atf
        {
            AtfImg = mask.Need<SpriteRenderer>(), ThoiImg = shade.Need<SpriteRenderer>(), Par = glow, ColText = owned, gemObject = gem,
        };
        return ThingKit.Zone("relic", 1.2f, 2.4f, new RelicName { place = place }, place)
            .Holding(PropKit.Picture("altar", order: WorldOrder.Behind), mask, shade, glow, owned, gem);
    }
}
