namespace Duskfable.Game;

/// <summary>A short play for two puppets, as data/plays.json has it.</summary>
public sealed class Sketch
{
    public string name = "";
    /// <summary>Their figures. They look at each other.</summary>
    public string left = "", right = "";
    /// <summary>From curtain to curtain.</summary>
    public float seconds;
    public Beat[] beats = [];
}
