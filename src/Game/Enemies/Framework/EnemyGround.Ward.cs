namespace Duskfable.Game;

/// <summary>A shield that some raise themselves ("lên khiên"): it throws back whoever stands near, and holds for a while.</summary>
public partial class EnemyGround
{
    private const float WardReach = 8;

    /// <summary>A shield holds so long before it begins to fade.</summary>
    public float BvTime = 1;
    /// <summary>What shows it.</summary>
    public Entity? BVPaticle;

    /// <summary>Some stay covered for so long after their shield has done, or whoever protects them.</summary>
    protected virtual float WardFade => 0;

    protected void RaiseWard()
    {
        Cover(BvTime + WardFade);
        if (MyUtilities.DistanceVector2(Place, Hero.Transform.Position.Flat()) < WardReach * WardReach)
            Hero.NgaNguaManh(Transform.Position);
    }

    /// <summary>Nothing hurts it for so long.</summary>
    protected void Cover(float seconds)
    {
        BVed = true;
        Entity.Tag = GameTags.EnemyBV;
        if (BVPaticle != null)
            BVPaticle.Active = true;
        CancelCalls(nameof(ThoiBV));
        CallLater(nameof(ThoiBV), seconds);
    }

    /// <summary>It is over; whom somebody else protects, too, stays covered.</summary>
    public void ThoiBV()
    {
        if (BVPaticle != null)
            BVPaticle.Active = false;
        if (parTG != null)
            return;
        BVed = false;
        if (!EnemyDead)
            Entity.Tag = GameTags.Enemy;
    }
}
