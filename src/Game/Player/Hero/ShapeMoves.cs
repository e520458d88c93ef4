namespace Duskfable.Game;

/// <summary>Lets the transformed body move as the hero's own would.</summary>
public class ShapeMoves : Component
{
    private static readonly string[] States = ["Grounded", "Walled", "Dashing", "DJ", "Flying"];
    private static readonly string[] Speeds = ["HorizontalSpeed", "VerticalSpeed"];

    public Animator like, animator;

    protected override void Frame()
    {
        foreach (var state in States)
            animator.Set(state, like.Bool(state));
        foreach (var speed in Speeds)
            animator.Set(speed, like.Float(speed));
    }
}
