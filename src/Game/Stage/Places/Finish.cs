namespace Duskfable.Game;

/// <summary>The older gate: it ends the stage without recording progress.</summary>
public class Finish : Component
{
    internal MainEventsLog mainEventLogScript;
    internal bool tg;

    protected override void Started() => mainEventLogScript = Scene.FirstTagged(GameTags.MainEventLog)!.Need<MainEventsLog>();

    protected override void ContactBegin(Contact contact)
    {
        if (tg || contact.Entity.Tag != GameTags.Player)
            return;
        tg = true;
        mainEventLogScript.Finish(0);
    }
}
