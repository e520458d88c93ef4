namespace Duskfable.Game;

/// <summary>A crowned elite: stronger, deadly, and it may leave a gem. A watcher can crown it later.</summary>
public abstract partial class EnemyBase
{
    private const float AuraFadeSeconds = 0.5f;
    private const float BurstSeconds = 2;

    [OnMap] public EnemyCrownMode crownMode;
    public float testCrownRadius = 10;
    /// <summary>What bursts out of it when it dies hurts like anybody's blow, and not like a crowned one.</summary>
    public bool burstsUncrowned;
    public bool isCrown { get; internal set; }
    internal Entity? crownVisual, crownAura, crownVfx;
    internal CrownObserver? observerVisual;

    public void SetCrown(bool isCrown)
    {
        var crowns = CrownMonsterManager.Instance;
        if (!isCrown || crownMode == EnemyCrownMode.KhongBaoGio || crowns is null)
        {
            this.isCrown = false;
            HideCrown(false);
            return;
        }
        if (!this.isCrown)
        {
            if (crowns.crownHpMultiplier > 1)
                maxHealth = (int)MathF.Floor(crowns.crownHpMultiplier * maxHealth);
            PlayCrownVfx();
        }
        this.isCrown = true;
        currentHealth = maxHealth;
        if (HasOwnHpBar())
        {
            hbar!.SetMaxHealth(maxHealth);
            hbar.UpdateBar(currentHealth);
        }
        enemyDamage = crowns.crownDamage;
        crownVisual ??= crowns.SpawnCrownVisual(this);
        crownAura ??= SpawnCrownAura();
    }

    /// <summary>His blow is deadly, so one may see it come for longer.</summary>
    private void PaceCrownedBlow()
    {
        if (CrownMonsterManager.Instance is { crownPace: not 1 and var pace })
            SetAnimatorSpeed(float.IsFinite(animator.StrikesIn) ? pace : 1);
    }

    public void HideCrown(bool onDeath)
    {
        if (crownVisual.Alive() is { } crown)
            Pool.Despawn(crown);
        crownVisual = null;
        if (crownAura is null)
            return;
        CancelCalls(nameof(StopCrownAura));
        if (onDeath)
        {
            CallLater(nameof(StopCrownAura), AuraFadeSeconds);
            return;
        }
        DespawnOwn(crownAura);
        crownAura = null;
    }

    public void HideObserver()
    {
        if (observerVisual.Alive() is { Entity: { Active: true } watcher } && watcher.Parent == Entity)
            Pool.Despawn(watcher);
        observerVisual = null;
    }

    public void CrownMonsterKilled()
    {
        if (!isCrown)
            return;
        isCrown = false;
        HideCrown(true);
        CrownMonsterManager.TryDropGem(this, Transform.Position);
    }

    /// <summary>Before it bursts.</summary>
    protected void LayCrownDown()
    {
        if (!burstsUncrowned)
            return;
        isCrown = false;
        GetEnemyDamageCurve();
    }

    public bool HasOwnHpBar() => hbar.Alive() is { Entity.ActiveInScene: true, HealthRect: not null } bar && bar.Entity.Parent == Entity;

    public void PlayCrownVfx()
    {
        CancelCalls(nameof(DespawnCrownVfx));
        DespawnCrownVfx();
        crownVfx = OnBones(Stage.CrownVfx);
        if (crownVfx is null || crownVfx.GetDown<ParticlePool>(withInactive: true) is not null || crownVfx.Get<AutoPooling>() is not null)
            return; // it goes by itself
        var seconds = 0f;
        foreach (var particles in crownVfx.GetAllDown<ParticleSystem>(withInactive: true))
            seconds = Math.Max(seconds, particles.Duration + particles.LongestLife);
        CallLater(nameof(DespawnCrownVfx), seconds > 0 ? seconds : BurstSeconds);
    }

    public Entity? SpawnCrownAura() => OnBones(Stage.BVPar);

    public void DespawnCrownVfx()
    {
        DespawnOwn(crownVfx);
        crownVfx = null;
    }

    public void StopCrownAura() => crownAura.Alive()?.GetDown<ParticleSystem>()?.Stop();

    public void SetObserver(ObserverType type)
    {
        if (type == ObserverType.None || Stage.ObserverObj == null)
        {
            HideObserver();
            return;
        }
        if (observerVisual == null)
        {
            var watcher = Pool.Spawn(Stage.ObserverObj, Transform.Position);
            watcher.Transform.Attach(Transform, keepWorld: false);
            watcher.Transform.LocalPosition = Vector3.Zero;
            observerVisual = watcher.Get<CrownObserver>();
            if (observerVisual is null)
            {
                Log.Warn("[CrownMonster] MainEventsLog.ObserverObj thiếu component CrownObserver.", this);
                Pool.Despawn(watcher);
                return;
            }
        }
        observerVisual.Bind(this, type);
    }

    // ---- to try it out ----

    public void TestCrownAround()
    {
        if (CrownsToTest() is not { } crowns)
            return;
        var count = crowns.MakeCrownInRadius(Transform.Position.Flat(), testCrownRadius, 0, false, this);
        Log.Info($"[CrownMonster] {Entity.Name} biến {count} quái trong bán kính {testCrownRadius}", this);
    }

    public void TestCrownSelf()
    {
        if (CrownsToTest() is null)
            return;
        if (currentHealth <= 0 || isAlreadyDie)
        {
            Log.Warn($"[CrownMonster] {Entity.Name} đã chết, không biến được.", this);
            return;
        }
        SetCrown(true);
        var outcome = isCrown ? $" đã thành vương miện, máu {currentHealth}/{maxHealth}" : " không biến được (Crown Mode = KhongBaoGio).";
        Log.Info($"[CrownMonster] {Entity.Name}{outcome}", this);
    }

    private CrownMonsterManager? CrownsToTest()
    {
        var crowns = CrownMonsterManager.Instance;
        if (crowns is null)
            Log.Warn("[CrownMonster] Chỉ test được khi đang Play và scene có CrownMonsterManager.", this);
        return crowns;
    }

    /// <summary>A copy that hangs on the figure and plays.</summary>
    private Entity? OnBones(Entity template)
    {
        if (particleHolderXuong == null || template == null)
            return null;
        var effect = Pool.Spawn(template, particleHolderXuong.Position);
        effect.Transform.Attach(particleHolderXuong, keepWorld: false);
        effect.Transform.LocalPosition = Vector3.Zero;
        effect.Transform.LocalRotation = template.Transform.LocalRotation;
        effect.Transform.Scale = template.Transform.Scale;
        if (effect.GetDown<ParticleSystem>() is { } particles)
        {
            particles.Clear();
            particles.Play();
        }
        return effect;
    }

    private void DespawnOwn(Entity? effect)
    {
        if (effect.Alive() is { Active: true } shown && particleHolderXuong != null && shown.Parent == particleHolderXuong.Entity)
            Pool.Despawn(shown);
    }
}
