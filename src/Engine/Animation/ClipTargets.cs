namespace Duskfable.Engine.Animation;

/// <summary>What the tracks of a clip change below one entity, looked up once.</summary>
internal sealed class ClipTargets
{
    private readonly ClipTrack[] _tracks;
    private readonly object?[] _targets;

    public ClipTargets(Clip clip, Component owner)
    {
        _tracks = clip.Tracks;
        _targets = new object?[_tracks.Length];
        for (var i = 0; i < _tracks.Length; i++)
        {
            var path = _tracks[i].Path;
            var entity = path.Length == 0 ? owner.Entity : owner.Entity.Find(path);
            _targets[i] = entity is null ? null : _tracks[i].Target(entity);
            if (_targets[i] is null)
                Log.Error($"The clip {clip.Name} finds nothing to change at \"{path}\"", owner);
        }
    }

    public void Show(float time)
    {
        for (var i = 0; i < _tracks.Length; i++)
        {
            if (_targets[i] is { } target)
                _tracks[i].Apply(target, time);
        }
    }
}
