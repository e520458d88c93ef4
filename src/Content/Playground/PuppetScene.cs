namespace Duskfable.Content.Playground;

/// <summary>All figures side by side, each going through its clips, so that a new pose or figure can be judged beside the others.</summary>
public static class PuppetScene
{
    public const string Name = "puppets";

    private const float Ground = 2.4f, Balcony = 9.6f;

    private static readonly string[] Fights = ["idle", "walk", "run", "attack", "idle", "attack2", "hurt", "daze", "death", "idle", "attack3", "death2"];

    public static void Build()
    {
        Scene.Add(new Entity("Camera") { Transform = { Position = new Vector3(0, 8.5f, -10) } }.With(new Camera()));
        Scenery();

        Show("hero", -13.2f, Ground, "idle", "run", "jump", "rise", "flip", "fall", "land", "slash", "rising", "lunge", "backhand", "plunge", "idle", "death");
        Show("soldier", -10f, Ground, Fights);
        Show("archer", -7.2f, Ground, Fights);
        Show("skeleton", -4.2f, Ground, Fights);
        Show("hound", -1f, Ground, "idle", "walk", "run", "attack", "attack2", "hurt", "daze", "death");
        Show("spider", 2.2f, Ground, "idle", "walk", "run", "attack", "attack2", "jump", "fall", "land", "hurt", "death");
        Show("brute", 5.6f, Ground, Fights);
        Show("boss", 11f, Ground, "idle", "walk", "attack", "idle", "attack2", "hurt", "daze", "death").Transform.Angles = new Vector3(0, 180, 0);
        Show("bat", 0.6f, 6f, "idle", "glide", "attack", "attack2", "hurt", "rest", "drop", "death");

        Show("hero", -12.6f, Balcony, "walk", "run", "dash", "throw", "throw-air", "block", "hurt", "down");
        Show("hero", -9.4f, Balcony, "push", "kick", "cast", "hook", "ride", "execute");
        Show("hero", -6.2f, Balcony, "sit", "pray", "pray-walk", "hang", "swim", "fly");
        Show("hero", -3f, Balcony, "daze", "death1", "death2", "death3", "death4", "death5").Transform.Angles = new Vector3(0, 180, 0);
        Show("hero", 0.2f, Balcony, "wallslide", "fall", "land", "idle");
        Show("monkey-king", 3.4f, Balcony, "idle", "walk", "run", "dash", "attack", "attack2", "hurt", "fall", "land");
        Show("bird", 7.4f, 12.4f, "idle", "glide", "dive", "attack", "rest");
    }

    private static Entity Show(string figure, float x, float y, params string[] clips) => Scene.Add(
        new Entity(figure) { Transform = { Position = new Vector3(x, y, 0) } }.With(new Puppet(figure), new Animator(), new ClipParade { clips = clips }));

    private static void Scenery()
    {
        Place("sky", -15.3f, 17.1f, 50, 1.02f);
        Place("layer-1-mountains", -15.3f, 17.1f, 40, 1.02f);
        Place("layer-2-terraces", -15.3f, 17.1f, 30, 1.02f);
        Place("ground-body", -15.3f, Ground - 0.5f, 20);
        Place("ground-body", -0.3f, Ground - 0.5f, 20);
        Place("ground-body", 14.7f, Ground - 0.5f, 20);
        Place("ground-top", -15.2f, Ground, 10);
        Place("ground-top", 14.8f, Ground, 10);
        Place("platform-left", -14.6f, Balcony, 10);
        for (int i = 1; i < 19; i++) Place(i % 2 == 0 ? "platform-mid" : "platform-mid-2", -14.6f + i, Balcony, 10);
        Place("platform-right", 4.4f, Balcony, 10);
    }

    private static void Place(string picture, float x, float y, float depth, float scale = 1) => Scene.Add(
        new Entity(picture) { Transform = { Position = new Vector3(x, y, depth), Scale = new Vector3(scale, scale, 1) } }
            .With(new SpriteRenderer { Sprite = Pictures.Find($"stage/{picture}") }));
}
