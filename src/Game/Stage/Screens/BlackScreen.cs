namespace Duskfable.Game;

/// <summary>On the black sheet over the stage: its fade tells when the picture is there.</summary>
public class BlackScreen : Component
{
    public void okmen() => MainEventsLog.Instance.FadeInDone();
    public void okmenlv1(int i) => MainEventsLog.Instance.FadeInDonelv1(i);
}
