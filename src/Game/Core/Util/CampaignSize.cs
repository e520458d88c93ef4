namespace Duskfable.Game;

/// <summary>How long the campaign is.</summary>
public static class CampaignSize
{
    public const int Chapters = 4;
    public const int StagesInChapter = 15;
    public const int Stages = Chapters * StagesInChapter;
}
