namespace Duskfable.Game;

/// <summary>The protective ring ("vòng bảo vệ") around the hero. It ends with a flash of light.</summary>
public class VongBaoVe : Component
{
    private static readonly Vector3 OutOfSight = new(100, 100, 0);

    public ParticleSystem particleCyrcle;
    /// <summary>It shows until then, in game time.</summary>
    public float timeBV;
    public NinjaMovementScript Hero;
    /// <summary>It has been taken down.</summary>
    public bool remove;

    protected override void Started()
    {
        timeBV = Time.Now - 1;
        remove = false;
        Hero = NinjaMovementScript.Instance;
    }

    protected override void PhysicsStep()
    {
        if (timeBV > Time.Now)
            Transform.Position = Hero.duing && Hero.Body_ != null ? Hero.Body_.Position : Hero.Transform.Position;
        else if (!remove)
            TakeDown();
    }

    /// <summary>Shows the ring for so many seconds.</summary>
    public void BV(float t)
    {
        timeBV = Time.Now + t;
        remove = false;
        Transform.Position = Hero.Transform.Position;
        particleCyrcle.Play();
    }

    public void playerDie() => timeBV = Time.Now;

    private void TakeDown()
    {
        remove = true;
        if (MainEventsLog.Instance.effController.LightParticle.Alive() is { } light)
        {
            light.Transform.Position = Transform.Position;
            light.Play();
        }
        Transform.Position = OutOfSight;
        particleCyrcle.Stop();
    }
}
