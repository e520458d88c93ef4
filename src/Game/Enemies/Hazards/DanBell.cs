namespace Duskfable.Game;

/// <summary>A boss's bell: it flies or falls and bursts on whom it touches; the lingering kind hurts again and again until its time is up.</summary>
public class DanBell : Component
{
    private const float MostStep = 1;
    private const float MostGrowth = 2;
    private static readonly List<Collider> Touched = [];

    public float radius = 1;
    public int enemyDamage;
    public Entity? impactParticle;
    /// <summary>With the ground, or a plain one falls for ever.</summary>
    public int playerMask = GameLayers.HurtBoxes | GameLayers.Ground;
    public bool isXoay, isBayNgang, isScale, isExplode, isAttack = true;
    public Vector3 rotateSpeed;
    public float dropSpeed = 10, speed = 8, scaleSpeed = 1;
    public Transform? chuongScale;
    public float explodeTime = 3, attackTime = 1;
    public Entity? explodeParticle;
    public EnemyColliderDamage? colliderDamage;
    public Vector2 direction = new(1, 0);
    public EnemyBase? enemyBase;

    private Vector3 _scale;
    private float _left, _hero, _clone;

    protected override void Created() => _scale = chuongScale?.Scale ?? Vector3.One;

    protected override void Enabled()
    {
        _left = explodeTime;
        _hero = 0;
        _clone = 0;
        if (chuongScale != null)
            chuongScale.Scale = _scale;
        if (explodeParticle != null)
            explodeParticle.Active = false;
    }

    protected override void Frame()
    {
        var delta = Time.Delta;
        if (!isBayNgang)
            Transform.Position -= new Vector3(0, Math.Min(MostStep, dropSpeed * delta), 0);
        else if (!isExplode || _left > 0)
            Transform.Position += Transform.Right * (direction.X > 0 ? speed : -speed) * delta;
        if (isScale && chuongScale != null && chuongScale.Scale.X <= MostGrowth * _scale.X)
            chuongScale.Scale += new Vector3(scaleSpeed * delta);
        if (isXoay)
            Transform.Turn(rotateSpeed * delta);
        if (!isExplode || !MyUtilities.RunsOut(ref _left))
            return;
        if (explodeParticle != null)
            explodeParticle.Active = true;
        EffectController.Instance.RungDat(Shakes.Strong);
    }

    protected override void PhysicsStep()
    {
        _hero -= Time.Delta;
        _clone -= Time.Delta;
        if (!isAttack || Physics.CircleAll(Transform.Position.Flat(), radius, Touched, playerMask) == 0)
            return;
        foreach (var collider in Touched)
            if (collider.Tag == GameTags.Soul && _hero <= 0)
            {
                Harm.Hero(enemyDamage, Transform.Position.Flat(), enemyBase);
                _hero = isExplode ? attackTime : 0;
            }
            else if (collider.Tag == GameTags.PlayerClone && _clone <= 0)
            {
                Harm.Clone(collider);
                _clone = isExplode ? attackTime : 0;
            }
        if (isExplode)
            return;
        if (impactParticle != null)
            Pool.Spawn(impactParticle, Transform.Position);
        Pool.Despawn(Entity);
    }
}
