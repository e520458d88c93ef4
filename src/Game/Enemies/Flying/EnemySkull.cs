namespace Duskfable.Game;

/// <summary>
/// A flying skull: it hovers at home, flies at whoever comes near, and home again when it has lost him. Its touch hurts. Towers and bosses
/// call skulls without end, so that two throws are enough for one, and nobody lives on what it leaves.
/// </summary>
public class EnemySkull : EnemyFlying
{
    private const float Reach = 0.65f;
    private const float SecondsBetweenBites = 1;
    private const float HoverDistance = 0.3f;
    private const float Arrived = 0.1f;
    private const float ShortOfSight = 0.5f;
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
            MatchHero(Blows, inHardMode: true);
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

    /// <summary>It begins no chase that it would give up at once.</summary>
    private void Search()
    {
        if (!FindEnemy() || !CanFollow(target!))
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

    /// <summary>It chases clones, too, only while the hero himself is near.</summary>
    private bool CanFollow(Transform prey)
    {
        var isThere = prey.Tag == GameTags.Soul ? IsHeroVisible : prey.Entity.ActiveInScene;
        var place = Transform.Position.Flat();
        return isThere && DistanceTo(prey) <= attackDistance + Patience
            && Physics.Ray(place, Hero.Transform.Position.Flat() - place, attackDistance - ShortOfSight, playerLayer, Harm.IsSomebody).Found;
    }

    /// <summary>On its way it looks round for somebody, and turns back.</summary>
    private void FlyBackToSpawn()
    {
        FlyTo(spawnPosition, flySpeed);
        if (Vector2.Distance(Transform.Position.Flat(), spawnPosition.Flat()) <= Arrived)
        {
            state = SkullState.Searching;
            animator.Set("Idle", true);
        }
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
        if (currentHealth <= 0 || attackerTime > 0 && attackerCloneTime > 0)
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

    // ---- hits and death, with less to earn than from others ----

    public override void Hit(int damage, Vector3 backHitPosition, bool isMainDMG, bool isChacChanCrit, bool isChetChemPri, bool isDashChet, bool isHit)
    {
        if (Ignores)
            return;
        hitPosition = backHitPosition;
        isChetChem = isChetChemPri;
        isDashChetCheck = isDashChet;
        var isBlow = isChetChemPri || isDashChet;
        ShowHit(Receive((int)(Rng.Float(1 - Profile.rateDamageRandom, 1) * damage), isMainDMG, isChacChanCrit, isBlow));
        if (isBlow)
            FeelBlade(isDashChet);
    }

    protected override bool IsHeadshot(bool isMain, int roll, int artifactRoll)
    {
        if (isBoss || isSuperBoss)
            return false;
        if (TakeSureHeadshot())
            return true;
        if (!IsHeadshotByRate(isMain, roll))
            return false;
        Log.Info($"Head Shot :{currentHealth}:/{maxHealth}", this);
        Log.Info($"HeadShot Ti Le:{roll}:/100", this);
        return true;
    }

    public override void SummonTowerHit() => EffectController.Instance.ToeLua(Transform.Position.X, Transform.Position.Y);

    /// <summary>Elements reach it before its bar is there, and nothing makes them stronger.</summary>
    public override void TakeDamageEffect(int damage, HudStyle style)
    {
        if (currentHealth <= 0)
            return;
        var dealt = Math.Max(1, damage);
        currentHealth -= dealt;
        if (hbar.Alive() is not { } bar)
            return;
        bar.UpdateBar(currentHealth);
        if (LookOf(style, isDarkCritical: false) is { } look)
            ShowNumber(look, dealt);
    }

    public override void Die()
    {
        if (isAlreadyDie)
            return;
        isAlreadyDie = true;
        TellArena();
        SpawnCloneOfKill(Transform.Position.Flat());
        isPoison = isBurn = false;
        Perish();
        MissionManager.Instance?.CountKill();
        GoldDungeonManager.Instance?.DecreaseEnemyWave();
        DieDifferent();
    }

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
