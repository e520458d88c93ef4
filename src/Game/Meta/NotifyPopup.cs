namespace Duskfable.Game;

/// <summary>A short message.</summary>
public class NotifyPopup : Component
{
    public Label notifyText;

    public void SetText(string text) => notifyText.Text = text;
}
