namespace Duskfable.Game;

/// <summary>
/// A flying skull: it hovers at home, flies at whoever comes near, and home again when it has lost him. Its touch hurts. Towers and bosses
/// call skulls without end, so that one blow is enough for it, and nobody lives on what it leaves.
/// </summary>
public class EnemySkull : EnemyFlying
{
    private const float Reach = 0.65f;
    private const float SecondsBetweenBites = 1;
    private const float HoverDistance = 0.3f;
    private const float Arrived = 0.1f;
    private const float Patience = 1;
    private const float LeastWhim = 0.75f;
    private const float MostWhim = 1.25f;
    private const float Blows = 1.5f;
    private const float LeastPause = 1;
    private const float LongestPause = 2;

    private static readonly List<Collider> Touched = [];

    internal SkullState state;
    internal Vector3 spawnPosition;
    internal float attackerTime, attackerCloneTime;
    /// <summary>The fire boss has called it: it is as strong as others.</summary>
    public bool isSummonByBoss;
    internal Enemy_GoiDauLau? towerDaulau;
    internal Enemy_BossLua? Enemy_BossLua;
    /// <summary>Its cries.</summary>
    public AudioClip[] tiengKeuDauLau = [];
    internal float keuTime;

    protected override float Vision => attackDistance;

    // ---- life ----

    protected override void Created()
    {
        base.Created();
        flySpeed *= Rng.Float(LeastWhim, MostWhim);
    }

    protected override void Enabled()
    {
        base.Enabled();
        spawnPosition = Transform.Position;
        state = SkullState.Searching;
        attackerTime = attackerCloneTime = 0;
        BecomeFragile();
    }

    protected override void Started()
    {
        base.Started();
        BecomeFragile();
    }

    private void BecomeFragile()
    {
        if (!isSummonByBoss)
            MatchHero(Blows);
    }

    // ---- flight ----

    protected override void Fly()
    {
        FlipUpdate(state switch
        {
            SkullState.Chasing when target.Alive() is { } prey => prey.Position.X,
            SkullState.Home => spawnPosition.X,
            _ => 1,
        });
        switch (state)
        {
            case SkullState.Searching: Search(); break;
            case SkullState.Home: FlyBackToSpawn(); break;
            case SkullState.Chasing: FlyToPlayer(); break;
        }
        attackerTime -= Time.Delta;
        attackerCloneTime -= Time.Delta;
    }

    private void Search()
    {
        if (!FindEnemy())
            return;
        state = SkullState.Chasing;
        animator.Set("Idle", false);
    }

    private void FlyToPlayer()
    {
        if (target.Alive() is not { } prey || !CanFollow(prey))
        {
            target = null;
            state = SkullState.Home;
        }
        else if (DistanceTo(prey) >= HoverDistance)
            FlyTo(prey.Position, flySpeed);
    }

    private bool CanFollow(Transform prey)
    {
        var isThere = prey.Tag == GameTags.Soul ? IsHeroVisible : prey.Entity.ActiveInScene;
        return isThere && DistanceTo(prey) <= attackDistance + Patience;
    }

    private void FlyBackToSpawn()
    {
        FlyTo(spawnPosition, flySpeed);
        if (Vector2.Distance(Transform.Position.Flat(), spawnPosition.Flat()) > Arrived)
            return;
        state = SkullState.Searching;
        animator.Set("Idle", true);
        Search();
    }

    public void BatAudioWalk()
    {
        if (Time.Now <= keuTime || tiengKeuDauLau.Length == 0)
            return;
        keuTime = Time.Now + Rng.Float(LeastPause, LongestPause);
        audioSource.Alive()?.PlayOnce(Picker.Any(tiengKeuDauLau));
    }

    // ---- its touch; ice doesn't take that away ----

    protected override void PhysicsStep()
    {
        if (currentHealth <= 0 || spawnIdleTimer >= 0 || attackerTime > 0 && attackerCloneTime > 0)
            return;
        Physics.CircleAll(Transform.Position.Flat(), Reach, Touched, playerLayer);
        foreach (var collider in Touched)
            if (collider.Tag == GameTags.Soul)
                Bite(collider, ref attackerTime);
            else
                Bite(collider, ref attackerCloneTime);
    }

    private void Bite(Collider collider, ref float pause)
    {
        if (pause <= 0 && Harm.Touch(collider, enemyDamage, Transform.Position.Flat(), this))
            pause = SecondsBetweenBites;
    }

    // ---- hits and death ----

    /// <summary>Elements reach it before its bar is there.</summary>
    public override void TakeDamageEffect(int damage, HudStyle style)
    {
        if (hbar == null && currentHealth > 0)
            currentHealth -= Math.Max(1, damage);
        else
            base.TakeDamageEffect(damage, style);
    }

    protected override void DropHealth(Vector3 place) { }

    public override void DieDifferent()
    {
        base.DieDifferent();
        if (isSummonByBoss && Enemy_BossLua.Alive() is { } boss)
            boss.currentSummon--;
        else if (towerDaulau.Alive() is { } tower)
            tower.totalDauLau = Math.Max(0, tower.totalDauLau - 1);
        towerDaulau = null;
        Enemy_BossLua = null;
    }
}
