namespace Duskfable.Content;

/// <summary>Whoever steps up to the beaten boss hears him out, once, and may go.</summary>
internal sealed class Farewell : Component
{
    public EventList Heard { get; } = new();

    protected override void Created()
    {
        var speaker = Need<QuestNPC>();
        speaker.onStartDialogue.Add(() => GetUp<Animator>()?.Set("Talk"));
        speaker.onEndDialogue.Add(LetGo);
    }

    private void LetGo()
    {
        Need<Collider>().Running = false;
        Heard.Raise();
    }
}
