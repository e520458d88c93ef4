namespace Duskfable.Game;

/// <summary>
/// An insect of the older kind: it sleeps until the hero comes near, and then flies straight at him and stings. Whoever lands on it kills it
/// and bounces up.
/// </summary>
public abstract class EnemyStinger : Component
{
    private const float LookSeconds = 0.5f;
    private const float TrailRate = 15;
    private const float FromAbove = -0.35f;
    private const float DyingSeconds = 0.15f;
    private const float BounceForce = 1500;
    private const float FallForce = 200;

    public float speed = 4;
    /// <summary>What a sting takes, before the stage's curve; 0: it is deadly.</summary>
    public float damageBase;
    /// <summary>After a sting it first flies off for so long, and he can strike back.</summary>
    public float fleeSeconds;
    public float AwakeDistance = 10;
    public Animator AnimatorController;
    /// <summary>Mirrored to face the hero.</summary>
    public Entity? MySpriteOBJ;
    public ParticleSystem? ParticleTrail;
    public AudioSource? EnemyDiesAudio;

    public bool EnemyAwake { get; internal set; }
    public bool EnemyDead { get; internal set; }

    private Body _body;
    private Vector3 _home;
    private float _width, _fleesUntil;

    protected static NinjaMovementScript Hero => NinjaMovementScript.Instance;

    protected override void Started()
    {
        _body = Need<Body>();
        _home = Transform.Position;
        _width = MySpriteOBJ.Alive()?.Transform.Scale.X ?? 1;
        Face(left: true);
        SetTrail(0);
        CallEvery(nameof(CheckPlayerDistance), LookSeconds, LookSeconds);
    }

    public void CheckPlayerDistance()
    {
        var isNear = Vector3.Distance(Transform.Position, Hero.Transform.Position) <= AwakeDistance;
        if (isNear == EnemyAwake)
            return;
        EnemyAwake = isNear;
        SetTrail(isNear ? TrailRate : 0);
    }

    protected override void PhysicsStep()
    {
        _body.Velocity = Vector2.Zero;
        // Where he fell it would wait for him unseen.
        if (Hero.isDieing && !EnemyDead)
            Transform.StepTo(_home, speed);
        else if (EnemyAwake && !EnemyDead)
        {
            var prey = Hero.Transform.Position;
            Transform.StepTo(Time.Now < _fleesUntil ? 2 * Transform.Position - prey : prey, speed);
            if (prey.X != Transform.Position.X)
                Face(left: prey.X < Transform.Position.X);
        }
        AnimatorController.Set("Awake", EnemyAwake);
        AnimatorController.Set("Dead", EnemyDead);
    }

    private void Face(bool left)
    {
        if (MySpriteOBJ.Alive()?.Transform is { } look)
            look.Scale = new Vector3(left ? -_width : _width, look.Scale.Y, 1);
    }

    private void SetTrail(float rate)
    {
        if (ParticleTrail != null)
            ParticleTrail.Rate = rate;
    }

    protected override void ContactBegin(Contact contact)
    {
        if (EnemyDead || contact.Entity.Tag != GameTags.Player)
            return;
        var normal = contact.Point(0).Normal;
        if (MathF.Abs(normal.X) < 1 && normal.Y < FromAbove)
            BeLandedOn();
        else
            Sting();
    }

    protected void Sting()
    {
        _fleesUntil = Time.Now + fleeSeconds;
        if (damageBase <= 0)
            Hero.NinjaBiMuoiDot();
        else
            Harm.Hero(MainEventsLog.Instance.GetDamageCalculate(damageBase), Transform.Position.Flat(), by: null);
    }

    private void BeLandedOn()
    {
        EnemyDead = true;
        Log.Info("Monster died", this);
        EnemyDiesAudio.Alive()?.Play();
        SetTrail(0);
        Hero.myRigid2D.AddForce(new Vector2(0, BounceForce));
        _body.AddForce(new Vector2(0, -FallForce));
        CallLater(nameof(iDied), DyingSeconds);
    }

    public virtual void iDied()
    {
        Hero.NinjaKilledEnemy(Transform.Position);
        Entity.Destroy();
    }
}
