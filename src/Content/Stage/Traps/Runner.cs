namespace Duskfable.Content;

/// <summary>A trap on its way to and fro, which turns round at both ends.</summary>
internal sealed class Runner : MovingPlatform
{
    public Transform figure = null!;

    protected override void Turned() => figure.Scale = figure.Scale with { X = -figure.Scale.X };
}
