namespace Duskfable.Game;

/// <summary>The samurai: first his boot, which throws the hero down and carries him on, then his blade.</summary>
public class Enemy_Samurai : EnemyMember
{
    /// <summary>Only the first is used.</summary>
    public Attack_Info[] AttackInfo = [];
    internal int index;
    /// <summary>Steps that his kicks may carry him in all.</summary>
    public int kickFame = int.MaxValue;
    public float KickSpeed = 4;
    /// <summary>He stands still for the blade; others fly on until the attack is over.</summary>
    public bool landsToCut;

    /// <summary>He kicks.</summary>
    internal bool dashing;

    protected override float StopMargin => 0.5f;

    protected override void Created()
    {
        base.Created();
        index = 0;
        attackDistance = AttackInfo[index].Attack_Distance;
        attackingTime = AttackInfo[index].Attack_Time;
    }

    /// <summary>Ice doesn't make it longer, but a crown does.</summary>
    public override IEnumerator<Wait> AttackCoolDown(float t)
    {
        for (; t > 0; t -= Time.Delta * (isFreeze ? 1 : animator.Speed))
            yield return Wait.Frame;
        attacking = dashing = false;
    }

    public override void AttackingUpdate()
    {
        if (!dashing)
            return;
        if (kickFame > 0)
        {
            kickFame--;
            FlyOn(KickSpeed);
        }
        Boot(startPoint);
    }

    protected override void StopBlow()
    {
        base.StopBlow();
        dashing = false;
    }

    // ---- moments of his movements ----

    public void Chem()
    {
        dashing &= !landsToCut;
        Chem1Hit();
    }

    public void Kick() => dashing = true;
    public void LenKhienLuonVaNgay() { }
}
