namespace Duskfable.Game;

/// <summary>A bubble over a reward that says what it is.</summary>
public class ItemDescriberManager : Component
{
    public static ItemDescriberManager Instance { get => field.Alive()!; private set; }

    public Bubble boardObject;
    public Label boardTextUI, descriptionBoardTextUI;
    /// <summary>By <see cref="BoardItemType"/>.</summary>
    public string[] textItemUI = [], descriptionItemUI = [];

    protected override void Created() => Instance = this;

    public void SetBoard(Transform at, BoardItemType kind)
    {
        AudioManager.Instance?.PlayVFXMusicUI(VFX_Music_UI.ButtonClick);
        boardTextUI.Text = textItemUI[(int)kind];
        descriptionBoardTextUI.Text = descriptionItemUI[(int)kind];
        boardObject.ShowOver((RectTransform)at);
    }

    public void SetBoardOff() => boardObject.Hide();
}
