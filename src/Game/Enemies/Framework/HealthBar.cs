namespace Duskfable.Game;

/// <summary>
/// The health bar over an enemy or the hero: an anchor that hangs on its owner, and a bar on the screen that follows it. What is lost
/// trails behind for a moment; an untouched bar is full and plain, a damaged one steps back until the next hit.
/// Anchors are pooled and keep their bar.
/// </summary>
public partial class HealthBar : Component
{
    private const float DeathSeconds = 1.4f;
    private const float SettleSeconds = 0.1f;

    /// <summary>Whose health it shows, until the owner tells it himself.</summary>
    public RemoteIntHealth healthLink = new();
    public RectTransform HealthbarPrefab;
    public float yOffset;

    /// <summary>The bar on the screen; numbers rise from it.</summary>
    public RectTransform HealthRect;
    public Transform HealthPos => HealthRect;

    public float defaultHealth, lastHealth;
    public int valueHp;
    /// <summary>The look of a hit lasts until this time.</summary>
    public float rate;
    public bool EnemyDie, diedTrigger, isShowHP, hasReset;

    private static MainEventsLog Stage => MainEventsLog.Instance;
    private float Share => defaultHealth > 0 ? valueHp / defaultHealth : 0;

    public float GetDefaultHealth() => defaultHealth;
    public float GetCurrentHealth() => valueHp;

    protected override void Enabled()
    {
        hasReset = false;
        Revive();
        CallLater(nameof(Re2), SettleSeconds);
    }

    protected override void Started()
    {
        if (HealthbarPrefab == null)
        {
            Log.Warn("HealthbarPrefab is empty, please assign your healthbar prefab in inspector", this);
            return;
        }
        MakeBar();
        if (hasReset)
            ResetBar(valueHp, (int)defaultHealth);
        else
            defaultHealth = lastHealth = valueHp = healthLink.Value;
    }

    /// <summary>An anchor that leaves with its living owner takes the bar off the screen.</summary>
    protected override void Disabled() => Alpha = 0;

    protected override void Destroyed()
    {
        if (HealthRect != null)
            HealthRect.Entity.Destroy();
    }

    /// <summary>Begins again for a new life, or for a new owner.</summary>
    public void ResetBar(int current, int max)
    {
        hasReset = true;
        CancelCalls(nameof(StopHP));
        Revive();
        valueHp = current;
        lastHealth = current;
        defaultHealth = max > 0 ? max : Math.Max(1, current);
        if (HealthRect == null)
            return;
        healthVolume.Fill = backGround.Fill = Share;
        Alpha = alphaSettings.fullAplpha;
        UpdateSize();
    }

    /// <summary>Looks for its owner, when nobody has named him.</summary>
    public void Re2()
    {
        if (hasReset)
            return;
        defaultHealth = valueHp = healthLink.Value;
        Alpha = alphaSettings.fullAplpha;
    }

    public void UpdateBar(int hp)
    {
        valueHp = hp;
        if (EnemyDie || HealthRect == null)
            return;
        if (lastHealth != valueHp)
            rate = Time.Now + alphaSettings.onHit.duration;
        lastHealth = valueHp;
        if (valueHp <= 0)
        {
            valueHp = 0;
            Transform.Attach(null);
            EnemyDeath();
        }
        UpdateSize();
        healthVolume.Fill = Share;
        defaultHealth = Math.Max(defaultHealth, valueHp);
    }

    public void SetMaxHealth(int max)
    {
        if (max <= 0)
            return;
        defaultHealth = max;
        UpdateThanhMauKoHien();
    }

    /// <summary>Brings the fill up to date without showing itself ("không hiện").</summary>
    public void UpdateThanhMauKoHien()
    {
        if (HealthRect != null)
            healthVolume.Fill = Share;
    }

    /// <summary>Shows itself for a moment although nothing has changed: a miss, a heal.</summary>
    public void ShowHpBar()
    {
        if (EnemyDie || HealthRect == null)
            return;
        rate = Time.Now + alphaSettings.onHit.duration;
        UpdateSize();
        healthVolume.Fill = Share;
        isShowHP = true;
    }

    public void EnemyDeath()
    {
        if (diedTrigger)
            return;
        diedTrigger = true;
        Alpha = alphaSettings.onHit.onHitAlpha;
        CallLater(nameof(StopHP), DeathSeconds);
    }

    public void StopHP()
    {
        EnemyDie = true;
        Alpha = 0;
        Pool.Despawn(Entity);
    }

    private void Revive()
    {
        EnemyDie = diedTrigger = isShowHP = false;
        DelayToFateOut = 1;
    }
}
