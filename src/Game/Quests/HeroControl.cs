namespace Duskfable.Game;

/// <summary>Takes the play controls for a talk or a sheet, and gives them back.</summary>
public static class HeroControl
{
    public static void Take() => MainEventsLog.Instance?.StopPlayer();

    /// <summary>A dead hero gets them when he comes back.</summary>
    public static void GiveBack()
    {
        if (MainEventsLog.Instance is { Hero.isDieing: false } stage)
            stage.GetControl();
    }
}
