namespace Duskfable.Content;

/// <summary>Lights up an enemy's figure for a moment when a blow takes health.</summary>
internal sealed class EnemyLight : Component
{
    private const float Seconds = 0.06f;

    private static readonly Material Struck = Lit();

    public EnemyBase enemy = null!;

    private int _health;
    private float _until;

    private static Material Lit()
    {
        var white = new Material { Name = "struck" };
        white.Set("_EmissionColor", Color.White);
        return white;
    }

    protected override void Frame()
    {
        var isStruck = enemy.currentHealth < _health;
        _health = enemy.currentHealth;
        if (isStruck && !enemy.isFreeze)
        {
            enemy.renderer.Material = Struck;
            _until = Time.Now + Seconds;
        }
        else if (Time.Now >= _until && ReferenceEquals(enemy.renderer.Material, Struck))
            enemy.renderer.Material = enemy.material;
    }
}
