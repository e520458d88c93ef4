namespace Duskfable.Game;

/// <summary>Hides ("ẩn") some things.</summary>
public class TriggerAn : DelayedTrigger
{
    public Entity[] AnOBJ = [];

    protected override string Operation => nameof(An);

    public void An()
    {
        Optional.Hide(AnOBJ);
        Entity.Destroy();
    }
}
