namespace Duskfable.Content;

/// <summary>An enemy's figure lights up and is thrown back for a moment when a blow takes health; its body stays where it is.</summary>
internal sealed class EnemyLight : Component
{
    private const float Seconds = 0.06f, RecoilSeconds = 0.16f, RecoilLength = 0.3f;

    private static readonly Material Struck = Lit();

    public EnemyBase enemy = null!;

    private int _health;
    private float _until, _recoil;

    private static Material Lit()
    {
        var white = new Material { Name = "struck" };
        white.Set("_EmissionColor", Color.White);
        return white;
    }

    /// <summary>Less health than in the last life is no blow.</summary>
    protected override void Enabled() => _health = 0;

    protected override void Frame()
    {
        var isStruck = enemy.currentHealth < _health;
        _health = enemy.currentHealth;
        if (isStruck && !enemy.isFreeze)
        {
            _recoil = MathF.CopySign(1, Transform.Position.X - NinjaMovementScript.Instance.Transform.Position.X);
            enemy.renderer.Material = Struck;
            _until = Time.Now + Seconds;
        }
        else if (Time.Now >= _until && ReferenceEquals(enemy.renderer.Material, Struck))
            enemy.renderer.Material = enemy.material;
        if (_recoil != 0)
            Recoil();
    }

    private void Recoil()
    {
        var figure = enemy.animator.Transform;
        _recoil = MathF.CopySign(Math.Max(0, MathF.Abs(_recoil) - Time.Delta / RecoilSeconds), _recoil);
        figure.LocalPosition = figure.LocalPosition with { X = _recoil * RecoilLength };
    }
}
