namespace Duskfable.Game;

/// <summary>A lever that plays the tweens of its targets.</summary>
public class DapActionTween : Lever
{
    public Entity[] Target = [];

    protected override void Work()
    {
        foreach (var thing in Target)
            thing.Alive()?.Get<Tween>()?.Play();
    }
}
