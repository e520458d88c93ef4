namespace Duskfable.Game;

/// <summary>A thing that is there or not, as the quests have gone.</summary>
public class QuestWorldObject : Component
{
    public string objectId = "";
    /// <summary>What is shown and hidden; this thing itself when nothing is set.</summary>
    public Entity target;
    /// <summary>Whether the thing is there as long as no quest has changed it.</summary>
    public bool defaultActive = true;

    protected override void Enabled() => QuestController.Instance?.ApplyWorldObject(this);

    public void Apply(bool active) => (target.Alive() ?? Entity).Active = active;
}
