namespace Duskfable.Game;

/// <summary>What reaches him, and the great bar that shows it.</summary>
public abstract partial class ArenaBoss
{
    public Image thanhMauToBoss;

    /// <summary>Whoever is outside is safe from him, and he from whoever is there; but what a dying hero has thrown still flies.</summary>
    private bool IsFaced => !_knowsArena || Hero.isDieing || IsHere(Hero.Transform.Position.Flat());

    protected override bool IsSafe => IsShut || !IsFaced;

    /// <summary>In hard mode he takes so many blows, whatever deals them.</summary>
    protected int Counted(int damage) => isHardMode ? 1 : damage;

    public override void TakeDamageEffect(int damage, HudStyle style)
    {
        base.TakeDamageEffect(Counted(damage), style);
        Wounded();
    }

    public override void TakeDamage(int damage)
    {
        base.TakeDamage(Counted(damage));
        Wounded();
    }

    /// <summary>Something has struck him, whatever it took.</summary>
    protected virtual void Wounded() => thanhMauToBoss.Fill = (float)currentHealth / maxHealth;
}
