namespace Duskfable.Game;

/// <summary>The controller of a stage.</summary>
[Shell]
public partial class MainEventsLog : Component
{
    public static MainEventsLog? main;

    public static MainEventsLog? Instance
    {
        get
        {
            if (main == null)
                main = Scene.First<MainEventsLog>();
            return main;
        }
    }

    /// <summary>How often an enemy killed by a dash cries out, in percent.</summary>
    public int DashChetRateKeu = 100;
    /// <summary>A stage of frost and snowstorm.</summary>
    public bool freezzLevel;
    public AudioSource AudioSource_Click;
}
