namespace Duskfable.Game;

/// <summary>Its death: a body that lies for a moment, or one that bursts at once.</summary>
public partial class EnemyGround
{
    private const float FuseSeconds = 0.1f;

    private static readonly List<Collider> InBlast = [];

    /// <summary>The corpse explodes ("nổ bom").</summary>
    public bool noBom;
    /// <summary>It dies by exploding ("chết nổ"): nobody earns anything.</summary>
    internal bool ChetNo;
    /// <summary>Its body lies for so long.</summary>
    protected float corpseSeconds = 3;
    /// <summary>A bag of money may lie where it falls.</summary>
    protected bool leavesBag = true;
    /// <summary>A blast tears its corpse apart; bones lie there in pieces already, and some stay whole.</summary>
    protected bool canBurst = true;
    /// <summary>Its death counts as one by a dash, whatever has killed it: for the bag of money and the cry.</summary>
    public bool chetdash;

    /// <summary>Dies, once a life.</summary>
    public virtual void iDied()
    {
        if (isAlreadyDie)
            return;
        if (ChetNo)
        {
            BurstApart();
            TellArena();
            CrownMonsterKilled();
            DespawnDelay();
        }
        else
        {
            Die();
            LeaveBody(leavesBag);
            anim.Set("Die");
            if (noBom)
                Run(Explor());
            CallLater(nameof(DespawnDelay), corpseSeconds);
        }
        canSeePlayer = attacking = false;
    }

    /// <summary>Taken out at once; nobody has killed it.</summary>
    public virtual void IExecuteDied()
    {
        if (ChetNo)
            BurstApart();
        else
            LeaveBody(leavesBag);
        DespawnDelay();
    }

    protected virtual float BlastRadius => 3;

    /// <summary>The corpse explodes after a moment.</summary>
    public IEnumerator<Wait> Explor()
    {
        yield return Wait.Seconds(FuseSeconds);
        var place = Place;
        Physics.CircleAll(place, BlastRadius, InBlast);
        foreach (var collider in InBlast)
            collider.Entity.Send("Exp", place);
        EffectController.Instance.BoomNo(place.X, place.Y);
    }

    public void DespawnDelay() => Pool.Despawn(Entity);

    protected void BurstApart()
    {
        EffectController.Instance.ToeThit(Place.X, Place.Y);
        Hero.NinjaKilledEnemy(Transform.Position);
        KeuNoBom();
        enemyCollider.Running = false;
    }

    /// <summary>What lies there no longer bars the way.</summary>
    protected void LeaveBody(bool leavesBag)
    {
        Hero.NinjaKilledEnemy(Transform.Position);
        if (leavesBag)
            Stage.RoiTuiTien(Transform.Position, chetdash || isChetChem || isDashChetCheck);
        KeuGiayChet();
        anim.Reset("Attack");
        if (myRigid != null)
        {
            myRigid.GravityFactor = 0;
            myRigid.Velocity = Vector2.Zero;
        }
        // Some are gone already, and another figure sits in their place.
        if (Entity.ActiveInScene)
            Run(ComeDown(Transform.Position.Y - enemyCollider.Bounds.Min.Y));
        enemyCollider.Running = false;
    }

    /// <summary>Whoever dies in the air falls to the ground.</summary>
    private IEnumerator<Wait> ComeDown(float feet)
    {
        var ground = Physics.Ray(Place, Down, Ledge.Reach, PlatformLayer);
        var floor = (ground.Found ? ground.Point.Y : Place.Y - Ledge.Reach) + feet;
        for (var speed = 0f; Transform.Position.Y > floor; speed -= Physics.Gravity.Y * Time.Delta)
        {
            var place = Transform.Position;
            Transform.Position = place with { Y = Math.Max(floor, place.Y - speed * Time.Delta) };
            yield return Wait.Frame;
        }
    }
}
