namespace Duskfable.Game;

/// <summary>His death: no arena hears of it, and nobody learns from it. He bleeds; <see cref="Skeleton"/>s fall to pieces.</summary>
public abstract partial class Soldier
{
    private const float CorpseSeconds = 5;
    private const float CorpseSecondsInArenas = 3;

    /// <summary>Of the blast, when he carries powder.</summary>
    public float ExplorRadius = 3;

    private bool _joinsArenas;

    public override bool TellsArena => _joinsArenas;
    protected override float BlastRadius => ExplorRadius;

    protected Soldier() => corpseSeconds = CorpseSeconds;

    /// <summary>He fights in waves like the younger kinds: his health alone counts, and his death is worth what theirs is.</summary>
    protected void JoinsArenas()
    {
        _joinsArenas = true;
        corpseSeconds = CorpseSecondsInArenas;
        countsShots = false;
        isTough = true;
    }

    /// <summary>Dead at once, whatever is left of his health.</summary>
    protected void Fall()
    {
        if (EnemyDead)
            return;
        EnemyDead = true;
        struckTime = Time.Now;
        iDied();
    }

    public override void iDied()
    {
        if (isAlreadyDie)
            return;
        Show(KhienColl.Alive()?.Entity, false);
        if (TellsArena)
        {
            base.iDied();
            return;
        }
        EndLife();
        if (ChetNo)
        {
            BurstApart();
            DespawnDelay();
            return;
        }
        LeaveBody(leavesBag);
        FallDown();
        LieOnGround();
        if (noBom)
            Run(Explor());
        BuryLater();
    }

    protected virtual void BuryLater() => CallLater(nameof(DespawnDelay), corpseSeconds);

    /// <summary>Nothing but a blast finds the corpse.</summary>
    private void LieOnGround()
    {
        (Entity.Tag, Entity.Layer) = (GameTags.Thit, GameLayers.Debris);
        myRigid!.GravityFactor = 1;
        enemyCollider.Running = true;
    }

    /// <summary>Gone without a corpse.</summary>
    protected void Vanish()
    {
        EndLife();
        Hero.NinjaKilledEnemy(Transform.Position);
        DespawnDelay();
    }

    /// <summary>What every death ends, whoever dies.</summary>
    protected void EndLife()
    {
        isAlreadyDie = true;
        StopAll();
        CrownMonsterKilled();
        isPoison = isBurn = canSeePlayer = attacking = false;
        BreakIce();
        currentHealth = 0;
        hbar.Alive()?.UpdateBar(0);
        DespawnChildren(particleHolderThuong);
        dashTimer = 0;
    }

    /// <summary>A dash goes through him.</summary>
    protected virtual void ShowCut()
    {
        Effects.ToeMau(Place.X, Place.Y);
        MatDau();
    }

    protected virtual void BlowUp(Vector3 centre)
    {
        ChetNo = canBurst;
        Effects.ToeMau(Place.X, Place.Y);
        Fall();
    }
}
