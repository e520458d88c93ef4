namespace Duskfable.Game;

/// <summary>
/// The older bosses. They stand in their arena as if they were part of it until somebody wakes them. They count blows instead of weighing
/// them (Blows), have several styles of attack, and lie where they fall; with that the stage ends by itself.
/// </summary>
public abstract partial class LegacyBoss : ArenaBoss
{
    public bool BossActive;
    /// <summary>He knows where the hero is. Otherwise he must see him, and loses whoever hides or clings to a wall.</summary>
    public bool sensesHero;

    protected LegacyBoss() => leavesBag = false;

    protected override bool LiesThere => true;
    protected override bool SensesHero => sensesHero;
    protected override string BlowCause => "Xien";

    /// <summary>They know no such strike as that which the others gather power for.</summary>
    protected override bool Gathers => false;

    protected override float WardFade => 1;

    // ---- waiting ----

    protected override void Enabled()
    {
        base.Enabled();
        _bows = false;
        Entity.Tag = BossActive ? GameTags.Enemy : GameTags.Metal;
    }

    /// <summary>He is already here.</summary>
    protected override void Appear() { }

    /// <summary>A paper figure that doesn't even breathe.</summary>
    protected override void Frame()
    {
        if (!BossActive)
            return;
        base.Frame();
        anim.Set("Attacking", attacking);
    }

    public void ActiveBossNow()
    {
        if (BossActive)
            return;
        BossActive = true;
        Entity.Tag = GameTags.Enemy;
        SetLookTargetBoss();
        base.Appear();
    }

    // ---- attacks ----

    /// <summary>His blow ("chém") reaches a little farther than he must see the hero for it; where that is anywhere, as far as his blade.</summary>
    public override void Chem()
    {
        Stage.EnemyChemK();
        StrikeAhead((Present is { reach: < float.PositiveInfinity and var reach } ? reach : attackDistance) + 1, knocksDown: false);
    }

    /// <summary>His shield ("khiên"), at once.</summary>
    public void LenKhienLuonVaNgay() => RaiseWard();

    /// <summary>What his attacks may leave switched on.</summary>
    protected virtual void ForgetSkills() { }

    protected override void DropAttack()
    {
        base.DropAttack();
        ForgetSkills();
    }

    // ---- his end ----

    public override void iDied()
    {
        if (isAlreadyDie)
            return;
        base.iDied();
        CancelCalls(nameof(DespawnDelay));
        // Nothing but a blast finds him there.
        (Entity.Tag, Entity.Layer) = (GameTags.Thit, GameLayers.Debris);
        myRigid!.GravityFactor = 1;
        enemyCollider.Running = true;
    }

    public override void DieDifferent()
    {
        base.DieDifferent();
        ThoiBV();
        // The victory is kept before anything else: who has seen enough may leave before the board.
        Stage.EndEventBoss();
        Fall();
    }

    /// <summary>What his fall leads to.</summary>
    protected virtual void Fall()
    {
        // The stage is over before the hero's arm has come down.
        Hero.CancelCalls(nameof(Hero.GetControl));
        Stage.FinishBoss();
    }
}
