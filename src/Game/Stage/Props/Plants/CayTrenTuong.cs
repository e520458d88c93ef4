namespace Duskfable.Game;

/// <summary>A plant on a wall ("cây trên tường") that lobs bombs at the hero, as fast as it takes to reach him.</summary>
public class CayTrenTuong : Plant
{
    private const float HighestAbove = 10;
    private const float EdgeGap = 1;
    private const float GoneSeconds = 15;

    /// <summary>The point from which the plant throws; its turn is the way.</summary>
    public Transform startPoint;
    /// <summary>The far end of what it watches.</summary>
    public Transform outL;
    /// <summary>It looks to the left ("nhìn trái").</summary>
    public bool nhinTrai = true;
    /// <summary>Seconds between two throws ("ném").</summary>
    public float nemDelay = 2.5f;
    public Entity quaBom;
    /// <summary>How steeply it throws, in degrees ("góc bắn").</summary>
    public float gocban = 45;
    internal float force, nemTime, xMax;
    internal int crit;
    internal bool EnemyDead;

    private float Side => nhinTrai ? -1 : 1;

    public CayTrenTuong()
    {
        hp = 3;
        firstDelay = 0.8f;
    }

    protected override void Started()
    {
        base.Started();
        crit = Stage.crit;
        xMax = outL.Position.X;
        startPoint.Angles = new Vector3(0, 0, nhinTrai ? 180 - gocban : gocban);
    }

    protected override void Frame()
    {
        if (EnemyDead || !IsAwake())
            return;
        if (!IsHeroAhead())
        {
            Close();
        }
        else if (closing)
        {
            Open();
            nemTime = Time.Now + firstDelay;
        }
        else if (Time.Now > nemTime)
        {
            anim.Set("Nem");
            nemTime = Time.Now + nemDelay;
        }
    }

    // ---- what strikes it ----

    public void Hit()
    {
        if (EnemyDead)
            return;
        if (crit >= Rng.Int(0, 99))
        {
            iDied();
            Stage.CritHUD(Transform.Position);
        }
        else if (hp < 2)
            iDied();
        else
            hp--;
    }

    public void Hit2()
    {
        if (!EnemyDead)
            iDied();
    }

    public void DashOver() => Burst();
    public void DashOver2() => Burst();
    public void Exp() => Burst();

    private void Burst()
    {
        if (EnemyDead)
            return;
        EffectController.Instance.ToeMau(Transform.Position.X, Transform.Position.Y);
        iDied();
    }

    private void iDied()
    {
        EnemyDead = true;
        Hero.NinjaKilledEnemy(Transform.Position);
        anim.Set("Dong");
        foreach (var collider in Entity.GetAll<Collider>())
            collider.Running = false;
        Entity.Destroy(GoneSeconds);
    }

    // ---- its throw ----

    /// <summary>Throws two bombs ("ném"), one at the hero and one anywhere: its movement tells when.</summary>
    public void Nem()
    {
        force = FindForce();
        Launch(force);
        Launch(Rng.Int(6, 20));
    }

    /// <summary>The same ("nhả hạt", spits seeds).</summary>
    public void NhaHat() => Nem();

    private bool IsHeroAhead()
    {
        var hero = Hero.Transform.Position;
        var edge = startPoint.Position.X - EdgeGap;
        return hero.Y < Transform.Position.Y + HighestAbove && (nhinTrai ? hero.X > xMax && hero.X < edge : hero.X < xMax && hero.X > edge);
    }

    /// <summary>Ever faster, until a bomb would come down at the hero or beyond what the plant watches.</summary>
    private float FindForce()
    {
        const float strongest = 22;
        const float more = 0.5f;
        const int steps = 150;

        var gravity = Physics.Gravity / (nhinTrai ? 3.5f : 2.5f);
        var start = startPoint.Position.Flat();
        var way = startPoint.Right.Flat();
        var landing = start.X;
        var speed = 0f;
        while ((xMax - landing) * Side > 0 && (Hero.Transform.Position.X - landing) * Side > 0 && speed < strongest)
        {
            speed += more;
            landing = Trajectory.Trace(start, way * speed, gravity, steps, GameLayers.Ground).X;
        }
        return speed;
    }

    private void Launch(float speed) =>
        Scene.Copy(quaBom, startPoint.Position, Quaternion.Identity).Need<Body>().Velocity = startPoint.Right.Flat() * speed;
}
