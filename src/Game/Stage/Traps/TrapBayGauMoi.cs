namespace Duskfable.Game;

/// <summary>A bear trap ("bẫy gấu") that bites into the hero's leg: he limps until it lets go.</summary>
public class TrapBayGauMoi : HoldingTrap
{
    internal Transform hurtPos;

    protected override void Started()
    {
        base.Started();
        hurtPos = Hero.HurtPos;
    }

    protected override void Snap(Collider other)
    {
        Close(other);
        if (Hero.BVed)
        {
            Transform.Rotation = Quaternion.Identity;
            BreakAndGo();
        }
        else if (IsDashedThrough)
        {
            BreakAndGo();
            FollowAcross();
        }
        else
        {
            held!.Entity.Send("TrapHurt");
            actived = true;
            HoldFor(Hero.hurtDelay);
        }
    }

    protected override void Hold()
    {
        if (Hero.isDieing)
        {
            Transform.Attach(null);
            Break();
            return;
        }
        Transform.Position = new Vector3(hurtPos.Position.X, hurtPos.Position.Y, Transform.Position.Z);
        if (Hero.BVed)
            BreakAndGo();
    }
}
