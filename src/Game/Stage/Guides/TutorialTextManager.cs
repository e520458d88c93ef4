namespace Duskfable.Game;

/// <summary>Types the lines of a lesson. Each waits until the player has done what it asks.</summary>
public class TutorialTextManager : Component
{
    public string[] inventoryText = [];
    public Label textTutorialShow;
    public Entity textPanel;
    /// <summary>Seconds a letter.</summary>
    public float textSpeed = 0.03f;
    /// <summary>The line is complete; the player wants it at once; he has done his step.</summary>
    internal bool isNextText, isSkipCurrentText, isNextTextFinger;

    public void ReadTextInventory() => Run(Type());

    /// <summary>The first press completes the line.</summary>
    public void NextTextButton()
    {
        if (isSkipCurrentText)
            isNextText = true;
        else
            isSkipCurrentText = true;
    }

    public void SetNextTextFinger() => isNextText = isSkipCurrentText = isNextTextFinger = true;

    private IEnumerator<Wait> Type()
    {
        textPanel.Active = true;
        foreach (var line in inventoryText)
        {
            textTutorialShow.Text = "";
            isNextText = isSkipCurrentText = isNextTextFinger = false;
            for (var letters = 1; letters <= line.Length && !isSkipCurrentText; letters++)
            {
                textTutorialShow.Text = line[..letters];
                yield return Wait.Seconds(textSpeed);
            }
            textTutorialShow.Text = line;
            isNextText = true;
            yield return Wait.Until(() => isNextText && isNextTextFinger);
        }
    }
}
