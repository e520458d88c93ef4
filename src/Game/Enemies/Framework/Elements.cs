namespace Duskfable.Game;

/// <summary>
/// What fire, lightning, ice, poison and darkness do to an enemy. Times are seconds, and what counts down is what is left of them.
/// </summary>
public sealed class Elements(EnemyBase enemy)
{
    /// <summary>Seconds from a touch of darkness to its blast.</summary>
    private const float DarkSeconds = 1;
    /// <summary>An enemy that has thawed needs so long to come to itself.</summary>
    private const float ThawSeconds = 0.28f;

    public bool IsBurning { get; set; }
    public float Burn { get; private set; }
    public float NextBurn { get; private set; }

    /// <summary>Poison lasts until death.</summary>
    public bool IsPoisoned { get; set; }
    public float NextPoison { get; private set; }

    /// <summary>Until its mark bursts.</summary>
    public float Dark { get; private set; }

    public bool IsFrozen { get; set; }
    public float Ice { get; set; }
    public float Thaw { get; private set; }
    /// <summary>Until ice can hold it again.</summary>
    public float IceRest { get; private set; }

    /// <summary>Seconds in which lightning, or the darkness around others, cannot strike the enemy again.</summary>
    public float BoltRest { get; private set; }
    public float DarkRest { get; set; }

    private static AbilityManager Cards => AbilityManager.Instance;
    private static CharacterStatsInGame Stats => CharacterStatsInGame.Instance;
    private static CharacterStats Profile => CharacterStats.Instance;
    private static PrefabManager Effects => PrefabManager.Instance;
    private static float BurnTick => Cards.isUpgradeFire ? 0.175f : 0.25f;

    /// <summary>Nothing of the last life is left.</summary>
    public void Clear()
    {
        Burn = NextPoison = Dark = Ice = Thaw = IceRest = BoltRest = DarkRest = 0;
        IsBurning = IsPoisoned = IsFrozen = false;
    }

    // ---- each frame ----

    /// <summary>The mark bursts even if its bearer has died meanwhile.</summary>
    public void CountDark(float delta)
    {
        if (Dark <= 0)
            return;
        Dark -= delta;
        if (Dark <= 0)
            PlayerShoot.Instance.CalculateDarkAoe(enemy.Transform);
    }

    /// <summary>Ice can come again some time after it has gone.</summary>
    public void Frame(float delta)
    {
        if (!IsFrozen)
            CountIceRest(delta);
        if (Burn > 0)
            BurnOn(delta);
        if (BoltRest > 0)
            BoltRest -= delta;
        if (IsPoisoned)
            PoisonOn(delta);
        if (IsFrozen && Ice > 0)
            Ice -= delta;
        if (DarkRest > 0)
            DarkRest -= delta;
    }

    public void CountIceRest(float delta)
    {
        if (IceRest > 0)
            IceRest -= delta;
    }

    private void BurnOn(float delta)
    {
        Burn -= delta;
        NextBurn -= delta;
        if (NextBurn <= 0)
        {
            enemy.TakeDamageEffect(Stats.GetFireDamage(), HudStyle.Lua);
            NextBurn = BurnTick;
        }
        if (Burn <= 0)
            IsBurning = false;
    }

    private void PoisonOn(float delta)
    {
        NextPoison -= delta;
        if (NextPoison > 0)
            return;
        enemy.TakeDamageEffect(Stats.GetPoisonDamage(), HudStyle.Doc);
        NextPoison = Cards.isUpgradePoison ? 0.65f : 1;
    }

    /// <summary>False while ice holds it.</summary>
    public bool IsFree(float delta)
    {
        if (Ice > 0)
            return false;
        if (IsFrozen)
        {
            IsFrozen = false;
            Thaw = ThawSeconds;
            enemy.LeaveIce();
        }
        if (Thaw > 0)
            Thaw -= delta;
        return true;
    }

    // ---- what reaches it ----

    /// <summary>One fire at a time: another neither feeds nor prolongs it.</summary>
    public void TakeFire()
    {
        if (Burn > 0 || !enemy.TakesElements)
            return;
        IsBurning = true;
        Burn = Cards.isUpgradeFire ? 2.2f : 2.1f;
        NextBurn = BurnTick;
        if (Holder is { } holder)
            Effects.SpawnFireEffectParticle(holder);
    }

    public void TakePoison()
    {
        if (IsPoisoned || !enemy.TakesElements)
            return;
        IsPoisoned = true;
        if (Holder is { } holder)
            Effects.SpawnPoisonEffectParticle(holder);
    }

    /// <summary>A mark that bursts a second later.</summary>
    public void TakeDark()
    {
        if (Dark > 0 || !enemy.TakesElements)
            return;
        Dark = DarkSeconds;
        if (Holder is { } holder)
            Effects.SpawnDarkBeforeEffectParticle(holder);
    }

    public void TakeBolt()
    {
        if (BoltRest > 0 || enemy.Ignores || !enemy.TakesElements)
            return;
        if (enemy.CanBeHeadShot && Profile.headShotRateThunder > 0 && Profile.headShotRateThunder > Rng.Int(0, 100))
        {
            enemy.HitDashHeadShotArtifact();
            return;
        }
        AudioManager.Instance?.PlayElementalVFX(Elemental_VFX.Lightning);
        enemy.TakeDamageEffect(Stats.GetBoltDamage(), HudStyle.Set);
        if (Holder is { } holder && Effects.boltImpact.Alive() is { } impact)
            PrefabManager.SpawnOn(holder, impact);
        BoltRest = Cards.isUpgradeLighting ? 0.28f : 0.5f;
    }

    public void TakeIce(bool evenIfRested)
    {
        if (enemy.isNoFreezeExtra || !enemy.TakesElements)
            return;
        enemy.TakeDamageEffect(Stats.GetIceDamage(), HudStyle.Bang);
        var isImmune = IceRest > 0 && !evenIfRested || IsFrozen || enemy.isSuperBoss || enemy.isBuilding;
        if (!isImmune)
            enemy.EnemyFreeze();
    }

    public void Freeze()
    {
        IceRest = Cards.isUpgradeIce ? 6 : 6.5f;
        TurnToIce();
    }

    /// <summary>The freezing bullets of an item: one enemy for each cool-down.</summary>
    public void FreezeByItem()
    {
        if (IsFrozen || IceRest > 0 || Stats.freezeBullet10sTimer > 0)
            return;
        TurnToIce();
        Stats.freezeBullet10sTimer = Profile.coolDownFreezeBulletItem;
    }

    private void TurnToIce()
    {
        IsFrozen = true;
        Ice = AbilityManagerUI.Instance.freezeTime + (ArtifactManagerStats.Instance.isIncreaseFreezeTime ? 1 : 0);
        enemy.EnterIce();
        if (Holder is { } holder)
            Effects.SpawnIceExplosion(holder);
    }

    /// <summary>Where effects hang on its figure.</summary>
    private Transform? Holder => enemy.particleHolderXuong.Alive();
}
