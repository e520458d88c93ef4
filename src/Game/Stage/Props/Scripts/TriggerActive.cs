namespace Duskfable.Game;

/// <summary>Sends "Active" to some things.</summary>
public class TriggerActive : HeroTrigger
{
    public Entity[] activeOBJ = [];

    protected override void Entered()
    {
        foreach (var thing in activeOBJ)
            thing.Alive()?.Send("Active");
        SwitchOff();
    }
}
