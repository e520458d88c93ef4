using Duskfable.Game;

namespace Duskfable.Desktop;

/// <summary>What he sees of a boss: how he winds up, his marks, each a moment after it shows, and all that hurts, with the way it goes.</summary>
internal sealed partial class Pilot
{
    /// <summary>A place that hurts, how fast it moves, and from when until when, in seconds from now.</summary>
    private readonly record struct Danger(Vector2 Min, Vector2 Max, Vector2 Speed, float From, float Until)
    {
        private const float Room = HalfBody + 0.1f;

        public bool Meets(float x, float feet, float t) => t >= From && t <= Until
            && x + Room > Min.X + Speed.X * t && x - Room < Max.X + Speed.X * t
            && feet + BodyHeight > Min.Y + Speed.Y * t && feet < Max.Y + Speed.Y * t;
    }

    private readonly List<Danger> _dangers = [];
    /// <summary>Marks that he has noticed, until their blows are over.</summary>
    private readonly Dictionary<Omen, (Danger Place, float Strikes)> _marks = [];
    private readonly List<Omen> _over = [];
    /// <summary>From when until when each has been there.</summary>
    private readonly Dictionary<Omen, (float From, float Until)> _shown = [];
    /// <summary>Where each thing that hurts was in the last frame.</summary>
    private readonly Dictionary<Component, Vector2> _places = [];
    /// <summary>Seconds until the boss's movement strikes.</summary>
    private float _windUp;

    private void See(ArenaBoss boss)
    {
        const float blast = 2.1f;
        _dangers.Clear();
        SeeMarks(boss);
        foreach (var box in Scene.All<EnemyColliderDamage>())
        {
            foreach (var shape in box.Entity.GetAll<Collider>())
            {
                if (shape.Running)
                    Fear(shape, shape.Bounds);
            }
        }
        foreach (var pup in Scene.All<Enemy_DemonDog>())
        {
            if (pup.isNo)
                Fear(pup, Around(pup.Transform, blast));
        }
        if (boss is Enemy_EliteXoay { dashTimer: > 0, spin: > 0 } lady)
            Fear(lady, Around(lady.colliderXoayKiem, lady.spin));
        foreach (var stone in Scene.All<ThienThachBossChuy>())
            Fear(stone, Around(stone.Transform, stone.thienThachRadius));
        foreach (var bell in Scene.All<DanBell>())
        {
            if (!bell.isBayNgang)
                Fear(bell, Around(bell.Transform, bell.radius));
        }
        foreach (var shot in Scene.All<EnemyShot>())
            Fear(shot, Around(shot.Transform, 0.3f), isShot: true);
        foreach (var flame in Scene.All<OrochiSoul>())
        {
            if (!flame.EnemyDead)
                Fear(flame, Around(flame.Transform, 0.6f));
        }
    }

    private void SeeMarks(ArenaBoss boss)
    {
        const float lasts = 0.3f;
        _windUp = float.PositiveInfinity;
        foreach (var omen in Scene.All<Omen>())
        {
            if (omen is BlowOmen blow && blow.clip == boss.animator.Playing && boss.animator.Until(blow.moment, blow.strike) is >= 0 and var left)
                _windUp = Math.Min(_windUp, left);
            if (omen.Left > 0 && HasNoticed(omen) && omen.picture.Entity.Get<SpriteRenderer>() is { } look)
                _marks[omen] = (Marked(omen, look), Time.Now + omen.Left);
        }
        foreach (var (omen, (place, strikes)) in _marks)
        {
            var until = strikes - Time.Now;
            if (until < -lasts)
                _over.Add(omen);
            else
                _dangers.Add(place with { From = until - Tick, Until = until + lasts });
        }
        foreach (var omen in _over)
            _marks.Remove(omen);
        _over.Clear();
    }

    private bool HasNoticed(Omen omen)
    {
        var isNew = !_shown.TryGetValue(omen, out var shown) || shown.Until < Time.Now - 2 * Time.StepDelta;
        var from = isNew ? Time.Now : shown.From;
        _shown[omen] = (from, Time.Now);
        return Time.Now >= from + Reflexes.Notice;
    }

    /// <summary>Its picture is still growing; and what stands on the ground will shoot up from there.</summary>
    private static Danger Marked(Omen omen, SpriteRenderer look)
    {
        const float low = 0.3f;
        const float narrow = 6.5f;
        const float column = 1.5f;
        var place = look.Bounds;
        var half = place.Size / 2 / Math.Clamp(omen.picture.Scale.X, 0.1f, 1);
        var up = omen is not BlowOmen && look.Sprite!.Pivot.Y < low && place.Size.X < narrow ? column : 0;
        return new Danger(place.Centre - half, place.Centre + half + new Vector2(0, up), default, 0, 0);
    }

    private static Bounds Around(Transform thing, float radius) =>
        new(thing.Position.Flat() - new Vector2(radius), thing.Position.Flat() + new Vector2(radius));

    /// <summary>What moves goes on as it has in the last frame; a shot that has stopped is none.</summary>
    private void Fear(Component thing, Bounds place, bool isShot = false)
    {
        const float jump = 45;
        const float crawl = 4.2f;
        var speed = (place.Centre - _places.GetValueOrDefault(thing, place.Centre)) / Time.StepDelta;
        _places[thing] = place.Centre;
        if (isShot && speed == default)
            return;
        if (thing.Entity.Get<SauDatManager>() is not null)
            speed = new Vector2(crawl * MathF.Sign(thing.Transform.Right.X), 0);
        else if (speed.Length() > jump)
            speed = default;
        // A cut carries him on a little: he keeps away from what stands.
        var room = speed == default ? new Vector2(HalfBody, 0) : default;
        _dangers.Add(new Danger(place.Min - room, place.Max + room, speed, 0, Ahead));
    }
}
