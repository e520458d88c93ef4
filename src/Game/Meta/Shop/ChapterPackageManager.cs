namespace Duskfable.Game;

/// <summary>A card that shows a pack: the storyteller's box of a chapter, or an offer.</summary>
public class ChapterPackageManager : Component
{
    public Label chapterCount, title, line;
    /// <summary>How much of each of its four things.</summary>
    public Label[] itemText = [];
    /// <summary>What these are, where that changes from pack to pack.</summary>
    public Image[] itemIcon = [];
    public Image packageImage;
    public Label price;
    /// <summary>Takes the place of the button.</summary>
    public Entity soldOutImage;
    public Entity buyButton;

    public void ShowSoldOut(bool soldOut)
    {
        soldOutImage.Active = soldOut;
        buyButton.Active = !soldOut;
    }
}
