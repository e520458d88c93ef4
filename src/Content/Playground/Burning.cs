namespace Duskfable.Content;

/// <summary>Burns its picture away and brings it back.</summary>
public sealed class Burning : Component
{
    private const float Seconds = 4;

    private readonly Material _paper = new();

    protected override void Started() => Need<SpriteRenderer>().Material = _paper;
    protected override void Frame() => _paper.Set("_Cutoff", (1 - MathF.Cos(Time.Now / Seconds * MathF.Tau)) / 2);
}
