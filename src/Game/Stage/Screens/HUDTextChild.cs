namespace Duskfable.Game;

/// <summary>One of the flying amounts.</summary>
public class HUDTextChild : Component
{
    private const int Order = 50;

    /// <summary>The amount, and its shadow, without which no sky lets it be read.</summary>
    public TextRenderer t, shadow;
    public Animator anim;

    protected override void Started() => (t.Order, shadow.Order) = (Order, Order - 1);

    public void ShowOut(Color colour, string text, Vector3 place)
    {
        t.Text = text;
        t.Colour = colour;
        shadow.Text = text;
        Transform.Position = place;
        if (Get<Body>() is { } body)
            body.Velocity = Vector2.Zero;
        anim.Alive()?.Set("Show");
    }
}
