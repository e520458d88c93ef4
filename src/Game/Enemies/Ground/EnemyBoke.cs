namespace Duskfable.Game;

/// <summary>
/// The gunner never leaves his place. He watches one line, covers his ears and fires along it, and looks again after a pause. Whatever hits
/// him kills him.
/// </summary>
public class EnemyBoke : Component
{
    public float damageBase = 2;
    /// <summary>He looks from the first toward the second.</summary>
    public Transform startPoint, endPoint;
    public Transform GunHead;
    /// <summary>Where the golden star aims.</summary>
    public Transform body;
    public float maxDistance = 14, cooldown = 2;
    public int layer = GameLayers.Sight;
    public Animator animBody, animBoke;
    public AudioSource? audioS;
    public AudioClip? fireA, readyA, dieA;
    /// <summary>For those whose movement shoots arrows instead.</summary>
    public Entity muiTen;

    public bool waiting = true, alive = true;
    public Vector2 dir;
    public Hit hit1;
    public int enemyDamage;

    private static NinjaMovementScript PlayerScript => NinjaMovementScript.Instance;
    private Vector2 Place => Transform.Position.Flat();

    /// <summary>The line stays as it is now.</summary>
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
        Tell("Fire");
    }

    private bool SeesHero()
    {
        hit1 = Physics.Ray(startPoint.Position.Flat(), dir, maxDistance, layer);
        return hit1.Collider is { Tag: GameTags.Player };
    }

    private void Tell(string movement)
    {
        animBody.Set(movement);
        animBoke.Alive()?.Set(movement);
    }

    private IEnumerator<Wait> CoolDown()
    {
        yield return Wait.Seconds(cooldown);
        waiting = true;
    }

    // ---- moments of his movements ----

    public void ReadyToFire() => audioS.Alive()?.PlayOnce(readyA);

    public void FireOneShot()
    {
        if (!alive)
            return;
        audioS.Alive()?.PlayOnce(fireA);
        var effects = EffectController.Instance;
        effects.FireInTheGun(GunHead.Position.Flat(), new Vector2(dir.X < 0 ? -1 : 1, 0));
        if (SeesHero())
        {
            if (PlayerScript.BVed)
                effects.ToeLua(hit1.Point.X, hit1.Point.Y);
            else
                Harm.Hero(enemyDamage, Place, by: null);
        }
        Run(CoolDown());
    }

    public void Ban1MuiTen()
    {
        if (!alive)
            return;
        var arrow = Pool.Spawn(muiTen, GunHead.Position, Quaternion.Identity).Need<SpamDanMuiTen>();
        arrow.Transform.Angles = new Vector3(0, dir.X < 0 ? 180 : 0, 0);
        arrow.damage = enemyDamage;
        EffectController.Instance.BanTen();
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

    public void die()
    {
        if (!alive)
            return;
        alive = false;
        Need<Collider>().Running = false;
        audioS.Alive()?.PlayOnce(dieA);
        Tell("Die");
    }

    // ---- the golden star looks for its next target ----

    public void DuaDauRaDay() => PlayerScript.DauBonEmDay(Transform, body, body, dir.X > 0);
    public void DuaDauRaDay2() => DuaDauRaDay();
}
