namespace Duskfable.Content;

/// <summary>Gives the next short play as soon as the last one is over.</summary>
internal sealed class PlaysShow : Component
{
    private readonly Sketch[] _plays = DataFiles.Read<SketchBook>("plays").sketches;
    private Entity? _shown;
    private int _next;

    protected override void Frame()
    {
        if (_shown.Alive() is null)
            Scene.Add(_shown = ShortPlay.Build(_plays[_next++ % _plays.Length]));
    }
}
