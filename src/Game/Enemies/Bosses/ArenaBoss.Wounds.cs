namespace Duskfable.Game;

/// <summary>What reaches him, and the great bar that shows it.</summary>
public abstract partial class ArenaBoss
{
    public Image thanhMauToBoss;

    /// <summary>Nobody hurts him from outside his arena, where one is safe from him, too.</summary>
    public bool mustBeFaced;

    /// <summary>What a dying hero has thrown still flies.</summary>
    private bool IsFaced => !mustBeFaced || !_knowsArena || Hero.isDieing || IsHere(Hero.Transform.Position.Flat());

    protected override bool IsSafeFrom(HitKind kind) => !IsFaced;

    // ---- out of reach ----

    /// <summary>His body, as far as it can be struck; without one it is all of him.</summary>
    public Entity? bossCollider;

    private bool _isOutOfReach;

    /// <summary>Nothing reaches him until his movement takes it back, or it is over.</summary>
    public virtual void SwapCollider()
    {
        _isOutOfReach = true;
        SetReach(false);
    }

    public void SwapBackCollider()
    {
        if (!_isOutOfReach)
            return;
        _isOutOfReach = false;
        SetReach(true);
    }

    /// <summary>However a movement ends, he can be struck again: it may be cut short before it says so.</summary>
    protected virtual void Expose() => SwapBackCollider();

    protected virtual void SetReach(bool canBeStruck) =>
        (bossCollider ?? Entity).Layer = canBeStruck ? GameLayers.EnemyXuyen : GameLayers.EnemyVoDich;

    /// <summary>Without a solid body he neither falls nor meets anything.</summary>
    protected void BeSolid(bool solid)
    {
        myRigid!.Kind = solid ? BodyKind.Dynamic : BodyKind.Static;
        enemyCollider.Running = solid;
    }

    // ---- blows ----

    /// <summary>In hard mode he takes so many blows, whatever deals them.</summary>
    protected override int Counted(int damage) => isHardMode ? 1 : damage;

    public override void TakeDamageEffect(int damage, HudStyle style)
    {
        base.TakeDamageEffect(damage, style);
        Wounded();
    }

    public override void TakeDamage(int damage)
    {
        base.TakeDamage(damage);
        Wounded();
    }

    /// <summary>Something has struck him, whatever it took. Before the fight the bar only fills: struck all the time, he would never wake.</summary>
    protected virtual void Wounded()
    {
        if (!isEnemyWaitUpdate)
            ShowHealth();
    }

    private void ShowHealth() => thanhMauToBoss.Fill = (float)currentHealth / maxHealth;
}
