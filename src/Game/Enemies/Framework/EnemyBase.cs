namespace Duskfable.Game;

/// <summary>
/// What all enemies share: health scaled by the stage, the hero's hits (Hits), elements (Elements), death and rewards (Death), a boss's
/// charge (Charge) and the crown of an elite (Crown). Enemies are pooled: whatever belongs to one life is reset when it begins or ends.
/// </summary>
public abstract partial class EnemyBase : Component
{
    /// <summary>Raised at the very end of a death.</summary>
    public EventList onDeath = new();

    // ---- the figure ----

    public Animator animator;
    public AnimatorController? dieController;
    internal AnimatorController? originalController;
    public Puppet renderer;
    public Material? material { get; internal set; }
    /// <summary>Effects of elements hang on the first, lasting ones on the second.</summary>
    public Transform particleHolderXuong, particleHolderThuong;
    public Transform neck, crownPoint;
    /// <summary>What falls when the neck is cut: its head as a thing of its own, the picture below it.</summary>
    public Entity? head;

    // ---- strength, before and after the stage's curves ----

    [OnMap] public float healthBase = 1, damageBase = 1;
    internal const float evasionBase = 1;
    public int maxHealth = 3000, currentHealth;
    internal int enemyDamage;
    /// <summary>So many percent of each of the hero's hits its armour keeps off.</summary>
    [OnMap] public float damageReducededArmor;
    /// <summary>Percent.</summary>
    internal float enemyEvasion;
    [OnMap] public float attackDistance;
    /// <summary>Seconds from its death until its body is gone, or bursts.</summary>
    public float dieTime = 1.5f;

    // ---- kinds ----

    public bool isBoss, isSuperBoss, isBuilding, isHumanoid;
    /// <summary>Ice neither hurts nor holds it.</summary>
    public bool isNoFreezeExtra;
    /// <summary>A blade throws it back and ends what it was about to do, unless it is heavy.</summary>
    public bool feelsBlades;
    /// <summary>Blows neither push it nor end what it was about to do.</summary>
    [OnMap] public bool isHeavy;
    [OnMap] public bool isNotEXP;
    internal bool isNotEXPTemp;
    public bool isAreaMonster { get; internal set; }
    internal int enemyEXPMultiply = 1;

    // ---- modes ----

    internal bool isDungeonMode, isGoldDungeonMode, isHardMode;
    /// <summary>How many blows he takes in hard mode.</summary>
    public int hardMofeLife = 2;

    // ---- this life ----

    public bool isEnemyWaitUpdate, isNoHeadShot;
    internal bool isInit;
    public bool isAlreadyDie { get; internal set; }
    /// <summary>The killing blow was a slash, or a dash.</summary>
    public bool isChetChem;
    public bool isDashChetCheck { get; internal set; }
    internal Vector3 hitPosition;
    /// <summary>The time when something last struck it; fire and poison do not strike.</summary>
    public float struckTime { get; internal set; }
    /// <summary>It stands still for a moment after it has appeared.</summary>
    public float spawnIdleTime = 0.5f;
    internal float spawnIdleTimer;

    // ---- the bar over its head ----

    internal HealthBar? hbar;
    internal RectTransform? rectHud;
    internal Entity? tempHealthBar;
    public float yOffSetHudHP = 1.2f;

    internal const int enemyMask = GameLayers.Enemies, platformLayer = GameLayers.Ground;

    /// <summary>Tells a watcher who rides on it which way it looks.</summary>
    public virtual bool LooksRight => true;
    /// <summary>Seconds until its blow falls, from when that is certain; infinite before.</summary>
    public virtual float StrikesIn => animator.StrikesIn;
    public bool CanBeHeadShot => !isBoss && !isSuperBoss && !isNoHeadShot;

    protected static MainEventsLog Stage => MainEventsLog.Instance;

    // ---- life ----

    protected override void Created()
    {
        isHardMode = HardMode.IsOn;
        Scale();
        enemyEXPMultiply = 1;
    }

    protected override void Enabled()
    {
        Init();
        CallLater(nameof(GetHudInfo), 0.01f);
        spawnIdleTimer = spawnIdleTime;
        SetAnimatorSpeed(0);
        isChetChem = isDashChetCheck = isAlreadyDie = isTuSkillChung = false;
        struckTime = float.NegativeInfinity;
        _reels = 0;
        _grittedUntil = 0;
        // The last life's bar may be another's by now.
        hbar = null;
        if (neck != null)
            neck.Scale = Vector3.One;
    }

    protected override void Started()
    {
        if (GoldDungeonManager.Instance is { } dungeon)
        {
            isGoldDungeonMode = true;
            if (renderer != null)
                renderer.Material = dungeon.goldMateria;
            Stage.eventEndGames.Add(DieAtTheEnd);
        }
        material = renderer.Alive()?.Material;
        originalController = animator.Alive()?.Controller;
        startThreadHold = 1 - phanTramTuSkill;
        isDungeonMode = Stage.Hero.IsRunInfinite;
        isInit = true;
    }

    protected override void Disabled()
    {
        if (animator != null && originalController is not null)
            animator.Controller = originalController;
        Entity.Tag = GameTags.Enemy;
        isAreaMonster = isNotEXPTemp = isNoHeadShot = isCrown = false;
        enemyEXPMultiply = 1;
        HideCrown(false);
        HideObserver();
        HideEmptyBar();
        RestoreMaterial();
        DespawnChildren(particleHolderXuong);
        DespawnChildren(neck); // blood that still sprays
        CancelCalls(nameof(DespawnCrownVfx));
        crownVfx = null;
    }

    protected override void Destroyed()
    {
        if (isGoldDungeonMode)
            Stage?.eventEndGames.Remove(DieAtTheEnd);
    }

    /// <summary>Dies with the end of the dungeon, but not while it waits in the pool.</summary>
    private void DieAtTheEnd()
    {
        if (Entity.ActiveInScene)
            Die();
    }

    // ---- strength ----

    /// <summary>A new life: strength by the stage, and nothing left of the last one's elements.</summary>
    public void Init()
    {
        Scale();
        enemyEvasion = isHardMode ? 0 : Stage.mapEvasion;
        _elements.Clear();
    }

    private void Scale()
    {
        if (GoldDungeonManager.Instance is { } dungeon)
        {
            healthBase = dungeon.GetHeathBase();
            damageBase = dungeon.GetAttackBase();
        }
        maxHealth = isHardMode ? hardMofeLife : CurveManager.Instance != null ? GetEnemyHpCurve() : maxHealth;
        currentHealth = maxHealth;
        GetEnemyDamageCurve();
    }

    public int GetEnemyHpCurve() => Stage.GetHpCalculate(healthBase);
    public float GetEnemyEvasionCurve() => Stage.GetEvasionCalculate(evasionBase);

    public int GetEnemyDamageCurve() => enemyDamage = isCrown && CrownMonsterManager.Instance is { } crowns
        ? crowns.crownDamage : CurveManager.Instance != null ? Stage.GetDamageCalculate(damageBase) : enemyDamage;

    /// <summary>Changes its health to a share, and at least to one: nobody is born dead.</summary>
    public void SetExtraNewHP(float hpPercentage) => maxHealth = currentHealth = Math.Max(1, (int)MathF.Floor(maxHealth * hpPercentage));

    /// <summary>So many of the hero's own blows fell it, however strong he is by now. Hard mode counts most enemies' blows anyway.</summary>
    protected void MatchHero(float blows, bool inHardMode = false)
    {
        if ((inHardMode || !isHardMode) && Stats != null)
            maxHealth = currentHealth = (int)(blows * Stats.playerDMG);
    }

    // ---- the bar ----

    public void GetHudInfo()
    {
        if (tempHealthBar is not { ActiveInScene: true } kept || kept.Parent != Entity)
        {
            var bars = PlayerManager.Instance;
            tempHealthBar = kept = Pool.Spawn(isSuperBoss ? bars.bossHudPrefab : bars.enemyHudPrefab, Transform.Position, Quaternion.Identity);
            kept.Transform.Attach(Transform);
        }
        hbar = kept.Need<HealthBar>();
        hbar.yOffset = yOffSetHudHP;
        hbar.healthLink.targetScript = this;
        hbar.healthLink.fieldName = nameof(currentHealth);
        CallLater(nameof(GetHudInfo2), 0.01f);
    }

    public void GetHudInfo2()
    {
        if (hbar.Alive() is not { } bar)
            return;
        rectHud = bar.HealthRect;
        bar.ResetBar(currentHealth, maxHealth);
    }

    /// <summary>Whoever bursts leaves nothing that a bar could hang over. After a corpse's time it may be another's already.</summary>
    private void HideEmptyBar()
    {
        if (hbar.Alive() is { diedTrigger: true, EnemyDie: false } bar && ReferenceEquals(bar.healthLink.targetScript, this))
            bar.StopHP();
    }

    protected internal void ShowNumber(HudStyle style, int number)
    {
        if (rectHud.Alive() is { } place)
            HudManager.Instance?.ShowHud(place, style, number);
    }

    // ---- each frame ----

    protected override void Frame()
    {
        var delta = Time.Delta;
        if (spawnIdleTimer >= 0)
        {
            spawnIdleTimer -= delta;
            if (spawnIdleTimer < 0 && !isFreeze && freezeTimer <= 0)
                SetAnimatorSpeed(1);
        }
        _elements.CountDark(delta);
        if (currentHealth <= 0)
            return;
        if (isGoldDungeonMode && GoldDungeonManager.Instance is { currentTimer: <= 0 })
        {
            isGoldDungeonMode = false;
            Die();
            return;
        }
        _elements.Frame(delta);
        CountStacks(delta);
        if (_elements.IsFree(delta) && isCrown && spawnIdleTimer < 0)
            PaceCrownedBlow();
    }

    /// <summary>It has lost him, and comes nearer to where he is. Some have a place that they never leave.</summary>
    internal virtual void ComeTo(Vector2 place) { }

    // ---- helpers ----

    /// <summary>Does something in so many seconds.</summary>
    public IEnumerator<Wait> CourotineDelay(float t, Action? callback)
    {
        yield return Wait.Seconds(t);
        callback?.Invoke();
    }

    protected void SetAnimatorSpeed(float speed)
    {
        if (animator != null)
            animator.Speed = speed;
    }

    private void RestoreMaterial()
    {
        if (isInit && renderer != null)
            renderer.Material = material;
    }

    protected static void DespawnChildren(Transform holder)
    {
        if (holder == null)
            return;
        for (var i = holder.Entity.ChildCount - 1; i >= 0; i--)
            if (holder.Entity.Child(i) is { Active: true } child)
                Pool.Despawn(child);
    }

    /// <summary>Both sides of the hero's numbers.</summary>
    protected static CharacterStatsInGame Stats => CharacterStatsInGame.Instance;
    protected static CharacterStats Profile => CharacterStats.Instance;
    protected static AbilityManager Cards => AbilityManager.Instance;
    protected static NinjaMovementScript Hero => NinjaMovementScript.Instance;
}
