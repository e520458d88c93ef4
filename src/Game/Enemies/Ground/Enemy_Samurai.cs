namespace Duskfable.Game;

/// <summary>The samurai: first his boot, which throws the hero down, then his blade.</summary>
public class Enemy_Samurai : EnemyMember
{
    private const float EdgeMargin = 0.5f, KickReach = 0.7f, SecondsBetweenKicks = 1;

    private static readonly Predicate<Collider> IsHero = static collider => collider.Tag == GameTags.Player;

    /// <summary>Only the first is used.</summary>
    public Attack_Info[] AttackInfo = [];
    public int index;
    /// <summary>Steps that his kicks may carry him in all.</summary>
    public int kickFame = int.MaxValue;
    public float KickSpeed = 4;

    /// <summary>He kicks.</summary>
    public bool dashing;
    public float timeToKickPlayer;

    protected override void Started()
    {
        base.Started();
        index = 0;
        (attackDistance, attackingTime) = (AttackInfo[index].Attack_Distance, AttackInfo[index].Attack_Time);
    }

    /// <summary>Ice doesn't make it longer.</summary>
    public override IEnumerator<Wait> AttackCoolDown(float t)
    {
        yield return Wait.Seconds(t);
        attacking = dashing = false;
    }

    public override void AttackingUpdate()
    {
        if (!dashing)
            return;
        if (kickFame > 0)
        {
            kickFame--;
            var x = Transform.Position.X + dir.X * KickSpeed * Time.StepDelta;
            Transform.Position = new Vector3(Math.Clamp(x, boOutL.X + EdgeMargin, boOutR.X - EdgeMargin), Transform.Position.Y, 0);
        }
        if (Time.Now <= timeToKickPlayer + SecondsBetweenKicks || Physics.Circle(startPoint.Position.Flat(), KickReach, Targetlayer, IsHero) == null)
            return;
        timeToKickPlayer = Time.Now;
        PlayerScript.NgaNguaManh(Transform.Position);
    }

    protected override void DropAttack()
    {
        base.DropAttack();
        dashing = false;
    }

    // ---- moments of his movements ----

    /// <summary>He stands still for the blade.</summary>
    public void Chem()
    {
        dashing = false;
        Chem1Hit();
    }

    public void Kick() => dashing = true;
    public void LenKhienLuonVaNgay() { }
}
