namespace Duskfable.Game;

/// <summary>One page of the album: a face and a name, or a shadow.</summary>
public class NPCProfileEntryUI : Component
{
    public Button button;
    public Image portraitImage;
    public Label nameText, storyTitleText;
    public Entity unlockedBackgroundObject, lockedBackgroundObject, lockedObject, unreadObject, unlockedSelectedObject, lockedSelectedObject;

    public Entity selectedObject { get => unlockedSelectedObject; set => unlockedSelectedObject = value; }

    private NPCProfileData? _profile;
    private Action<NPCProfileData>? _onSelected;
    private bool _isUnlocked, _isSelected;

    protected override void Created() => button.Clicked.Add(HandleClick);

    public void Bind(NPCProfileData profile, Sprite lockedPortrait, Action<NPCProfileData> selectedCallback)
    {
        _profile = profile;
        _onSelected = selectedCallback;
        _isUnlocked = NPCProfileProgress.IsUnlocked(profile);
        nameText.Text = _isUnlocked && profile.displayName.Length > 0 ? profile.displayName : "???";
        storyTitleText.Text = _isUnlocked ? profile.storyTitle : "";
        portraitImage.Sprite = _isUnlocked ? profile.portrait : lockedPortrait;
        portraitImage.Entity.Active = portraitImage.Sprite is not null;
        lockedObject.Active = !_isUnlocked;
        SetUnread(_isUnlocked && !NPCProfileProgress.IsSeen(profile));
        SetSelected(false);
    }

    public void SetUnread(bool value) => unreadObject.Active = value;

    public void SetSelected(bool value)
    {
        _isSelected = value;
        RefreshBackgroundState();
    }

    public void RefreshBackgroundState()
    {
        unlockedBackgroundObject.Active = _isUnlocked && !_isSelected;
        lockedBackgroundObject.Active = !_isUnlocked && !_isSelected;
        unlockedSelectedObject.Active = _isUnlocked && _isSelected;
        lockedSelectedObject.Active = !_isUnlocked && _isSelected;
    }

    private void HandleClick()
    {
        if (_profile is not null)
            _onSelected?.Invoke(_profile);
    }
}
