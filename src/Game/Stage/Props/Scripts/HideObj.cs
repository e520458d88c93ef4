namespace Duskfable.Game;

/// <summary>Is seen for a while and hands over to the next: a chain of them shows one after another.</summary>
public class HideObj : Component
{
    public float TimeToHide = 2, ShowDelayTime = 0.5f;
    public Entity? NextObj;

    protected override void Enabled() => CallLater(nameof(Hide), TimeToHide);

    public void Hide()
    {
        CallLater(nameof(ShowNext), ShowDelayTime);
        Entity.Active = false;
    }

    public void ShowNext() => Optional.Show(NextObj);
}
