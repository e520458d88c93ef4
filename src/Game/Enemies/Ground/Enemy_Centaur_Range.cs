namespace Duskfable.Game;

/// <summary>The centaur archer: three arrows at where it saw somebody, and its hooves for whoever comes close.</summary>
public class Enemy_Centaur_Range : EnemyHorse
{
    private const float KickSeconds = 1.9f;
    private const float Fan = 5;

    public Entity muiTen;
    /// <summary>The place of its prey when it drew the bow.</summary>
    internal Vector3 originTargetPos;

    public override void ChargeToAttack()
    {
        if (!SeesTarget(attackDistance - 0.5f))
            return;
        if (DistanceToTarget < daNguaDistance)
        {
            isDaNguaAttack = true;
            Run(Attack("Kick", KickSeconds, () => isDaNguaAttack = false));
            return;
        }
        originTargetPos = hit.Transform!.Position;
        Run(Attack("Attack", attackingTime));
    }

    protected override void DropAttack()
    {
        base.DropAttack();
        isDaNguaAttack = false;
    }

    // ---- moments of its movements ----

    public void Chem()
    {
        // Ice may have held the moment back beyond the attack: then it aims at nothing.
        if (!attacking || EnemyDead || matting)
            return;
        if (isDaNguaAttack)
            StrikeAhead(startPoint, daNguaDistance + 1);
        else
            Volley();
    }

    /// <summary>Never upwards: whoever is above it is safe.</summary>
    private void Volley()
    {
        var angle = Math.Min(0, Slant(attackPoint.Position, originTargetPos));
        for (var i = -1; i <= 1; i++)
            Shoot<SpamDanMuiTen>(muiTen, attackPoint, angle + i * Fan);
        EffectController.Instance.BanTen();
    }
}
