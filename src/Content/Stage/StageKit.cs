namespace Duskfable.Content;

/// <summary>
/// Builds all that every stage has: the hero, his screens, the controllers, effects and sounds. A stage adds its ground and things.
/// </summary>
public static class StageKit
{
    /// <summary>Places a stage of the campaign from map segments; its scene is called "b" and the number.</summary>
    /// <param name="set">Sets what the stage's controller must know when it wakes; the maps are placed by then.</param>
    public static MainEventsLog Campaign(int number, StageTheme theme, Vector2 start, string[] segments,
        Action<MainEventsLog>? set = null, string? music = null, string? encore = null)
    {
        var bounds = Engine.Maps.Stage.Place(theme, segments);
        var stage = Place(number, start, bounds, set, music, encore);
        Road.Place(stage, bounds);
        QuestKit.Place(stage);
        return stage;
    }

    /// <summary>Everything but the ground.</summary>
    /// <param name="music">The track that plays on the way; without one they take turns.</param>
    /// <param name="encore">What plays instead when that has been heard too often.</param>
    public static MainEventsLog Place(int number, Vector2 start, Bounds bounds, Action<MainEventsLog>? set = null, string? music = null,
        string? encore = null)
    {
        var hero = HeroPrefab.Build();
        var control = hero.Need<NinjaMovementScript>();
        hero.Transform.Position = start.Deep();

        var stage = new MainEventsLog
        {
            currentLevel = number.ToString(), nextLevel = (number + 1).ToString(), firstTimeAbility = 1, scriptableAbility = CardDeck.Cards,
            Hero = control, iceMobile = ElementLooks.Frozen(),
            hpCurveBase = Curve.Straight((1, 1), (2, 1.6f)), damageCurveBase = Curve.Straight((1, 1), (2, 1.4f)),
            evasionCurveBase = Curve.Straight((1, 1)),
        };
        control.Stage = stage;
        Coins.Value(stage, number);
        set?.Invoke(stage);
        KeptManagers.Place();
        Scene.Add(new Entity("Rewards").With(Rewards.Funnel()));
        Scene.Add(Hungry.Build().HeardInPlay());
        Enclose(bounds);

        // A jump leaves the picture almost still, so that the ground stays in sight.
        var rig = new CameraRig { Target = control.camTarget, Limits = bounds, WindowY = -0.06f, WindowHeight = 0.24f };
        control.camRig = rig;
        Scene.Add(new Entity("Camera") { Transform = { Position = new Vector3(start.X, start.Y, -10) } }.With(new Camera(), rig));
        ThemeController? band = null;
        foreach (var service in StageServices.Build(music, encore))
        {
            Scene.Add(service);
            if (service.Get<EffectController>() is { } effects)
            {
                stage.effController = control.effController = effects;
                effects.vongBaoVe = Scene.Add(HeroTools.Ring()).Need<VongBaoVe>();
            }
            if (service.Get<AudioPlayer>() is { } voice)
                control.audioPlayer = voice;
            band ??= service.Get<ThemeController>();
        }

        var buffs = new MapBuffManager();
        var numbers = Gauges.Numbers();
        var deal = new AbilityManagerUI
        {
            abilityUpgrade = [.. CardDeck.Upgrades.abilityList], DashDamageIncreaseRate = 1.5f, DashCoolDownSecondsGiam = 4,
        };
        Scene.Add(new Entity("Stage") { Tag = GameTags.MainEventLog }.With(
            stage, buffs, new AbilityManager { isSingleBullet = true }, deal, Gauges.Bars(), numbers));
        EnemyMarks.Equip(stage);
        Pickups.Equip(stage);
        Scene.Add(HeroTools.Build(number));
        Scene.Add(HeroTools.Flash());
        Scene.Add(hero);
        Scene.Add(control.ragdollTotal);
        foreach (var screen in new StageScreens(stage, control, numbers, band!).Build())
            Scene.Add(screen);
        Scene.Add(StageSounds.Equip(stage, control.effController));
        PaperRain.Behind(stage.FinishCavas);
        Scene.Add(BuffSigns.Build(stage, buffs, deal));
        foreach (var screen in new CardScreens(stage, deal).Build())
            Scene.Add(screen);
        return stage;
    }

    /// <summary>Unseen walls, before the wings that would hide him, and a lid that nobody can climb round.</summary>
    private static void Enclose(Bounds bounds)
    {
        const float thick = 4;
        const float headroom = 14;
        const float wings = 0.8f;
        var (middle, height) = (bounds.Centre, bounds.Size.Y + 2 * headroom);
        Barrier(bounds.Min.X + wings - thick / 2, middle.Y, thick, height);
        Barrier(bounds.Max.X - wings + thick / 2, middle.Y, thick, height);
        Barrier(middle.X, bounds.Max.Y + headroom, bounds.Size.X + 2 * thick, thick);
    }

    private static void Barrier(float x, float y, float width, float height) => Scene.Add(
        new Entity("barrier") { Tag = GameTags.TuongReu, Layer = GameLayers.Wall, Transform = { Position = new Vector3(x, y, 0) } }
            .With(new BoxCollider { Size = new Vector2(width, height), Friction = 0 }));
}
