namespace Duskfable.Content;

/// <summary>
/// What an enemy shows of each blow, from the frame in which it takes health: light, a moment of standing still, and how far it is thrown
/// back. Small ones turn white; those whom no blade stops only glow and hardly move. A blade stands still with them for as long.
/// </summary>
internal sealed class EnemyLight : Component
{
    private const float Seconds = 0.06f;
    /// <summary>A big one fills the middle of the picture, and flashes that come faster than three a second can bring on a seizure.</summary>
    private const float HeavyPause = 0.35f;

    // How long the pictures stand still, in seconds.
    private const float ThrowHold = 0.03f;
    private const float DashHold = 0.1f;
    private const float SlashHold = 0.07f;
    private const float DeathHold = 0.1f;

    // How far the struck one is thrown back.
    private const float Recoil = 0.35f;
    private const float HeavyRecoil = 0.08f;

    private static readonly Material White = Lit(Color.White), Glowing = Lit(new Color(StageColours.Amber, 0.6f));

    public EnemyBase enemy = null!;
    public Jolt jolt = null!;

    private int _health;
    private float _until, _nextLight, _felt;

    private static NinjaMovementScript Hero => NinjaMovementScript.Instance;

    private static Material Lit(Color colour)
    {
        var light = new Material { Name = "struck" };
        light.Set("_EmissionColor", colour);
        return light;
    }

    private bool IsLit => ReferenceEquals(enemy.renderer.Material, White) || ReferenceEquals(enemy.renderer.Material, Glowing);

    /// <summary>Less health than in the last life is no blow.</summary>
    protected override void Enabled() => _health = 0;

    protected override void Frame()
    {
        var isHurt = enemy.currentHealth < _health;
        _health = enemy.currentHealth;
        if (isHurt && !enemy.isFreeze && (!enemy.isHeavy || Time.Now >= _nextLight))
        {
            enemy.renderer.Material = enemy.StandsFast ? Glowing : White;
            _until = Time.Now + Seconds;
            _nextLight = Time.Now + HeavyPause;
        }
        else if (Time.Now >= _until && IsLit)
            enemy.renderer.Material = enemy.material;
        // Fire and poison light it up, too, but they do not throw it back.
        if (!isHurt || enemy.struckTime <= _felt)
            return;
        _felt = enemy.struckTime;
        Feel();
    }

    private void Feel()
    {
        var effects = Hero.effController;
        var place = Transform.Position;
        var byBlade = enemy.isChetChem || enemy.isDashChetCheck;
        // Through whom he dashes, he takes along.
        var side = enemy.isDashChetCheck ? Hero.Facing : MathF.Sign(place.X - Hero.Transform.Position.X);
        var isDead = enemy.currentHealth <= 0;
        var hold = isDead ? DeathHold : enemy.isDashChetCheck ? DashHold : byBlade ? SlashHold : ThrowHold;

        if (isDead && enemy.IsFlung)
            jolt.FlyOff(hold, (int)side);
        else
            jolt.Suffer(hold, side * (enemy.StandsFast ? HeavyRecoil : Recoil));
        if (byBlade)
            effects.RungDat(isDead || enemy.isHeavy ? Shakes.Thud : Shakes.Light);
        if (enemy.isDashChetCheck)
            effects.MarkCut(place.X, place.Y);
        else if (byBlade)
            Hero.Get<Jolt>()?.Strike(hold);
    }
}
