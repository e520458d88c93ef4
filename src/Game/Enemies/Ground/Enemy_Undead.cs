namespace Duskfable.Game;

/// <summary>The sleeper: he has to get up first, and then has three ways to strike.</summary>
public class Enemy_Undead : EnemyMember
{
    private const float RiseSeconds = 1.3f;
    private const float ShieldAhead = 0.62f, ShieldAside = 0.1f;

    private static readonly string[] Blows = ["Attack", "Attack2", "Attack3"];

    internal Collider boxCollider2D;
    internal Body rbBody;
    public Transform attackPoint;
    /// <summary>Every second one has it.</summary>
    public Entity? shield;

    protected override void Started()
    {
        base.Started();
        boxCollider2D = Need<Collider>();
        rbBody = Need<Body>();
        Face(Left);
        GetUp();
    }

    protected override void Enabled()
    {
        base.Enabled();
        Show(shield, Rng.Int(0, 2) == 0);
        HoldShield(ShieldAhead);
        GetUp();
    }

    /// <summary>Rises from the ground, and neither walks nor strikes until he stands.</summary>
    private void GetUp()
    {
        stunning = true;
        stunningTime = Time.Now + spawnIdleTime + RiseSeconds;
    }

    public override void ChargeToAttack()
    {
        if (SeesTarget(attackDistance - 0.5f))
            StartAttack(Picker.Any(Blows), attackingTime);
    }

    /// <summary>He takes the shield aside to strike; whoever stood on it would be out of his own blade's reach, but not of this one.</summary>
    public override IEnumerator<Wait> AttackCoolDown(float t)
    {
        HoldShield(ShieldAside);
        for (var attack = base.AttackCoolDown(t); attack.MoveNext();)
            yield return attack.Current;
        HoldShield(ShieldAhead);
    }

    private void HoldShield(float ahead)
    {
        if (shield.Alive() is not { } cover)
            return;
        cover.Need<Collider>().Running = ahead == ShieldAhead;
        cover.Transform.LocalPosition = cover.Transform.LocalPosition with { X = ahead };
    }

    // ---- moments of his movements ----

    public void EnableZombie()
    {
        boxCollider2D.Running = true;
        boxCollider2D.Trigger = false;
        rbBody.GravityFactor = 1;
    }

    public void Chem() => StrikeAhead(attackPoint, attackDistance + 1);
}
