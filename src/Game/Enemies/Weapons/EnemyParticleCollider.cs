namespace Duskfable.Game;

/// <summary>A hit box made of particles, for sprays and breath: whom one of them touches is hurt.</summary>
public class EnemyParticleCollider : Component
{
    public int damage;
    public float attackCoolDown = 0.5f;
    public bool isNgaNgua;
    public Entity? impactParticle;
    public EnemyBase? enemyBase;

    private float _hero, _clone;

    protected override void Created() => Need<ParticleSystem>().Touched.Add(Touch);

    protected override void Frame()
    {
        _hero -= Time.Delta;
        _clone -= Time.Delta;
    }

    private void Touch(Entity thing)
    {
        Log.Info(thing.Name, this);
        if (thing.Tag == GameTags.Player && _hero <= 0)
        {
            _hero = attackCoolDown;
            Harm.Hero(damage, thing.Transform.Position.Flat(), enemyBase, isNgaNgua);
        }
        else if (thing.Tag == GameTags.PlayerClone && _clone <= 0)
        {
            _clone = attackCoolDown;
            thing.GetUp<HeroClone>()?.CloneGetHit();
        }
        else
            return;
        Harm.ShowImpact(impactParticle, thing.Transform.Position);
    }
}
