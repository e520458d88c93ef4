namespace Duskfable.Engine.Animation;

/// <summary>What an animator can move as a figure.</summary>
internal interface IPuppet
{
    /// <summary>Null when its drawing can't be read.</summary>
    PuppetBody? Body { get; }
}
