using Duskfable.Game;

namespace Duskfable.Desktop;

/// <summary>What must be done before the way is free: weights to push, a witch to find, gourds to burst from afar.</summary>
internal sealed partial class Pilot
{
    /// <summary>Frames for one weight, before he thinks that it has been meant otherwise.</summary>
    private const int ForOneWeight = 2500;

    private readonly Dictionary<Component, int> _pushed = [];
    /// <summary>He leans on a weight: it is no step.</summary>
    private bool _pushes;

    /// <summary>To the weight that belongs on a plate or below a stream, and behind it.</summary>
    private int? Push()
    {
        const float sight = 30;
        _pushes = false;
        foreach (var plate in Seen.All<CuaDaDeDaDe>())
        {
            // A door at his back may be shut again.
            if (!plate.activeed && plate.cua.Alive() is { OnTheMove: true } door && door.Transform.Position.X > Place.X && IsNear(door.Transform)
                && PushTo(plate) is { } way)
                return way;
        }
        foreach (var stream in Seen.All<CotPhunDoc>())
        {
            if (!stream.bichan && IsNear(stream.Transform) && PushTo(stream) is { } way)
                return way;
        }
        return null;

        static bool IsNear(Transform thing) => MathF.Abs(thing.Position.X - Place.X) < sight && MathF.Abs(thing.Position.Y - Place.Y) < sight / 2;
    }

    private int? PushTo(Component place)
    {
        const float behind = 1;
        const float level = 1.2f;
        const float arm = 2.4f;
        const float above = 1;
        const float farthest = 40;
        var goal = place.Transform.Position.Flat();
        Entity? weight = null;
        foreach (var block in Seen.AllTagged(GameTags.PL))
        {
            if (block.Transform.Position.Y > goal.Y - above && Gap(block) < (weight is null ? farthest : Gap(weight)))
                weight = block;
        }
        if (weight is null || _pushed.GetValueOrDefault(place) > ForOneWeight)
            return null;
        _pushed[place] = _pushed.GetValueOrDefault(place) + 1;
        var way = MathF.Sign(goal.X - weight.Transform.Position.X);
        var gap = (weight.Transform.Position.Flat() - Place) * new Vector2(way, 1);
        if (gap.X < behind)
            return -way;
        _pushes = gap.X < arm && MathF.Abs(gap.Y) < level;
        return way;

        float Gap(Entity block) => MathF.Abs(block.Transform.Position.X - goal.X);
    }

    /// <summary>Nothing hurts those whom a witch covers.</summary>
    private static bool IsCovered(EnemyBase enemy) => enemy is EnemyGround { BVed: true } && CoveredBy(enemy) is not null;

    private static PhuThuy? CoveredBy(EnemyBase enemy) =>
        Array.Find(Seen.All<PhuThuy>(), witch => witch.currentHealth > 0 && witch.BvTarget.Contains(enemy.Transform));

    /// <summary>The witch who covers somebody near. Whom she covers he leaps over.</summary>
    private PhuThuy? Witch()
    {
        const float near = 16;
        const float soon = 3.2f;
        foreach (var enemy in Seen.All<EnemyGround>())
        {
            var gap = enemy.Transform.Position.Flat() - Place;
            if (!enemy.BVed || MathF.Abs(gap.X) > near || CoveredBy(enemy) is not { } witch)
                continue;
            if (Hero.IsGrounded && MathF.Abs(gap.Y) < SameHeight && MathF.Abs(gap.X) < soon && gap.X > 0 == Hero.PlayerLooksRight)
                Tap(Keys.A);
            return witch;
        }
        return null;
    }

    /// <summary>A gourd of poison ahead bursts at a throw, as long as he is far enough away.</summary>
    private bool BurstsGourds()
    {
        const float tooNear = 4.2f;
        const float level = 0.9f;
        if (!Hero.IsGrounded)
            return false;
        foreach (var gourd in Seen.All<TrapNo>())
        {
            var gap = gourd.Transform.Position.Flat() - Place;
            if (gourd.isActiveExplode || MathF.Abs(gap.Y) > level || MathF.Abs(gap.X) is < tooNear or > ThrowReach || gap.X > 0 != Hero.PlayerLooksRight)
                continue;
            Tap(Keys.S);
            return true;
        }
        return false;
    }

    /// <summary>A whirl holds him: he lets it bring him to rest, and then walks out of it, whoever waits there.</summary>
    private bool IsInWhirl()
    {
        const float still = 1.5f;
        const float inside = 1.6f;
        if (Hero.IsGrounded || Whirl() is not { } whirl)
        {
            _whirl = null;
            return false;
        }
        var across = whirl.Transform.Position.X - Place.X;
        if (_whirl != whirl && MathF.Abs(across) < inside && Hero.myRigid2D.Velocity.Length() < still)
            _whirl = whirl;
        _landing = null;
        Walk(_whirl == whirl ? Marked() ?? 1 : MathF.Abs(across) > inside / 2 ? MathF.Sign(across) : 0);
        return true;
    }

    /// <summary>The whirl that he has come to rest in, and leaves.</summary>
    private TrapManager? _whirl;

    private static TrapManager? Whirl()
    {
        // It draws whoever it touches at all.
        const float half = 0.7f;
        TrapManager? nearest = null;
        foreach (var whirl in Seen.All<TrapManager>())
        {
            if (whirl.trapType == TrapType.BLACKHOLE && Distance(whirl) < (nearest is null ? whirl.trapDistance + half : Distance(nearest)))
                nearest = whirl;
        }
        return nearest;

        static float Distance(TrapManager whirl) => Vector2.Distance(whirl.Transform.Position.Flat(), Place);
    }

    /// <summary>Whoever aims at him along a line, or has lifted a gun, shoots in a moment: he leaps out of it.</summary>
    private void LeapsFromShots()
    {
        const float moment = 0.16f;
        foreach (var marksman in Seen.All<Marksman>())
        {
            if (marksman is { alive: true, waiting: false } && Hero.IsGrounded && marksman.GetDown<Animator>()?.Until(nameof(Marksman.FireOneShot)) is >= 0 and < moment)
                Tap(Keys.A);
        }
        foreach (var guard in Seen.All<LinhGacSung>())
        {
            var way = guard.Transform.Position.Flat() - Place;
            if (guard.StrikesIn < moment && Hero.IsGrounded && MathF.Abs(way.X) < guard.attackDistance && MathF.Abs(way.Y) < SameHeight && guard.dir.X * way.X < 0)
                Tap(Keys.A);
        }
    }
}
