namespace Duskfable.Game;

/// <summary>What the campaign's chapters and stages are called, and what is told while one is set up.</summary>
public record CampaignInfo
{
    public ChapterInfo[] chapters = [];
    public StageInfo[] stages = [];
    public string[] loading = [];
}
