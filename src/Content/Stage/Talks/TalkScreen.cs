namespace Duskfable.Content;

/// <summary>The sheet of a talk: it is there as long as somebody speaks, in place of the play controls.</summary>
public sealed class TalkScreen : Component
{
    public CutSceneManager talk = null!;
    public Entity screen = null!;
    /// <summary>The other one's name; without one he is a stranger.</summary>
    public string? speaker;

    protected override void Started() => talk.uiCanvas = talk.uiCanvas.Alive() ?? MainEventsLog.Instance.PlayCanvas;

    protected override void LateFrame()
    {
        if (speaker is not null && talk.nameText.Text == "Quai 1")
            talk.nameText.Text = speaker;
        var speaks = talk.nameText.Entity.Active;
        if (screen.Active == speaks)
            return;
        screen.Active = speaks;
        // The end of the talk gives them back.
        if (speaks)
            talk.uiCanvas.Active = false;
    }
}
