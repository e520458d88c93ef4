using Duskfable.Game.TopDownShooter;

namespace Duskfable.Content;

/// <summary>
/// Things that are being tried out: a body that jumps at the hero (Space), one that is thrown at him (T), a curve that tells how far he has
/// come, sparks that tell what they meet, and the older hero seen from above.
/// </summary>
public static class TrialsScene
{
    public const string Name = "trials";

    public static void Build()
    {
        var course = new Course();
        Skin.Wear(Themes.Bamboo);
        course.Sign("Space", 12);
        Ball(course, 15, new JumpingBody());
        course.Sign("T", 22);
        var thrown = new jumpboss { gocban = 60, force = 12 };
        var ball = Ball(course, 25, thrown);
        thrown.dir = ball.Child(0).Transform;

        var curve = new BezierSpline { points = [new(5, 3, 0), new(25, 12, 0), new(45, 3, 0)] };
        var progress = new TestBezlier { bezierSpline = curve };
        Scene.Add(new Entity("curve").With(curve, progress));
        var sparks = ThingKit.Stream(ParticleLooks.Sparkles with { Gravity = 9, Life = 3, Touches = GameLayers.Ground }, 2);
        course.Put(new Entity("sparks").With(sparks, new ParticleHit()), 35, 5);
        var seen = new Animator();
        course.Put(new Entity("seen from above").With(seen, new PlayerScript { PlayerAnimator = seen }), 40, 1);
        course.Walk(50);

        StageKit.Place(1, new Vector2(5, Course.Floor + 1.2f), course.Build(Themes.Bamboo), stage =>
        {
            stage.scriptableAbility = new AbilityObjects();
            progress.player = thrown.target = stage.Hero.Transform;
        });
    }

    private static Entity Ball(Course course, float x, Component trial) => course.Put(
        new Entity("ball") { Layer = GameLayers.Prop }.With(new CircleCollider { Radius = 0.5f }, new Body { Mass = 1 }, trial)
            .Holding(ThingKit.Picture("pumpkin", order: WorldOrder.Middle, folder: PropKit.Art)), x, 1);
}
