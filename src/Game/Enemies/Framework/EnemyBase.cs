namespace Duskfable.Game;

/// <summary>What all enemies share: health, hits, elements, death.</summary>
[Shell]
public abstract partial class EnemyBase : Component
{
    public int maxHealth = 3000, currentHealth;
    /// <summary>Percent.</summary>
    public float enemyEvasion;
    public float boltTimer, darkTimerHit;
    public bool isPoison, isTuSkillChung, isNoHeadShot, isAlreadyDie;

    public virtual void Hit(int damage, Vector3 backHitPosition, bool isMainDMG, bool isChacChanCrit, bool isChetChemPri, bool isDashChet, bool isHit) { }
    public virtual void HitCloneHoacAbilityBullet(int damage) { }
    public void HitNormal() { }
    public virtual void TakeDamageEffect(int damage, HudStyle style) { }
    public virtual void TakeEffect2(bool firstHit, float angle, bool isAutoBang) { }
    public void EnemyShowHudMiss() { }
    public void ReceiveBurn() { }
    public void ReceiveBolt() { }
    public void ReceiveFreeze() { }
    public void ReceivePoison() { }
    public void ReceiveDark() { }
    public void ReceiveSpinDamage(Elemental spinElemental) { }
}
