namespace Duskfable.Game;

/// <summary>A moment of a <see cref="Sketch"/>: somebody moves or says something.</summary>
public sealed class Beat
{
    /// <summary>Seconds from the curtain.</summary>
    public float at;
    /// <summary>"left", "right" or "both".</summary>
    public string who = "";
    /// <summary>One of <see cref="Marionette.Movements"/>.</summary>
    public string does = "";
    public string says = "";
}
