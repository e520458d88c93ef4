namespace Duskfable.Game;

/// <summary>A mine full of poison that explodes ("nổ") when somebody comes near, or at once when it is shot.</summary>
public class TrapNo : Component
{
    private const int MostVictims = 5;
    private const float GoneSeconds = 0.02f;

    public Entity? impactParticle;
    /// <summary>Announces the explosion.</summary>
    public Entity? omen;
    public float activeTrapTime = 1, trapDistance = 3, trapRadius = 3.5f;
    /// <summary>The share of the hero's full health.</summary>
    public float trapDamagePhanTram = 0.2f;
    internal bool isActiveExplode;
    public int targetLayer = GameLayers.HurtBoxes;
    internal SpriteRenderer trapRenderer;
    internal Tween moveTween;

    private readonly Collider[] _victims = new Collider[MostVictims];
    private bool _exploded;

    protected override void Created()
    {
        trapRenderer = GetDown<SpriteRenderer>()!;
        moveTween = GetDown<Tween>()!;
    }

    protected override void Enabled()
    {
        isActiveExplode = false;
        Optional.Hide(omen);
    }

    protected override void PhysicsStep()
    {
        if (isActiveExplode || !HeroWatch.IsNear(Transform))
            return;
        if (Physics.Circle(Transform.Position.Flat(), trapDistance, targetLayer) != null)
            Run(Arm());
    }

    public void Hit() => Explode();
    public void ReceiveBolt() => Explode();

    private IEnumerator<Wait> Arm()
    {
        isActiveExplode = true;
        Optional.Show(omen);
        EffectController.Instance.XitDoc(Transform.Position.X, Transform.Position.Y);
        moveTween.Alive()?.Play();
        yield return Wait.Seconds(activeTrapTime);
        Explode();
    }

    private void Explode()
    {
        if (_exploded)
            return;
        _exploded = isActiveExplode = true;
        var place = Transform.Position.Flat();
        for (var i = Physics.Circle(place, trapRadius, _victims, targetLayer) - 1; i >= 0; i--)
            if (_victims[i].Tag == GameTags.Soul)
                Blast.Hurt(trapDamagePhanTram, place);
            else if (_victims[i].Tag == GameTags.PlayerClone)
                Harm.Clone(_victims[i]);
        Blast.Show(impactParticle, place);
        trapRenderer.Running = false;
        Entity.Destroy(GoneSeconds);
    }
}
