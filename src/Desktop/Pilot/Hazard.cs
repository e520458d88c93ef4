using Duskfable.Game;

namespace Duskfable.Desktop;

/// <summary>A place by the road that hurts, as somebody knows it who has watched it for a while: its way to and fro, and its rhythm.</summary>
internal sealed class Hazard
{
    /// <summary>What has not been seen to change for so many seconds stays as it is.</summary>
    private const float Settled = 6;
    /// <summary>Nobody counts to the last tenth of a second.</summary>
    private const float Early = 0.12f;

    private static readonly Vector2 Ray = new(0, 20);

    private readonly Component _thing;
    private readonly MovingPlatform? _carrier;
    private readonly bool _isBeam;
    private readonly Func<bool> _hurts;
    private readonly Func<Bounds> _place;

    private bool _isOn, _hasChanged;
    private float _since, _onFor, _offFor;

    private Hazard(Component thing, Func<bool> hurts, Func<Bounds> place)
    {
        (_thing, _hurts, _place) = (thing, hurts, place);
        _carrier = thing.Entity.GetUp<MovingPlatform>();
        _isBeam = thing.Entity.GetUp<SetSet>() is not null;
        _since = Time.Now;
        _isOn = hurts();
    }

    public bool IsGone => _thing == null;

    /// <summary>Stakes and thorns lie still, and those that swing, ram and hunt he knows by name.</summary>
    public static Hazard? Of(Collider zone)
    {
        var thing = zone.Entity;
        if (thing.GetUp<RiuNgang>() is not null || thing.GetUp<Trap7>() is not null || thing.GetUp<Trap1>() is not null || thing.GetUp<Trap2Childrent>() is not null
            || thing.GetUp<AutoDestruct>() is not null || thing.GetUp<Snowball>() is not null || thing.GetUp<Pack>() is not null || thing.GetUp<RunningFire>() is not null
            || thing.Tag == GameTags.Trap && thing.GetUp<MovingPlatform>() is null)
            return null;
        return new Hazard(zone, () => thing.ActiveInScene && zone.Running, () => zone.Bounds);
    }

    public static Hazard Of(TrapMay cloud) => new(cloud, () => cloud.danger, () => Between(cloud.StartPoint.Position.Flat(), Below(cloud.StartPoint.Position.Flat())));
    public static Hazard Of(TrapSet gate) => new(gate, () => gate.danger, () => Between(gate.tiaSet.Position.Flat(), gate.target.Position.Flat()));

    /// <summary>A head that stamps on the ground hurts while it is low.</summary>
    public static Hazard Of(CaiRung ground)
    {
        const float low = 3.6f;
        const float half = 0.9f;
        const float height = 1.8f;
        var (head, foot) = (ground.Entity.Parent!.Find("head")!, ground.Transform.Position.Flat());
        return new Hazard(ground, () => head.Transform.LocalPosition.Y < low, () => new Bounds(foot - new Vector2(half, 0), foot + new Vector2(half, height)));
    }

    private static Vector2 Below(Vector2 from) => Physics.Ray(from, -Vector2.UnitY, 20, GameLayers.Ground) is { Found: true } hit ? hit.Point : from - new Vector2(0, 20);

    private static Bounds Between(Vector2 from, Vector2 to)
    {
        const float half = 0.3f;
        return new Bounds(Vector2.Min(from, to) - new Vector2(half), Vector2.Max(from, to) + new Vector2(half));
    }

    public bool IsWithin(float sight, Vector2 place) => Vector2.Distance(_place().Centre, place) < sight;

    /// <summary>Learns its rhythm.</summary>
    public void Watch()
    {
        var isOn = _hurts();
        if (isOn == _isOn)
            return;
        var lasted = Time.Now - _since;
        if (_hasChanged && _isOn)
            _onFor = lasted;
        else if (_hasChanged)
            _offFor = lasted;
        (_isOn, _since, _hasChanged) = (isOn, Time.Now, true);
    }

    /// <summary>It can come into this box at some time.</summary>
    public bool Reaches(float left, float right, float low, float high)
    {
        if (IsHarmless)
            return false;
        var place = _place();
        // What ends a beam now may be gone later.
        if (_isBeam)
            place = new Bounds(place.Min - Ray, place.Max + Ray);
        if (_carrier is not null)
            place = Moved(place, _carrier.StartPosition).With(Moved(place, _carrier.EndPosition));
        return left < place.Max.X && right > place.Min.X && low < place.Max.Y && high > place.Min.Y;
    }

    /// <summary>It hurts whoever has his feet there, so many seconds from now.</summary>
    public bool Meets(float x, float y, float t)
    {
        const float half = 0.75f;
        const float height = 2.4f;
        const float below = 0.25f;
        if (!IsOnAt(t))
            return false;
        var place = _place();
        if (_carrier is not null)
            place = Moved(place, At(_carrier, t));
        return x - half < place.Max.X && x + half > place.Min.X && y - below < place.Max.Y && y + height > place.Min.Y;
    }

    private bool IsHarmless => !_isOn && _offFor == 0 && Time.Now - _since > Settled;

    private bool IsOnAt(float t)
    {
        var lasted = Time.Now - _since + t;
        if (_isOn)
        {
            // Until it has rested once, he thinks that it never does.
            if (!_hasChanged || _onFor == 0)
                return true;
            return lasted < _onFor + Early || _offFor > 0 && lasted > _onFor + _offFor - Early;
        }
        if (_offFor == 0)
            return Time.Now - _since <= Settled && !(_onFor > 0 && lasted < _onFor);
        return lasted > _offFor - Early && lasted < _offFor + _onFor + Early;
    }

    private Bounds Moved(Bounds place, Vector3 to)
    {
        var way = (to - _carrier!.Transform.Position).Flat();
        return new Bounds(place.Min + way, place.Max + way);
    }

    /// <summary>Where something that goes to and fro will be.</summary>
    private static Vector3 At(MovingPlatform carrier, float t)
    {
        var (place, back, left) = (carrier.Transform.Position, carrier.OnTheMove, t * carrier.speed);
        while (true)
        {
            var end = back ? carrier.StartPosition : carrier.EndPosition;
            var gap = Vector3.Distance(place, end);
            if (gap >= left || gap + left < 0.01f)
                return gap < 0.01f ? place : place + (end - place) * (left / gap);
            left -= gap;
            (place, back) = (end, !back);
        }
    }
}
