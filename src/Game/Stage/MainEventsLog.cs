namespace Duskfable.Game;

/// <summary>The controller of a stage.</summary>
[Shell]
public partial class MainEventsLog : Component
{
    public static MainEventsLog main;

    /// <summary>The one of this scene.</summary>
    public static MainEventsLog Instance => main != null ? main : main = Scene.First<MainEventsLog>()!;

    /// <summary>How often an enemy killed by a dash cries out, in percent.</summary>
    public int DashChetRateKeu = 100;
    /// <summary>A stage of frost and snowstorm.</summary>
    public bool freezzLevel;
    public AudioSource AudioSource_Click;
}
