using Duskfable.Engine.Maps;

namespace Duskfable.Content.Playground;

/// <summary>The hero's weapons and what they do to straw men, one after the other.</summary>
public static class ThrowsScene
{
    public const string Name = "throws";

    private const float Floor = 2.6f;

    private static readonly Vector2[] Ground = [new(-4, -2), new(-4, Floor), new(36, Floor), new(36, -2)];

    public static void Build()
    {
        var rig = new CameraRig();
        Scene.Add(new Entity("Camera") { Transform = { Position = new Vector3(15.2f, 8.5f, -10) } }.With(new Camera(), rig));
        Engine.Maps.Stage.PlaceScenery(Themes.Bamboo);
        Engine.Maps.Stage.PlaceGround([[.. Ground]], Themes.Bamboo, new Bounds(new(-4, -2), new(36, 17)));
        PlaceStage(rig);
        foreach (var x in (ReadOnlySpan<float>)[15, 18.5f, 22, 25.5f])
            Scene.Add(StrawMan(new Vector2(x, Floor)));
        Scene.Add(new Entity("Show").With(new ThrowsShow()));
    }

    /// <summary>As much of a stage as weapons need; its hero only stands there.</summary>
    public static void PlaceStage(CameraRig rig)
    {
        var services = StageServices.Build();
        foreach (var part in services)
            Scene.Add(part);
        var hero = new NinjaMovementScript { Running = false, camRig = rig };
        var stage = new MainEventsLog { Running = false, NinjaMovScript = hero, effController = services.Select(part => part.Get<EffectController>()).First(hub => hub is not null)! };
        hero.MainEventsLog_script = stage;
        Scene.Add(new Entity("Stage").With(new CharacterStats(), new ArtifactManagerStats(), new MapBuffManager(),
            new AbilityManager { isSingleBullet = true }, new AbilityManagerUI(), stage));
        Scene.Add(new Entity("Hero") { Tag = GameTags.Player, Transform = { Position = new Vector3(5, Floor + 1.15f, 0) } }.With(hero).Holding(
            new Entity("Look") { Transform = { Position = new Vector3(0, -1.15f, 0) } }.With(new Puppet("hero") { Order = 5 }, new Animator())));
        Scene.Add(HeroTools.Build());
    }

    public static Entity StrawMan(Vector2 place) =>
        new Entity("StrawMan") { Tag = GameTags.Enemy, Layer = GameLayers.EnemyXuyen, Transform = { Position = place.Deep() + new Vector3(0, 1.15f, 0) } }.With(
            new BoxCollider { Size = new Vector2(0.9f, 2.3f) }, new StrawMan()).Holding(
            new Entity("Look") { Transform = { Position = new Vector3(0, -1.15f, 0), Angles = new Vector3(0, 180, 0) } }.With(new Puppet("soldier") { Order = 4 }, new Animator()));
}
