namespace Duskfable.Engine.Animation;

/// <summary>A body plan as it is written.</summary>
internal sealed class PuppetPlanFile
{
    /// <summary>The figures of this build, each with the clips that it shows in place of common ones.</summary>
    public Dictionary<string, Dictionary<string, string>> Figures { get; set; } = [];
    public Dictionary<string, float> Springs { get; set; } = [];
    public Dictionary<string, PuppetClipFile> Clips { get; set; } = [];
}
