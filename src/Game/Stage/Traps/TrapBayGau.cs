namespace Duskfable.Game;

/// <summary>The first bear trap: it holds the hero where he is.</summary>
public class TrapBayGau : HoldingTrap
{
    public float timeHold = 2;

    protected override void Snap(Collider other)
    {
        Close(other);
        if (Hero == null)
            BreakAndGo();
        else if (Hero.BVed || IsDashedThrough)
        {
            BreakAndGo();
            FollowAcross();
        }
        else
        {
            held!.Entity.Send("TrapHold", timeHold);
            actived = true;
            Caught();
        }
    }

    protected virtual void Caught() => HoldFor(timeHold);

    protected override void Hold()
    {
        if (Hero.isDieing)
            Break();
        else
            FollowAcross();
    }
}
