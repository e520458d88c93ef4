namespace Duskfable.Game;

/// <summary>A thing that is there or not, as the quests have gone. It sits on a holder that is always there.</summary>
public class QuestWorldObject : Component
{
    public string objectId = "";
    public Entity target;
    public bool defaultActive = true;

    protected override void Enabled()
    {
        target ??= Entity;
        QuestController.Instance.Alive()?.ApplyWorldObject(this);
    }

    public void Apply(bool active) => (target ?? Entity).Active = active;
}
