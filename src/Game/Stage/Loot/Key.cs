namespace Duskfable.Game;

/// <summary>A key that lies in the stage.</summary>
public class Key : HeroTrigger
{
    public bool active { get; internal set; }

    protected override void Entered()
    {
        if (active)
            return;
        active = true;
        var stage = MainEventsLog.Instance;
        stage.AnKey();
        stage.effController.SumonBat(Transform.Position.X, Transform.Position.Y);
        Entity.Destroy();
    }
}
