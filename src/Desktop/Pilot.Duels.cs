using Duskfable.Game;

namespace Duskfable.Desktop;

/// <summary>Against a boss he leaves each place that a warning marks, jumps over what comes along the ground, and strikes in between.</summary>
internal sealed partial class Pilot
{
    private const float Body = 0.7f;
    private const float Near = 1.6f;
    private const float Far = 6;

    private readonly List<(float From, float To)> _marked = [];
    /// <summary>Where each thing that hurts was in the last frame.</summary>
    private readonly Dictionary<EnemyColliderDamage, float> _places = [];
    private int _jumped = -100, _passes, _rams;
    private bool _leapsHigh;
    private int _against;
    /// <summary>Frames before a boss who is awake.</summary>
    private int _duel;

    private bool Duel()
    {
        if (Array.Find(Scene.All<ArenaBoss>(), boss => boss is { isAlreadyDie: false, isEnemyWaitUpdate: false } && Place.X > boss.boOutL.X) is not { } boss)
            return false;
        _duel++;
        _marked.Clear();
        var across = boss.Transform.Position.X - Place.X;
        var side = MathF.Sign(across);
        foreach (var omen in Scene.All<Omen>())
        {
            if (omen.Left > 0)
                Heed(omen);
        }
        foreach (var box in Scene.All<EnemyColliderDamage>())
        {
            if (box.Get<Collider>() is { Running: true } shape)
                Avoid(box, shape.Bounds);
        }
        foreach (var shot in Scene.All<SpamDanMuiTen>())
            Dodge(shot);
        foreach (var flame in Scene.All<OrochiSoul>())
        {
            if (!flame.EnemyDead)
                KeepFrom(flame.Transform.Position.X);
        }
        Hold(Keys.A, _frame - _jumped is < 12 || _leapsHigh && _frame - _jumped is > 14 and < 26);
        // Over what comes at him he flies the other way.
        if (!Hero.IsGrounded && _frame - _jumped < 40 && _against != 0)
        {
            Walk(_against);
            return true;
        }
        if (IsMarked(Place.X))
        {
            Walk(Out(MathF.Sign(across)));
            return true;
        }
        if (across > 0 == Hero.PlayerLooksRight && MathF.Abs(across) < ThrowReach && _rams < _frame - 40 && !IsMarked(Place.X + 1.5f * side))
            Tap(Keys.S);
        // With a wall behind him he runs past the boss, who doesn't stand in his way.
        if (Sight(Place.Y, -side) < Near || _passes == side && MathF.Abs(across) < Near)
            _passes = side;
        else if (side != _passes)
            _passes = 0;
        var way = _passes != 0 && MathF.Abs(across) < Far ? _passes : MathF.Abs(across) > Far ? side : MathF.Abs(across) < Near ? -side : 0;
        if (way != 0 && !IsMarked(Place.X + way))
            Walk(way);
        else if (across > 0 != Hero.PlayerLooksRight)
            Walk(MathF.Sign(across));
        else
            Walk(0);
        return true;
    }

    /// <summary>
    /// What comes out of the ground or the sky he leaves. A low blow he jumps at the last moment, a high one he dashes through. For whoever
    /// will run along a way he waits.
    /// </summary>
    private void Heed(Omen omen)
    {
        const float soon = 0.14f;
        const float early = 0.3f;
        const float knee = 2;
        const float low = 2.6f;
        const float beside = 1;
        const float pointBlank = 4;
        const float way = 7;
        var place = omen.picture.Entity.Need<Renderer>().Bounds;
        var willRun = omen is not BlowOmen && place.Size.X > way;
        var isLow = willRun || place.Size.Y < low;
        var staysThere = omen is not BlowOmen && !willRun;
        if (staysThere || !isLow)
            _marked.Add((place.Min.X, place.Max.X));
        if (staysThere)
            return;
        _rams = _frame;
        // What he must leap over twice takes him longer.
        var inTime = isLow && place.Size.Y > knee ? early : soon;
        if (omen.Left > inTime || Place.X < place.Min.X - beside || Place.X > place.Max.X + beside)
            return;
        // Whoever rams comes later the farther away he is, and is seen coming.
        if ((willRun || omen is BlowOmen { moment: "EnableCollider" }) && MathF.Abs(omen.Transform.Position.X - Place.X) > pointBlank)
            return;
        if (isLow)
            Leap(place);
        else
            Tap(Keys.D);
    }

    /// <summary>He keeps out of what stands, and jumps or dashes through what comes at him.</summary>
    private void Avoid(EnemyColliderDamage box, Bounds place)
    {
        const float still = 0.02f;
        const float inTime = 12;
        const float tooLate = 3;
        const float low = 2.6f;
        const float wide = 2.5f;
        var x = place.Centre.X;
        var step = x - _places.GetValueOrDefault(box, x);
        _places[box] = x;
        if (MathF.Abs(step) < still)
        {
            _marked.Add((place.Min.X, place.Max.X));
            return;
        }
        var gap = MathF.Abs(Place.X - x) - place.Size.X / 2 - Body;
        var frames = gap / MathF.Abs(step);
        if ((Place.X - x) * step < 0 && gap > 0 || frames > inTime || place.Min.Y > Place.Y + 1)
            return;
        if (place.Max.Y - (Place.Y - Feet) < low)
            Leap(place, box.isPooling && place.Size.X > wide ? -MathF.Sign(step) : 0);
        else if (frames < tooLate)
            Tap(Keys.D);
    }

    /// <summary>He leaves the place where a shot will come down, and dashes through what is about to hit him.</summary>
    private void Dodge(SpamDanMuiTen shot)
    {
        const float inTime = 0.1f;
        const float wide = 1.3f;
        const float steep = 0.2f;
        var way = shot.Transform.Right.Flat();
        var gap = Place - shot.Transform.Position.Flat();
        var ahead = Vector2.Dot(gap, way);
        if (shot.active && way.Y < -steep)
        {
            var lands = Place.X - gap.X + way.X / -way.Y * (Feet - gap.Y);
            _marked.Add((lands - wide, lands + wide));
        }
        if (shot.active && ahead > 0 && ahead < shot.speed * inTime + wide && (gap - ahead * way).Length() < wide)
            Tap(Keys.D);
    }

    /// <summary>A stolen flame is slow, and its touch the end: he stays out of its way, and dashes through it in a corner.</summary>
    private void KeepFrom(float x)
    {
        const float reach = 2.6f;
        const float touch = 1.6f;
        _marked.Add((x - reach, x + reach));
        if (MathF.Abs(x - Place.X) < touch)
            Tap(Keys.D);
    }

    /// <summary>Not higher than he must: in the air he can't get out of the way.</summary>
    private void Leap(Bounds over, int against = 0)
    {
        const float high = 2;
        if (!Hero.IsGrounded || _frame - _jumped < 20)
            return;
        _jumped = _frame;
        _against = against;
        _leapsHigh = over.Max.Y - (Place.Y - Feet) > high || against != 0;
    }

    private bool IsMarked(float x) => _marked.Exists(place => x > place.From - Body && x < place.To + Body);

    /// <summary>To the nearest place that nothing marks.</summary>
    private int Out(int first)
    {
        for (var d = 0.5f; d < 12; d += 0.5f)
        {
            if (!IsMarked(Place.X - first * d) && Sight(Place.Y, -first) > d)
                return -first;
            if (!IsMarked(Place.X + first * d))
                return first;
        }
        return first;
    }
}
