namespace Duskfable.Game;

/// <summary>The older gate: it ends the stage without recording progress.</summary>
public class Finish : Component
{
    /// <summary>None where a gate is only painted: one that does not run.</summary>
    internal MainEventsLog? Stage;
    internal bool tg;

    protected override void Started() => Stage = Scene.FirstTagged(GameTags.MainEventLog)!.Need<MainEventsLog>();

    protected override void ContactBegin(Contact contact)
    {
        if (tg || contact.Entity.Tag != GameTags.Player)
            return;
        tg = true;
        Stage?.Finish(0);
    }
}
