namespace Duskfable.Game;

/// <summary>
/// A perch to sit on ("ngồi") or to hang from ("treo"). The hero takes it by its trigger, coming from above; it is solid only while
/// he is on it.
/// </summary>
public class MocNgoi : Component
{
    private const float Reach = 1;

    public enum CucStyle { CucNgoi, CucTreo }

    public CucStyle Style;
    /// <summary>The place where the hero sits.</summary>
    public Transform NgoiVaoDay;
    /// <summary>Tagged "SitAble" or "TreoAble".</summary>
    public Collider TriggerNgoi;
    /// <summary>Solid.</summary>
    public Collider CollNgoi;

    internal bool active = true, ColNgoiEnable;
    internal NinjaMovementScript Hero;

    protected override void Started()
    {
        Hero = NinjaMovementScript.Instance;
        Arm(true);
    }

    protected override void PhysicsStep()
    {
        if (MathF.Abs(Hero.Transform.Position.X - Transform.Position.X) > Reach)
            return;
        if (Hero.SitCheckPos.Position.Y <= NgoiVaoDay.Position.Y)
        {
            if (active)
                Arm(false);
            return;
        }
        if (!active && Hero.myRigid2D.Velocity.Y <= 0)
            Arm(true);
        if (!ColNgoiEnable && (Style == CucStyle.CucNgoi ? Hero.Sitting : Hero.Treoing))
            ColNgoiEnable = CollNgoi.Running = true;
    }

    private void Arm(bool armed)
    {
        active = TriggerNgoi.Running = armed;
        ColNgoiEnable = CollNgoi.Running = false;
    }
}
