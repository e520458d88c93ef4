namespace Duskfable.Game;

/// <summary>The place before a perch: it shows the action button and lets go of it when it is pressed.</summary>
public class MocTreoStart : Component
{
    public float delayBung;
    public MainEventsLog mainEvent;
    public bool activeed;

    protected override void Started() => mainEvent = MainEventsLog.Instance;

    protected override void TriggerEnter(Collider other)
    {
        if (activeed || other.Tag != GameTags.Player)
            return;
        activeed = true;
        OpenRequest();
    }

    protected override void TriggerExit(Collider other)
    {
        if (!activeed || other.Tag != GameTags.Player)
            return;
        activeed = false;
        mainEvent.ActiveOut();
        Log.Info("out");
    }

    public void OpenRequest() => mainEvent.ActiveIn(Entity);

    public void ActiveNow()
    {
        if (NinjaMovementScript.Instance.IsGrounded)
            CallLater(nameof(DoIt), delayBung);
    }

    public void DoIt() => mainEvent.ActiveOut();
    public void RemoveCollider() { }
}
