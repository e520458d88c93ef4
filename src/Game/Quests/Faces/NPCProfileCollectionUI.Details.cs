namespace Duskfable.Game;

/// <summary>The chosen one's page.</summary>
public partial class NPCProfileCollectionUI
{
    public Entity lockedDetailObject, unlockedDetailObject;
    public Image portraitImage;
    public Label nameText, titleText, biographyText;
    /// <summary>How it ended; hidden as long as it has not.</summary>
    public Entity endingRoot, endingImageRoot;
    public Label endingTitleText, endingText;
    public Image endingImage;
    public ScrollView storyScrollRect;

    private void ShowDetails(NPCProfileData? profile)
    {
        var isUnlocked = NPCProfileProgress.IsUnlocked(profile);
        unlockedDetailObject.Active = isUnlocked;
        lockedDetailObject.Active = profile is not null && !isUnlocked;
        if (isUnlocked)
        {
            portraitImage.Sprite = profile!.portrait;
            portraitImage.Entity.Active = profile.portrait is not null;
            nameText.Text = profile.displayName;
            titleText.Text = profile.storyTitle;
            biographyText.Text = profile.biography;
        }
        ApplyEnding(NPCProfileProgress.GetUnlockedEnding(profile));
    }

    private void ApplyEnding(NPCProfileEndingDefinition? ending)
    {
        endingRoot.Active = ending is not null;
        endingTitleText.Text = ending?.title ?? "";
        endingText.Text = ending?.text ?? "";
        endingImage.Sprite = ending?.image;
        endingImageRoot.Active = ending?.image is not null;
        // The story is as high as its words, and begins at its top.
        storyScrollRect.Content!.Entity.Need<Layout>().Now();
        storyScrollRect.ToTop();
    }
}
