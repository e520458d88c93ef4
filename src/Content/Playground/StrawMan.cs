namespace Duskfable.Content.Playground;

/// <summary>Somebody to throw at, who never falls.</summary>
public sealed class StrawMan : EnemyBase
{
    private Animator _figure = null!;

    /// <summary>What he has suffered so far.</summary>
    public readonly List<int> hits = [];

    protected override void Created()
    {
        _figure = GetDown<Animator>()!;
        currentHealth = maxHealth;
    }

    protected override void Enabled() { }
    protected override void Started() { }
    protected override void Frame() { }
    protected override void Disabled() { }

    public override void Hit(int damage, Vector3 backHitPosition, bool isMainDMG, bool isChacChanCrit, bool isChetChemPri, bool isDashChet, bool isHit) =>
        Suffer(damage);

    public override void HitCloneHoacAbilityBullet(int damage) => Suffer(damage);
    public override void TakeDamageEffect(int damage, HudStyle style) => Suffer(damage);
    public override void TakeEffect2(bool firstHit, float angle, bool isAutoBang) { }

    private void Suffer(int damage)
    {
        hits.Add(damage);
        _figure.Play("hurt");
        MainEventsLog.Instance.effController.ToeMau(Transform.Position.X, Transform.Position.Y);
    }
}
