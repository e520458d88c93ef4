namespace Duskfable.Game;

/// <summary>Lines of which one set is drawn.</summary>
public class DialogueLineSet
{
    public string name = "";
    public List<DialogueLine> lines = [];
}
