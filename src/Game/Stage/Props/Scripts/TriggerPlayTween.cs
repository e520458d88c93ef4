namespace Duskfable.Game;

/// <summary>Plays the tweens of some things.</summary>
public class TriggerPlayTween : DelayedTrigger
{
    public Entity[] DoOBJ = [];

    protected override string Operation => nameof(Hien);

    public void Hien()
    {
        foreach (var thing in DoOBJ)
            thing.Alive()?.Get<Tween>()?.Play();
        Entity.Destroy();
    }
}
