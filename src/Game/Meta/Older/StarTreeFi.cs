namespace Duskfable.Game.Older;

/// <summary>Throws ("phi").</summary>
public class StarTreeFi : StarTree
{
    protected override string Entry => "FiLevel";
    protected override string[] Texts { get; } = [.. new[] { 3, 3, 4, 4, 5, 5, 5 }.Select(percent => $"Critical chance +{percent}%")];
}
