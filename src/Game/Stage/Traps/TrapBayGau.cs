namespace Duskfable.Game;

/// <summary>The first bear trap: it holds the hero where he is.</summary>
public class TrapBayGau : HoldingTrap
{
    public float timeHold = 2;

    protected override void Snap(Collider other)
    {
        Close(other);
        if (PlayerScript == null)
            BreakAndGo();
        else if (PlayerScript.BVed || IsDashedThrough)
        {
            BreakAndGo();
            FollowAcross();
        }
        else
        {
            player!.Entity.Send("TrapHold", timeHold);
            actived = true;
            Caught();
        }
    }

    protected virtual void Caught() => HoldFor(timeHold);

    protected override void Hold()
    {
        if (PlayerScript.isDieing)
            Break();
        else
            FollowAcross();
    }
}
