namespace Duskfable.Game;

/// <summary>The place before a perch: it shows the action button and lets go of it when it is pressed.</summary>
public class MocTreoStart : ActionProp
{
    public float delayBung;

    public void ActiveNow()
    {
        if (NinjaMovementScript.Instance.IsGrounded)
            CallLater(nameof(DoIt), delayBung);
    }

    protected override void Release()
    {
        base.Release();
        Log.Info("out");
    }

    public void DoIt() => Stage.ActiveOut();
}
