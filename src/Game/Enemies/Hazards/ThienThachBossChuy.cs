namespace Duskfable.Game;

/// <summary>A meteor ("thiên thạch") that falls at a slant and bursts on the first thing it meets.</summary>
public class ThienThachBossChuy : Component
{
    private static readonly Vector2 Slant = Vector2.Normalize(new Vector2(0.5f, -1));
    private const float Deepest = 40;

    public float thienThachSpeed = 10, thienThachRadius = 0.8f;
    public Vector3 rotateSpeed;
    public int enemyDamage;
    public int playerMask = GameLayers.HurtBoxes | GameLayers.Ground;
    public Entity? impactParticle;
    public EnemyBase? bossChuy;
    public bool isLeft;

    /// <summary>The direction in which it falls.</summary>
    public Vector2 Way => Slant * new Vector2(isLeft ? -1 : 1, 1);

    /// <summary>A wall is in its way, often one that nobody sees: it would burst in the air.</summary>
    public bool MeetsWall => Physics.Ray(Transform.Position.Flat(), Way, Deepest, GameLayers.Ground) is { Found: true, Normal.Y: < 0.5f };

    protected override void Frame()
    {
        Transform.Position += (Way * (thienThachSpeed * Time.Delta)).Deep();
        Transform.Turn(rotateSpeed * Time.Delta);
    }

    protected override void PhysicsStep()
    {
        if (Physics.Circle(Transform.Position.Flat(), thienThachRadius, playerMask) is not { } touched)
            return;
        var effects = EffectController.Instance;
        if (touched.Tag == GameTags.Soul)
            Harm.Hero(enemyDamage, Transform.Position.Flat(), bossChuy);
        else if (touched.Tag == GameTags.PlayerClone)
        {
            Harm.Clone(touched);
            effects.ToeMau(touched.Transform.Position.X, touched.Transform.Position.Y);
        }
        if (impactParticle != null)
            Pool.Spawn(impactParticle, Transform.Position - new Vector3(0, 1.5f, 0));
        effects.RungDat(Shakes.Medium);
        Pool.Despawn(Entity);
    }
}
