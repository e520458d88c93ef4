namespace Duskfable.Game;

/// <summary>The sleeper rises from the ground, and has three ways to strike.</summary>
public class Enemy_Undead : EnemyMember
{
    private const float ShieldAhead = 0.62f, ShieldBehind = -0.5f;
    /// <summary>Units a second.</summary>
    private const float ShieldSpeed = 6;

    private static readonly string[] Blows = ["Attack", "Attack2", "Attack3"];

    internal Collider boxCollider2D;
    internal Body rbBody;
    public Transform attackPoint;
    /// <summary>Once awake he neither walks nor strikes for so long: he has to get up. Nothing reaches him before he unrolls.</summary>
    public float riseSeconds;
    /// <summary>Every second one has it.</summary>
    public Entity? shield;

    protected override void Created()
    {
        base.Created();
        boxCollider2D = Need<Collider>();
        rbBody = Need<Body>();
    }

    protected override void Started()
    {
        base.Started();
        Face(Left);
        GetUp();
    }

    protected override void Enabled()
    {
        base.Enabled();
        Show(shield, Rng.Int(0, 2) == 0);
        GetUp();
        if (!stunning)
            return;
        boxCollider2D.Running = false;
        rbBody.GravityFactor = 0;
        Run(LieDown());
    }

    protected override void Frame()
    {
        base.Frame();
        HoldShield();
    }

    private void GetUp()
    {
        stunning = riseSeconds > 0;
        stunningTime = Time.Now + spawnIdleTime + riseSeconds;
    }

    /// <summary>Whoever was struck out of his rise is up all the same.</summary>
    protected override void Think()
    {
        if (!boxCollider2D.Running)
            EnableZombie();
        base.Think();
    }

    public override void ChargeToAttack()
    {
        if (SeesTarget(attackDistance - 0.5f))
            StartAttack(Picker.Any(Blows), attackingTime);
    }

    /// <summary>
    /// He holds the shield behind him while he strikes: whoever has leapt onto it would stand too high to hit him, and low enough to be hit.
    /// </summary>
    private void HoldShield()
    {
        if (shield.Alive() is not { ActiveInScene: true } cover)
            return;
        cover.Need<Collider>().Running = !attacking;
        var place = cover.Transform.LocalPosition;
        var way = (attacking ? ShieldBehind : ShieldAhead) - place.X;
        var step = ShieldSpeed * Time.Delta;
        cover.Transform.LocalPosition = place with { X = place.X + Math.Clamp(way, -step, step) };
    }

    // ---- moments of his movements ----

    public void EnableZombie()
    {
        boxCollider2D.Running = true;
        boxCollider2D.Trigger = false;
        rbBody.GravityFactor = 1;
    }

    public void Chem() => StrikeAhead(attackPoint, BladeReach);
}
