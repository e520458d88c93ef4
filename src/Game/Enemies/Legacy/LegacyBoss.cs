namespace Duskfable.Game;

/// <summary>
/// The older bosses. They stand in their arena as if they were part of it until somebody wakes them. They count blows instead of weighing
/// them (Blows), have several styles of attack, and lie where they fall; with that the stage ends by itself.
/// </summary>
public abstract partial class LegacyBoss : ArenaBoss
{
    public bool BossActive;

    protected LegacyBoss() => leavesBag = false;

    protected override bool LiesThere => true;

    // ---- waiting ----

    protected override void Enabled()
    {
        base.Enabled();
        _bows = false;
        Entity.Tag = GameTags.Metal;
    }

    /// <summary>He is already here.</summary>
    protected override void Appear() { }

    /// <summary>A paper figure that doesn't even breathe.</summary>
    protected override void Frame()
    {
        if (BossActive)
            base.Frame();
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

    protected void Cut(float reach)
    {
        Stage.EnemyChemK();
        StrikeAhead(reach, knocksDown: false);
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
