namespace Duskfable.Game;

/// <summary>Notes for tools that place the people of a quest: whom this was made for, and after which pattern. The game doesn't read them.</summary>
public class QuestSceneActorBinding : Component
{
    public int questId;
    public string actorId = "", sourceTemplatePath = "";
}
