namespace Duskfable.Game;

/// <summary>A platform that the hero slips through ("lộn qua") while he dashes.</summary>
public class LonQua : Component
{
    private const float OpenSeconds = 0.5f;
    private const float SecondsBetweenLooks = 0.05f;
    /// <summary>Who stands on top reaches so deep into it.</summary>
    private const float Tread = 0.12f;

    internal Collider coll;
    internal bool isLon;

    protected override void Created() => coll = Need<Collider>();

    protected override void Frame()
    {
        if (NinjaMovementScript.Instance.dashing)
            DashDown();
    }

    public void DashDown()
    {
        if (isLon)
            return;
        isLon = true;
        coll.Running = false;
        CallLater(nameof(LonLaiDe), OpenSeconds);
    }

    /// <summary>It carries again, and never closes on him while he slips through.</summary>
    public void LonLaiDe()
    {
        if (HoldsHero())
        {
            CallLater(nameof(LonLaiDe), SecondsBetweenLooks);
            return;
        }
        coll.Running = true;
        isLon = false;
    }

    protected bool HoldsHero()
    {
        var hero = NinjaMovementScript.Instance.boxColl.Bounds;
        return coll.Bounds.Overlaps(hero with { Min = hero.Min + new Vector2(0, Tread) });
    }
}
