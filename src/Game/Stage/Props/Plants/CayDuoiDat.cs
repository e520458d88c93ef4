namespace Duskfable.Game;

/// <summary>
/// A plant in the ground ("cây dưới đất") that sprays seeds at random angles. It cannot be killed: hits shut it for a while.
/// </summary>
public class CayDuoiDat : Plant
{
    /// <summary>A seed has fallen out of sight after this time.</summary>
    private const float SeedSeconds = 4;
    /// <summary>One slash is over by then.</summary>
    private const float CutSeconds = 0.35f;

    /// <summary>Open and firing.</summary>
    internal bool working;
    public float timeToFire = 2, timeToStun = 5;
    public Entity hatDoc;
    /// <summary>Seeds at once ("số hạt").</summary>
    public int soHat = 4;
    /// <summary>How far away it notices the hero ("phạm vi").</summary>
    public float phamVi = 15;
    public Transform firePoint;
    public float minForce = 300, maxForce = 600, minAngle = 45, maxAngle = 135;
    internal bool stunning;
    internal float timeFire, timeStun;

    private float _cutAgain;

    public CayDuoiDat()
    {
        hp = 4;
        firstDelay = 0.6f;
    }

    protected override void Started()
    {
        base.Started();
        timeFire = Time.Now;
        stunning = false;
    }

    protected override void Frame()
    {
        if (IsAwake())
            Watch();
        else
            working = false;
        if (!stunning || Time.Now <= timeStun)
            return;
        stunning = false;
        hp = hpChuan;
    }

    public void Hit()
    {
        if (!working)
            return;
        if (hp > 1)
        {
            hp--;
            return;
        }
        working = false;
        stunning = true;
        timeStun = Time.Now + timeToStun;
        Close();
    }

    /// <summary>Near by he has only his blade, which sweeps over it several times.</summary>
    public void DashOver2()
    {
        if (Time.Now < _cutAgain)
            return;
        _cutAgain = Time.Now + CutSeconds;
        Hit();
    }

    /// <summary>Lets the seeds go ("nhả hạt"): its movement tells when.</summary>
    public void NhaHat()
    {
        for (var i = 0; i < soHat; i++)
        {
            var seed = Scene.Copy(hatDoc, firePoint.Position, Quaternion.Identity);
            firePoint.Angles = new Vector3(0, 0, Rng.Float(minAngle, maxAngle));
            seed.Need<Body>().AddForce(firePoint.Right.Flat() * Rng.Float(minForce, maxForce));
            seed.Destroy(SeedSeconds);
        }
    }

    private void Watch()
    {
        if (MathF.Abs(Transform.Position.X - Hero.Transform.Position.X) > phamVi)
        {
            if (working && !stunning)
                Close();
            working = false;
        }
        else if (working)
        {
            if (Time.Now > timeFire)
                PhunDoc();
        }
        else if (!stunning)
        {
            working = true;
            Open();
            timeFire = Time.Now + firstDelay;
        }
    }

    /// <summary>Sprays its poison ("phun độc").</summary>
    private void PhunDoc()
    {
        anim.Set("Attack");
        timeFire = Time.Now + timeToFire;
    }
}
