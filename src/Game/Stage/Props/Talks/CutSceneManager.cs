namespace Duskfable.Game;

/// <summary>A dialogue before a fight, typed line by line. A tap completes a line, the next one goes on.</summary>
public class CutSceneManager : Component
{
    private const float LetterSeconds = 0.03f;

    public string[] dialogs = [];
    public Label dialogText, nameText;
    /// <summary>The hero speaks first ("player nói trước").</summary>
    public bool isPlayerNoiTruoc;
    /// <summary>The other one's name; this one is read as "Stranger".</summary>
    public string speaker = "Quai 1";
    /// <summary>The play controls, which are gone while somebody speaks.</summary>
    public Entity uiCanvas;
    public Animator animator;
    internal Routine? currentDialogCour;
    internal bool isTapScreen;
    internal string currentLines = "";

    public bool Speaks => nameText.Entity.Active;

    public void StartDialogue() => Run(Talk());

    public void TapScreen()
    {
        if (currentDialogCour is null)
        {
            isTapScreen = true;
            return;
        }
        Stop(currentDialogCour);
        currentDialogCour = null;
        dialogText.Text = currentLines;
    }

    public void closeDialog()
    {
        Optional.Hide(nameText.Entity, dialogText.Entity);
        // A dying hero gets the controls back with his rebirth.
        uiCanvas.Active = !NinjaMovementScript.Instance.isDieing;
    }

    /// <summary>Takes the play controls away, or gives them back.</summary>
    public void SetUIcanVas() => uiCanvas.Active = !uiCanvas.Active;

    private IEnumerator<Wait> Talk()
    {
        Optional.Show(nameText.Entity, dialogText.Entity);
        NinjaMovementScript.Instance.StopMove();
        for (var i = 0; i < dialogs.Length; i++)
        {
            isTapScreen = false;
            dialogText.Text = "";
            nameText.Text = i % 2 == 0 == isPlayerNoiTruoc ? "Zeus" : speaker;
            if (currentDialogCour is null)
                BeginLine(dialogs[i]);
            yield return Wait.Until(() => isTapScreen);
            yield return Wait.Frame;
        }
        animator.Set("close");
    }

    private void BeginLine(string line)
    {
        currentLines = line;
        var typing = Run(Type(line));
        currentDialogCour = typing.Done ? null : typing;
    }

    private IEnumerator<Wait> Type(string line)
    {
        for (var letters = 1; letters <= line.Length; letters++)
        {
            dialogText.Text = line[..letters];
            yield return Wait.Seconds(LetterSeconds);
        }
        currentDialogCour = null;
    }
}
