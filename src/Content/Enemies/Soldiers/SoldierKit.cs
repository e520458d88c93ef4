namespace Duskfable.Content;

/// <summary>What the soldiers' prefabs share: their build, their movements, and the noise of bones.</summary>
internal static class SoldierKit
{
    public const float Width = 0.9f, Height = 2.1f;

    /// <summary>With a relay of his own.</summary>
    public static Entity Build<T, TRelay>(
        T soldier, string figure, AnimatorController moves, Action<T>? arm = null, float width = Width, float height = Height)
        where T : EnemyGround where TRelay : SoldierAnimation<T>, new() =>
        EnemyKit.Ground(soldier, figure, moves, width, height, arm, new TRelay { mainScript = soldier });

    /// <summary>One of the guards who share a relay.</summary>
    public static Entity Guard<T>(T soldier, string figure, AnimatorController moves, Action<T>? arm = null) where T : Soldier
    {
        var relay = new GuardAnimation();
        var guard = EnemyKit.Ground(soldier, figure, moves, Width, Height, arm, relay);
        relay.mainScript = guard;
        return guard;
    }

    /// <summary>The usual ones, with what is called at the blow.</summary>
    public static AnimatorController Moves(string name, string strike = "Chem") =>
        new AnimatorController(name, Content.Moves.Fighter).Once("BatRa", "reel").Once("Attack", "attack", strike: strike);

    /// <summary>Skeletons rattle.</summary>
    public static void Rattles(Skeleton skeleton)
    {
        skeleton.audioS = skeleton.Voice();
        (skeleton.readyClips, skeleton.hurtClips) = (AudioClip.Takes("bone-ready"), AudioClip.Takes("bone-hurt"));
    }
}
