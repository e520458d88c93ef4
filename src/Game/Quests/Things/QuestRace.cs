namespace Duskfable.Game;

/// <summary>
/// The finish of a race. Three lights go out one by one while somebody else comes; whoever has promised to be there first, and isn't, has
/// failed his errand.
/// </summary>
public class QuestRace : Component
{
    private const int Lights = 3;

    public int questId;
    /// <summary>Only then does it count.</summary>
    public string stageId = "";
    /// <summary>Who else is on the way here.</summary>
    public Entity? rival, lives;

    private float _start;
    private int _out;

    private float Finish => Transform.Position.X;

    protected override void Started() => _start = rival?.Transform.Position.X ?? 0;

    protected override void Frame()
    {
        if (rival.Alive() is not { } other)
            return;
        var way = (other.Transform.Position.X - _start) / (Finish - _start);
        if (_out < Lights && way * Lights > _out + 1)
            lives.Alive()?.Send(nameof(Life.LifeDown), Lights - ++_out);
        if (way >= 1)
            Lose();
        if (way < 1 && NinjaMovementScript.Instance.Transform.Position.X < Finish)
            return;
        Optional.Set(lives, false);
        Running = false;
    }

    private void Lose()
    {
        if (QuestController.Instance is { } quests && quests.GetState(questId) == QuestState.Active && quests.GetCurrentStageId(questId) == stageId)
            quests.FailQuest(questId);
    }
}
