namespace Duskfable.Game;

/// <summary>
/// Somebody with a gun who never leaves his place. He watches one line, aims when the hero crosses it, fires along it, and looks again after
/// a pause. Whatever hits him kills him.
/// </summary>
public abstract class Marksman : Component
{
    public float damageBase = 1;
    /// <summary>He looks from the first toward the second, as they are placed when he begins.</summary>
    public Transform startPoint, endPoint;
    public Transform GunHead;
    /// <summary>The part of the body at which the golden star aims.</summary>
    public Transform body;
    public float cooldown = 2;
    public float maxDistance = 25;
    public int layer = GameLayers.Sight;
    public AudioSource? audioS;
    public AudioClip? fireA, readyA, dieA;
    /// <summary>The line that he aims along, and his shot.</summary>
    public Entity? aim, flash;

    internal bool waiting = true;
    public bool alive { get; internal set; } = true;
    internal Vector2 dir;
    internal Hit hit1;
    internal int enemyDamage;

    protected static NinjaMovementScript Hero => NinjaMovementScript.Instance;
    protected Vector2 Place => Transform.Position.Flat();

    /// <summary>A gun that has been cocked may go off by itself.</summary>
    protected virtual bool Fires => alive;

    protected abstract void Shoot();
    protected abstract void FallDown();

    protected override void Started()
    {
        dir = (endPoint.Position - startPoint.Position).Flat();
        enemyDamage = MainEventsLog.Instance.GetDamageCalculate(damageBase);
    }

    protected override void PhysicsStep()
    {
        if (!alive || !waiting || !SeesHero())
            return;
        waiting = false;
        Shoot();
    }

    private bool SeesHero()
    {
        hit1 = Physics.Ray(startPoint.Position.Flat(), dir, maxDistance, layer);
        return hit1.Collider is { Tag: GameTags.Player };
    }

    protected virtual void StrikeHero() => Strike(enemyDamage);
    protected void Strike(int damage) => Harm.Hero(damage, Place, by: null, cause: "Ban");

    protected IEnumerator<Wait> CoolDown()
    {
        yield return Wait.Seconds(cooldown);
        waiting = true;
    }

    // ---- moments of his movements ----

    public void ReadyToFire()
    {
        audioS.Alive()?.PlayOnce(readyA);
        Optional.Set(aim, true);
    }

    public void FireOneShot()
    {
        Optional.Set(aim, false);
        if (!Fires)
            return;
        Optional.Set(flash, true);
        audioS.Alive()?.PlayOnce(fireA);
        var effects = EffectController.Instance;
        effects.FireInTheGun(GunHead.Position.Flat(), new Vector2(dir.X < 0 ? -1 : 1, 0));
        if (SeesHero())
        {
            if (Hero.BVed)
                effects.ToeLua(hit1.Point.X, hit1.Point.Y);
            else
                StrikeHero();
        }
        Run(CoolDown());
    }

    // ---- what kills him ----

    public void Hit() => die();
    public void Hit2() => die();
    public void Exp() => die();

    public void DashOver()
    {
        if (alive)
            EffectController.Instance.ToeMau(Place.X, Place.Y);
        die();
    }

    public void DashOver2() => DashOver();

    public void HitFiDao(Transform star)
    {
        if (alive)
            EffectController.Instance.ToeMauFiDao(star);
        die();
    }

    public virtual void die()
    {
        if (!alive)
            return;
        alive = false;
        Optional.Set(aim, false);
        Need<Collider>().Running = false;
        audioS.Alive()?.PlayOnce(dieA);
        FallDown();
    }

    // ---- the golden star looks for its next target ----

    public void DuaDauRaDay() => Hero.DauBonEmDay(Transform, body, body, dir.X > 0);
    public void DuaDauRaDay2() => DuaDauRaDay();
}
