namespace Duskfable.Engine.Animation;

/// <summary>Which clip plays when: looping states chosen by conditions, one-shots started by triggers.</summary>
[Shell]
public sealed class AnimatorController
{
    public string Name { get; init; } = "";
}
