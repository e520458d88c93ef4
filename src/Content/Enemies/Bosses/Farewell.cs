namespace Duskfable.Content;

/// <summary>Whoever steps up to the beaten boss hears him out, and may go.</summary>
internal sealed class Farewell : HeroTrigger
{
    public EventList Heard { get; } = new();

    protected override void Entered()
    {
        SwitchOff();
        GetUp<Animator>()?.Set("Talk");
        Heard.Raise();
    }
}
