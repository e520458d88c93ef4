namespace Duskfable.Game;

/// <summary>A floating mine that explodes soon after the hero has come near, or a whirl that pulls him in.</summary>
public class TrapManager : Component
{
    private const float HurriedPace = 5;

    public TrapType trapType = TrapType.EXPLOSION;
    /// <summary>Switched on by the explosion. It must not hang below the mine, which is gone then.</summary>
    public Entity? impactParticle;
    /// <summary>Announces the explosion.</summary>
    public Entity? omen;
    /// <summary>Seconds from arming to the explosion; how near arms it, and how far it reaches.</summary>
    public float activeTrapTime = 1, trapDistance = 3, trapRadius = 3.5f;
    /// <summary>The share of the hero's full health.</summary>
    public float trapDamagePhanTram = 0.2f;
    internal bool isActiveExplode;
    public float blackHoleForce = 20;
    public int targetLayer = GameLayers.Hero;
    internal Tween? moveTween;

    private float _pace;

    protected override void Created()
    {
        moveTween = GetDown<Tween>()!;
        _pace = Rng.Float(0.8f, 1.2f);
    }

    protected override void Enabled()
    {
        isActiveExplode = false;
        Optional.Hide(omen);
        if (moveTween != null)
            moveTween.speed = _pace;
    }

    protected override void PhysicsStep()
    {
        if (!HeroWatch.IsNear(Transform))
            return;
        var hero = NinjaMovementScript.Instance;
        if (Physics.Circle(Transform.Position.Flat(), trapDistance, targetLayer) is not { } found)
            return;
        if (trapType == TrapType.EXPLOSION && !isActiveExplode)
            Run(Arm());
        else if (trapType == TrapType.BLACKHOLE)
            hero.myRigid2D.Velocity += (Transform.Position - found.Transform.Position).Flat() * (blackHoleForce * Time.StepDelta);
    }

    private IEnumerator<Wait> Arm()
    {
        isActiveExplode = true;
        Optional.Show(omen);
        if (moveTween != null)
            moveTween.speed *= HurriedPace;
        yield return Wait.Seconds(activeTrapTime);
        Explode();
    }

    private void Explode()
    {
        var place = Transform.Position.Flat();
        if (Physics.Circle(place, trapRadius, targetLayer) != null)
            Blast.Hurt(trapDamagePhanTram, place);
        Blast.Show(impactParticle, place);
        Pool.Despawn(Entity);
    }
}
