namespace Duskfable.Content;

/// <summary>Telegraph of a blow: the weapon flashes a moment before it strikes, whatever the movement: then is the time to leave, or to be quicker.</summary>
internal sealed class Glint : Component
{
    private const float Seconds = 0.2f;

    /// <summary>What may flash: the first of these that a figure has.</summary>
    private static readonly string[] Weapons = ["blade", "lance", "pole", "jaw", "hand_f", "head"];

    public EnemyBase enemy = null!;
    public Puppet figure = null!;
    /// <summary>A movement that strikes with another limb, and that limb.</summary>
    public (string Movement, string Limb) unarmed;

    private bool _isShown;

    protected override void LateFrame()
    {
        var isNear = enemy.StrikesIn < Seconds;
        if (isNear && !_isShown && enemy.currentHealth > 0)
            EffectController.Instance.MarkStrike(figure.TipOf(Weapon), enemy.isHeavy || enemy.isCrown);
        _isShown = isNear;
    }

    private string Weapon => enemy.animator.Playing == unarmed.Movement ? unarmed.Limb : Array.Find(Weapons, figure.HasLimb) ?? Weapons[0];
}
