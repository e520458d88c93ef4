namespace Duskfable.Game;

/// <summary>One of the flying amounts.</summary>
public class HUDTextChild : Component
{
    private const int Order = 50;

    public TextRenderer t;
    public Animator anim;

    protected override void Started() => t.Order = Order;

    public void ShowOut(Color colour, string text, Vector3 place)
    {
        (t.Text, t.Colour) = (text, colour);
        Transform.Position = place;
        if (Get<Body>() is { } body)
            body.Velocity = Vector2.Zero;
        anim.Alive()?.Set("Show");
    }
}
