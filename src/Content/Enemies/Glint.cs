namespace Duskfable.Content;

/// <summary>A weapon flashes a moment before it strikes, whatever the movement: then is the time to leave, or to be quicker.</summary>
internal sealed class Glint : Component
{
    private const float Seconds = 0.2f;

    public EnemyBase enemy = null!;
    public Puppet figure = null!;
    /// <summary>What flashes; a figure that has none flashes at its heart.</summary>
    public string limb = "blade";

    private bool _isShown;

    protected override void LateFrame()
    {
        var isNear = enemy.animator.StrikesIn < Seconds;
        if (isNear && !_isShown && enemy.currentHealth > 0)
            EffectController.Instance.MarkStrike(figure.TipOf(limb), enemy.isHeavy || enemy.isCrown);
        _isShown = isNear;
    }
}
