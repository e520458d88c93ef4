namespace Duskfable.Game;

/// <summary>Shows ("hiện") some things.</summary>
public class TriggerHien : DelayedTrigger
{
    public Entity[] HienOBJ = [];

    protected override string Operation => nameof(Hien);

    public void Hien()
    {
        Optional.Show(HienOBJ);
        Entity.Destroy();
    }
}
