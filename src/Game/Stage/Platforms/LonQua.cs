namespace Duskfable.Game;

/// <summary>A platform that the hero slips through ("lộn qua") while he dashes.</summary>
public class LonQua : Component
{
    private const float OpenSeconds = 0.5f;

    public Collider coll;
    public bool isLon;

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

    /// <summary>It carries again.</summary>
    public void LonLaiDe()
    {
        coll.Running = true;
        isLon = false;
    }
}
