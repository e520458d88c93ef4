using Duskfable.Game;

namespace Duskfable.Desktop;

/// <summary>
/// What hurts by the road on its way to and fro, or by turns: saws and all that runs like one, light, fire, poison, lightning. Before it he
/// stops where it can't reach him, plays the way to the next safe place through in his head, with a leap here or there, and goes when nothing
/// would meet him.
/// </summary>
internal sealed partial class Pilot
{
    /// <summary>He looks so far ahead, in units and in seconds.</summary>
    private const float Sighted = 32, Foresight = 3.2f;
    /// <summary>Frames between two looks at what there is, and for which he waits at most.</summary>
    private const int Glance = 25, Patience = 900;

    /// <summary>All that he has met, and what is near.</summary>
    private readonly List<Hazard> _hazards = [], _near = [];
    private readonly HashSet<Component> _known = [];
    private int _waitsAtHazard, _passes;
    private int _leapsAt = int.MaxValue;

    private void LookForHazards()
    {
        if (_frame % Glance == 1)
        {
            _hazards.RemoveAll(hazard => hazard.IsGone);
            foreach (var zone in Scene.All<Collider>(withInactive: true))
                if (IsHarm(zone) && Hazard.Of(zone) is { } hazard && _known.Add(zone))
                    _hazards.Add(hazard);
            foreach (var cloud in Seen.All<TrapMay>())
                if (_known.Add(cloud))
                    _hazards.Add(Hazard.Of(cloud));
            foreach (var gate in Seen.All<TrapSet>())
                if (_known.Add(gate))
                    _hazards.Add(Hazard.Of(gate));
            foreach (var ground in Seen.All<CaiRung>())
                if (_known.Add(ground))
                    _hazards.Add(Hazard.Of(ground));
            _near.Clear();
            _near.AddRange(_hazards.Where(hazard => hazard.IsWithin(Sighted, Place)));
        }
        foreach (var hazard in _near)
            hazard.Watch();
    }

    /// <summary>True while he waits for a moment to go by, or is on his way through.</summary>
    private bool PassesHazards(int way)
    {
        const float step = 0.7f;
        var feet = Place.Y - Feet;
        if (Board is not null)
            return false;
        var isSafeHere = IsFree(Place.X, feet);
        if (isSafeHere && IsFree(Place.X + way * step, feet))
        {
            _waitsAtHazard = 0;
            return false;
        }
        if (!PlansToLeap(way, isSafeHere) && isSafeHere && ++_waitsAtHazard < Patience)
        {
            _stuckSince = _frame;
            Walk(0);
            return true;
        }
        // Once he is on his way, he stays with his plan.
        Walk(way);
        if (_frame >= _leapsAt)
        {
            (_passes, _leftGround, _leapsAt) = (way, _frame, int.MaxValue);
            Tap(Keys.A);
        }
        return true;
    }

    /// <summary>What glides to and fro with him.</summary>
    private static Entity? Board => Floor(Place.X, Place.Y)?.Entity is { } ground && ground.Get<MovingPlatform>() is not null ? ground : null;

    /// <summary>On a board he waits where nothing beside it reaches him.</summary>
    private void KeepToTheMiddle()
    {
        const float near = 0.3f;
        var across = Board is { } board ? board.Need<Collider>().Bounds.Centre.X - Place.X : 0;
        Walk(MathF.Abs(across) > near ? MathF.Sign(across) : 0);
    }

    /// <summary>Finds the moment for a leap with which nothing meets him, or that he needs none.</summary>
    private bool PlansToLeap(int way, bool isSafeHere)
    {
        const int latest = 80;
        const int step = 4;
        if (!isSafeHere && ComesThrough(way, _leapsAt == int.MaxValue ? float.PositiveInfinity : (_leapsAt - _frame) * Time.StepDelta))
            return true;
        if (ComesThrough(way, float.PositiveInfinity))
        {
            _leapsAt = int.MaxValue;
            return true;
        }
        for (var frames = 0; frames < latest; frames += step)
        {
            if (!ComesThrough(way, frames * Time.StepDelta))
                continue;
            _leapsAt = _frame + frames;
            return true;
        }
        return false;
    }

    /// <summary>Nothing ever reaches whoever stands there.</summary>
    private bool IsFree(float x, float feet)
    {
        const float room = 0.25f;
        foreach (var hazard in _near)
            if (hazard.Reaches(x - HalfBody - room, x + HalfBody + room, feet, feet + BodyHeight))
                return false;
        return true;
    }

    /// <summary>Nothing meets him from here to the next safe place, if he leaps after so many seconds.</summary>
    private bool ComesThrough(int way, float leapAt)
    {
        const float edge = 0.9f;
        const float step = 1.1f;
        const float headroom = 5;
        var (x, y, hasLeft) = (Place.X, Place.Y - Feet, false);
        var begins = y;
        var arc = new Arc(Hero.myRigid2D.Velocity.Y, !Hero.IsGrounded);
        for (var t = 0f; t < Foresight; t += Tick)
        {
            x += way * Pace * Tick;
            var ground = FloorAt(x, y + step);
            // Into a gap or against a wall leads no way.
            if (ground is null && y < begins - step)
                return false;
            var floor = ground ?? y - Deepest;
            if (!arc.Flies && (t >= leapAt || !Carries(x + way * edge, y)))
            {
                if (Physics.Ray(new Vector2(x, y + 1), Vector2.UnitY, headroom, GameLayers.Ground).Found)
                    return false;
                leapAt = float.PositiveInfinity;
                arc.Leap();
            }
            y = arc.Go(y, floor);
            foreach (var hazard in _near)
                if (hazard.Meets(x, y, t))
                    return false;
            var isFree = IsFree(x, y);
            hasLeft |= !isFree;
            if (hasLeft && isFree && !arc.Flies)
                return true;
        }
        return true;

        static bool Carries(float x, float y) => FloorAt(x, y + step) is { } next && next > y - 1.6f && !Hurts(x, next);
    }

    /// <summary>Nothing meets him on a leap to a place.</summary>
    private bool CanFlyTo(Vector2 place)
    {
        const float height = 3.4f;
        var (from, seconds) = (Place - new Vector2(0, Feet), MathF.Max(0.5f, MathF.Abs(place.X - Place.X) / Pace));
        for (var t = 0f; t < seconds; t += Tick)
        {
            var share = t / seconds;
            var at = Vector2.Lerp(from, place, share) + new Vector2(0, 4 * height * share * (1 - share));
            foreach (var hazard in _near)
                if (hazard.Meets(at.X, at.Y, t))
                    return false;
        }
        return true;
    }

    /// <summary>A leap over a hazard goes on until he has landed.</summary>
    private bool IsPassing()
    {
        if (_passes == 0)
            return false;
        if (Hero.IsGrounded && _frame - _leftGround > Tapping || Hero.WallTouch || Hero.Swimming || _frame - _leftGround > 80)
        {
            _passes = 0;
            return false;
        }
        // Behind somebody's back he lets himself down.
        const float behind = 1.2f;
        if (_unhurt.Alive() is { currentHealth: > 0 } enemy && (Place.X - enemy.Transform.Position.X) * _passes is > behind and < GuardReach)
        {
            _way = _passes = 0;
            return false;
        }
        Walk(_passes);
        return true;
    }

    /// <summary>A way up and down, as his leaps go.</summary>
    private struct Arc(float rise, bool flies)
    {
        private float _lift;

        public bool Flies { get; private set; } = flies;

        public void Leap() => (_lift, Flies) = (Lift, true);

        /// <summary>His height after the next moment.</summary>
        public float Go(float y, float floor)
        {
            if (!Flies)
                return floor;
            rise = _lift > 0 ? Hero.JumpForce : rise + Physics.Gravity.Y * Hero.gravityScalef * Tick;
            _lift -= Tick;
            y = Math.Max(floor, y + rise * Tick);
            Flies = y > floor;
            return y;
        }
    }
}
