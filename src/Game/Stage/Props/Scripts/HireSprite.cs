namespace Duskfable.Game;

/// <summary>Hides a picture that only designers need.</summary>
public class HireSprite : Component
{
    protected override void Created()
    {
        if (Get<SpriteRenderer>() is { } picture)
            picture.Running = false;
    }
}
