namespace Duskfable.Content;

/// <summary>The blow that ends a charge fills the screen behind both for a moment: it has no reach that one could leave.</summary>
internal sealed class Release : Component
{
    private const float Size = 2;
    private const float Height = 2;

    private readonly Entity _light = ThingKit.Place("release", 0, Height).Hidden()
        .With(new EnemyColliderDamage { activeFalseTime = 0.3f }).Holding(BossKit.Picture("charge-release", WorldOrder.Enemies - 1));

    protected override void Created()
    {
        _light.Transform.Scale = new Vector3(Size);
        Entity.Holding(_light);
    }

    public void AttackOneShotDie() => _light.Active = true;
}
