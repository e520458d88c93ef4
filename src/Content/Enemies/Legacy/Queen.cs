namespace Duskfable.Content;

/// <summary>Queen Pulp, who chews old stories into wallpaper. Three of her rooms are a fight; the map gives her each of them.</summary>
internal static class Queen
{
    private const float Middle = 2.8f;
    private const float Radius = 1.3f;
    private const float Room = 24;

    public static void Register()
    {
        Prefabs.Register("enemies/paper-queen", Build);
        Prefabs.Register("queen-entrance", () => ThingKit.Zone("queen's entrance", 2, 12, new QueenEntrance()).With(new QueensEnd()));
        SceneLoader.Register("boss-paper-queen", Place);
    }

    private static Entity Build()
    {
        var look = new Entity("figure") { Transform = { LocalPosition = new Vector3(0, -Middle, 0) } }.With(
            new Puppet("paper-queen") { Order = WorldOrder.Enemies },
            new Animator(new AnimatorController("queen").Loop("Dead", "Dead").Loop("Awake", "Awake").Loop("rest")));
        var mind = new Enemy_FlyBoss { speed = 5, EnemyChildrent = Brood() };
        var queen = Insect(mind, look, Radius).With(new QueensPulp { queen = mind });
        queen.Transform.LocalPosition = new Vector3(0, Middle + 1, 0);
        return new Entity("paper-queen").Holding(queen);
    }

    private static Entity Brood() => Insect(new Enemy_FlyA { speed = 3 }, BossKit.Picture("queen-brood").With(new Animator()), 0.5f);

    private static Entity Insect(EnemyStinger stinger, Entity look, float radius)
    {
        stinger.MySpriteOBJ = look;
        stinger.AnimatorController = look.Need<Animator>();
        stinger.EnemyDiesAudio = new AudioSource { Clip = AudioClip.Get("spider-burst") };
        return new Entity("insect") { Tag = GameTags.Enemy, Layer = GameLayers.EnemySolid }
            .With(new Body { GravityFactor = 0, FreezeRotation = true }, new CircleCollider { Radius = radius }, stinger, stinger.EnemyDiesAudio).Holding(look);
    }

    private static void Place()
    {
        Skin.Wear(QueenEntrance.Show.Theme);
        var course = new Course();
        for (var room = 0; room < 3; room++)
        {
            course.Walk(Room);
            course.Put("enemies/paper-queen", -2);
        }
        course.Walk(Room / 2);
        Scene.Add(new Entity("queens' end").With(new QueensEnd()));
        BossArena.PlaceStage(QueenEntrance.Show.Stage, course.Build(QueenEntrance.Show.Theme));
    }
}
