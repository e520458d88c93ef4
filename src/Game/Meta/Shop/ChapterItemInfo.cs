namespace Duskfable.Game;

/// <summary>The pack of a chapter: so many gems, so much gold and material, and so many rare keys.</summary>
public class ChapterItemInfo : Ware
{
    public int gem, gold, mat, key;
}
