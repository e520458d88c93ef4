namespace Duskfable.Game.Tests.Stage;

/// <summary>A screen shows more frames than there are physics steps. What keeps its place in the view, or in the world, must not tremble meanwhile.</summary>
public sealed class SteadyPictureTests : ThingPlay
{
    private const int FramesPerSecond = 240;

    private static Camera Eye => Camera.Main!;

    public SteadyPictureTests()
    {
        Display.Smooths = true;
        Game.Press(Keys.Right);
    }

    public override void Dispose()
    {
        Display.Smooths = false;
        base.Dispose();
    }

    [Fact]
    public void A_number_in_the_world_goes_with_it()
    {
        var post = Scene.Add(new Entity { Transform = { Position = new Vector3(15, 5, 0) } }).Transform;
        AssertSteady(() => Canvas.ToScreen(Canvas.Over(post.Position)).X - Eye.ToScreen(post, default).X);
    }

    [Fact]
    public void The_hill_of_lamps_goes_with_the_view()
    {
        var hill = Stand("sights/lamp-hill", 15, 4).Child(0).Transform;
        AssertSteady(() => Eye.ToScreen(hill, default).X);
    }

    [Fact]
    public void A_bubble_at_the_edge_stays_there()
    {
        var speaker = Scene.Add(new Entity { Transform = { Position = new Vector3(4, OnFloor, 0) } }).Transform;
        var bubble = new EarlyBubble { paper = new SpriteRenderer(), tail = new SpriteRenderer(), text = new TextRenderer { Size = 1 } };
        Scene.Add(new Entity("bubble").With(bubble).Holding(new Entity("paper").With(bubble.paper), new Entity("text").With(bubble.text), new Entity("tail").With(bubble.tail)));
        bubble.Show(speaker, "Good evening, and mind the step.", tailOnLeft: false);
        AssertSteady(() => Eye.ToScreen(bubble.paper.Transform, default).X);
    }

    /// <summary>While he runs, in pixels from one frame to the next.</summary>
    private void AssertSteady(Func<float> place)
    {
        const float begins = 0.9f, ends = 1.6f;
        Game.Advance(begins);
        Game.Frame(1.0 / FramesPerSecond);
        var (last, most) = (place(), 0f);
        for (var time = begins; time < ends; time += 1f / FramesPerSecond)
        {
            Game.Frame(1.0 / FramesPerSecond);
            most = MathF.Max(most, MathF.Abs(place() - last));
            last = place();
        }
        Assert.InRange(most, 0, 0.5f);
    }

    /// <summary>In a stage its step comes before that of the camera.</summary>
    [Order(-1)]
    private sealed class EarlyBubble : SpeechBubble;
}
