namespace Duskfable.Game;

/// <summary>His death: no arena hears of it, and nobody learns from it. He bleeds; <see cref="Skeleton"/>s fall to pieces.</summary>
public abstract partial class Soldier
{
    private const float CorpseSeconds = 5;

    /// <summary>A bag of money may lie where he falls.</summary>
    protected bool leavesBag = true;

    public override bool TellsArena => false;

    /// <summary>Dead at once, whatever is left of his health.</summary>
    protected void Fall()
    {
        if (EnemyDead)
            return;
        EnemyDead = true;
        iDied();
    }

    public override void iDied()
    {
        if (isAlreadyDie)
            return;
        EndLife();
        if (ChetNo)
        {
            BurstApart();
            DespawnDelay();
            return;
        }
        LeaveBody(leavesBag);
        FallDown();
        Entity.Tag = GameTags.Thit;
        if (noBom)
            Run(Explor());
        CallLater(nameof(DespawnDelay), CorpseSeconds);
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
        ChetNo = true;
        Effects.ToeMau(Place.X, Place.Y);
        Fall();
    }
}
