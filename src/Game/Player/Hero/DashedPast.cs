namespace Duskfable.Game;

/// <summary>
/// The shrines, gates and keys that a dash runs past. They can't notice him on the way, since his solid body is off, so they do at its end.
/// </summary>
internal sealed class DashedPast
{
    private const int Waiting = 1 << GameLayers.Zone | 1 << GameLayers.Area;

    private readonly List<Collider> _met = [], _here = [];
    /// <summary>So many of the first ones know him already: the dash began in them.</summary>
    private int _known;

    public void Begin(Vector2 place) => _known = Find(place, _met);

    public void Step(Vector2 place)
    {
        Find(place, _here);
        foreach (var zone in _here)
            if (!_met.Contains(zone))
                _met.Add(zone);
    }

    /// <summary>Where he stands now he is noticed anyway.</summary>
    public void End(Vector2 place)
    {
        Find(place, _here);
        for (var i = _known; i < _met.Count; i++)
            if (_met[i].Alive() is { Running: true, Entity.ActiveInScene: true } zone && !_here.Contains(zone))
                zone.Get<IWaitsForHero>()?.HeroCame();
    }

    private static int Find(Vector2 place, List<Collider> zones) => Physics.BoxAll(place, NinjaMovementScript.BodySize, zones, Waiting);
}
