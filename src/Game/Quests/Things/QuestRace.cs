namespace Duskfable.Game;

/// <summary>The finish of a race: whoever has promised to be there first, and isn't, has failed his errand.</summary>
public class QuestRace : Component
{
    public int questId;
    /// <summary>Only then does it count.</summary>
    public string stageId = "";
    /// <summary>Who else is on the way here.</summary>
    public Entity? rival;

    private float Finish => Transform.Position.X;

    protected override void Frame()
    {
        if (NinjaMovementScript.Instance.Transform.Position.X > Finish)
            Running = false;
        else if (rival.Alive() is { } other && other.Transform.Position.X > Finish)
        {
            Running = false;
            if (QuestController.Instance.Alive() is { } quests && quests.GetState(questId) == QuestState.Active && quests.GetCurrentStageId(questId) == stageId)
                quests.FailQuest(questId);
        }
    }
}
