namespace Duskfable.Content;

/// <summary>The sheet of a talk: it is there as long as somebody speaks, in place of the play controls.</summary>
public sealed class TalkScreen : Component
{
    public CutSceneManager talk = null!;
    public Entity screen = null!;

    protected override void Started() => talk.uiCanvas = talk.uiCanvas.Alive() ?? MainEventsLog.Instance.PlayCanvas;

    protected override void LateFrame()
    {
        var speaks = talk.nameText.Entity.Active;
        if (screen.Active == speaks)
            return;
        screen.Active = speaks;
        // The end of the talk gives them back.
        if (speaks)
            talk.uiCanvas.Active = false;
    }
}
