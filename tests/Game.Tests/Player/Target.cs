namespace Duskfable.Game.Tests.Player;

/// <summary>An enemy who only counts what hits him.</summary>
public sealed class Target : EnemyBase
{
    public readonly List<int> Damage = [];
    public int SureCriticals;

    protected override void Created() => currentHealth = maxHealth;
    protected override void Enabled() { }
    protected override void Started() { }
    protected override void Frame() { }
    protected override void Disabled() { }

    public override void Hit(int damage, Vector3 backHitPosition, bool isMainDMG, bool isChacChanCrit, bool isChetChemPri, bool isDashChet, bool isHit)
    {
        Damage.Add(damage);
        // As all enemies do.
        if (isMainDMG && isChacChanCrit)
            SureCriticals++;
    }

    public override void HitCloneHoacAbilityBullet(int damage) => Damage.Add(damage);
    public override void TakeDamageEffect(int damage, HudStyle style) => Damage.Add(damage);
    public override void TakeEffect2(bool firstHit, float angle, bool isAutoBang) { }

    public static Target Place(float x, float y = 3.75f) => Scene.Add(
        new Entity("target") { Tag = GameTags.Enemy, Layer = GameLayers.EnemyXuyen, Transform = { Position = new Vector3(x, y, 0) } }
            .With(new BoxCollider { Size = new Vector2(0.9f, 2.3f) }, new Target())).Need<Target>();
}
