namespace Duskfable.Game;

/// <summary>Death, once a life, and what the hero and the stage get from it.</summary>
public abstract partial class EnemyBase
{
    private const float HeadGap = 0.5f;
    private const float HeadSpeed = 9;
    private const float HeadRise = 6;
    private const float HeadSpin = 700;
    private const float SwordReach = 10;
    private const float OrbForce = 1000;
    /// <summary>A death comes with the step after its blow.</summary>
    private const float FlingSeconds = 0.05f;
    private const int DeathPoses = 6;
    private const int KillBuffSeconds = 7;
    private const int HealChance = 4;

    private static readonly List<Collider> Near = [];

    /// <summary>An arena hears of its death. A wave with one of the others would never end.</summary>
    public virtual bool TellsArena => true;

    public virtual void Die()
    {
        if (isAlreadyDie)
            return;
        isAlreadyDie = true;
        var place = Transform.Position;
        TellArena();
        CrownMonsterKilled();
        SpawnClones(place.Flat());
        isPoison = isBurn = false;
        Perish();
        DropHealth(place);
        MissionManager.Instance?.CountKill();
        GoldDungeonManager.Instance?.DecreaseEnemyWave();
        DieDifferent();
        onDeath.Raise();
    }

    /// <summary>Experience, and what slashes and dashes earn. Kinds of enemies add their own end to it.</summary>
    public virtual void DieDifferent()
    {
        StopAll();
        if (!isNotEXP && !isSuperBoss && !isNotEXPTemp)
            Stage.IncreaseEXP(enemyEXPMultiply);
        if (isChetChem)
        {
            MatDau();
            if (ArtifactManagerStats.Instance.isChemChetLinhDuocHoiHP)
                Hero.NinjaLifeSteal(0.1f);
        }
        if (!isDashChetCheck)
            return;
        if (ArtifactManagerStats.Instance.isDashLinhChetHoiDash)
            Hero.ResetDashCoolDown2();
        MatDau();
    }

    /// <summary>The blow that kills it carries it off; heavy ones sink down where they stand.</summary>
    public bool IsFlung => !isHeavy && Time.Now - struckTime < FlingSeconds;

    /// <summary>Loses its head ("mất đầu"); not two within half a second.</summary>
    public void MatDau()
    {
        var effects = Stage.effController;
        if (neck == null || Time.Now <= effects.timeToeMauChem + HeadGap)
            return;
        effects.ToeMauChem(neck);
        neck.Scale = Vector3.Zero;
        if (head == null)
            return;
        var side = Hero.Facing;
        var fallen = Pool.Spawn(head, neck.Position, Quaternion.Identity);
        fallen.Child(0).Transform.LocalAngles = animator.Transform.Angles;
        var body = fallen.Need<Body>();
        body.Velocity = new Vector2(side * HeadSpeed, HeadRise);
        body.Spin = -side * HeadSpin;
    }

    /// <summary>Destroys itself ("tự tử"): nobody has earned anything but the experience.</summary>
    public void DieTuTu()
    {
        TellArena();
        HideCrown(true);
        BreakIce();
        currentHealth = 0;
        DespawnChildren(particleHolderThuong);
        isPoison = false;
        DieDifferent();
    }

    public void DieExecute()
    {
        HideCrown(true);
        BreakIce();
        currentHealth = 0;
        isPoison = isBurn = false;
        hbar.Alive()?.UpdateBar(0);
        Burst();
        DieDifferent();
    }

    /// <summary>Heals it whole again.</summary>
    public void HoiMauFull()
    {
        if (currentHealth <= 0 || currentHealth == maxHealth || isAlreadyDie)
            return;
        var healed = maxHealth - currentHealth;
        currentHealth = maxHealth;
        if (!HasOwnHpBar())
            return;
        hbar!.UpdateBar(currentHealth);
        hbar.ShowHpBar();
        ShowNumber(HudStyle.HP, healed);
    }

    // ---- the steps of a death, for those who have one of their own ----

    protected void TellArena()
    {
        if (isAreaMonster)
            GameManager.Instance.EnemiesDie(Transform.Position.X, Transform.Position.Y);
    }

    protected void SpawnClones(Vector2 place)
    {
        SpawnCloneOfKill(place);
        if (Cards.isCloneNormal && AbilityManagerUI.Instance.CloneSpawnRate * 100 >= Rng.Int(0, 99))
            PrefabManager.Instance.SpawnNormalClone(place);
    }

    protected void SpawnCloneOfKill(Vector2 place)
    {
        if (!isSuperBoss && Profile.isGietQuaiDcClone && Profile.gietQuaiDuocCloneRate * 100 >= Rng.Int(0, 99))
            PrefabManager.Instance.SpawnNormalClone(place);
    }

    /// <summary>It falls, and the hero's equipment makes something of that.</summary>
    protected void Perish()
    {
        BreakIce();
        currentHealth = 0;
        hbar.Alive()?.UpdateBar(0);
        Burst();
        Hero.NinjaLifeSteal(Stats.GietLinhHoiMauRate());
        FallDown();
        DespawnChildren(particleHolderThuong);
        SendSwords(Transform.Position);
        stackDamageTimer = 0;
        currentStackHit = 0;
        Stats.killMonsterTimer = KillBuffSeconds;
    }

    protected void BreakIce()
    {
        if (isFreeze)
        {
            freezeTimer = 0;
            isFreeze = false;
            RestoreMaterial();
        }
        SetAnimatorSpeed(1);
    }

    protected void Burst()
    {
        if (Cards.isChillingBlast)
            PlayerShoot.Instance.CalculateBlastChilling(Transform);
        if (Cards.isNormalBlast)
            PlayerShoot.Instance.CalculateBlastNormal(Transform);
    }

    protected void FallDown()
    {
        if (animator == null)
            return;
        if (isHumanoid && dieController is not null)
        {
            animator.Controller = dieController;
            animator.Set("dieStyle", (float)Rng.Int(0, DeathPoses));
            animator.Set("Flung", IsFlung);
        }
        animator.Set("Die");
    }

    /// <summary>Five swords fly out of the dead one when another enemy is in sight.</summary>
    protected void SendSwords(Vector3 place)
    {
        if (!Profile.extraSetSword && !Profile.extraIceSword && !Profile.extraLuaSword && !Profile.extraDocSword && !Profile.extraDarkSword)
            return;
        Physics.CircleAll(place.Flat(), SwordReach, Near, enemyMask);
        foreach (var collider in Near)
            if (collider.Entity != Entity && collider.Tag == GameTags.Enemy
                && !Physics.Line(place.Flat(), collider.Transform.Position.Flat(), platformLayer).Found)
            {
                Log.Info("Find", this);
                PlayerShoot.Instance.Spawn5Sword(place);
                return;
            }
    }

    private void DropHealth(Vector3 place)
    {
        if (isDungeonMode || Profile.extraTiLeDropHatHoiMau * 100 + HealChance <= Rng.Int(0, 100) || Stage.MauObj == null)
            return;
        Toss.Up(Scene.Copy(Stage.MauObj, place), OrbForce);
    }
}
