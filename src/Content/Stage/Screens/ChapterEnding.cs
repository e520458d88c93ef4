using System.Globalization;

namespace Duskfable.Content;

/// <summary>How a chapter ends: what lies ahead, and who was helped on the way. It stands on the board of its last stage.</summary>
internal sealed class ChapterEnding : Component
{
    private Label _words = null!;
    private int _chapter;

    /// <summary>Null where no chapter ends.</summary>
    public static Entity? Build(MainEventsLog stage)
    {
        if (EndingWith(stage) is not (> 0 and var chapter))
            return null;
        var words = Kit.Words("", Palette.Ink, 28).Sized(820, 116).Aligned(TextAlign.Centre);
        return words.With(new ChapterEnding { _words = words.Need<Label>(), _chapter = chapter });
    }

    /// <summary>The chapter whose last stage this is; 0 where none ends.</summary>
    public static int EndingWith(MainEventsLog stage) =>
        !stage.IsDungeon && int.TryParse(stage.currentLevel, CultureInfo.InvariantCulture, out var number) && number % CampaignManager.LEVEL_PER_CHAP == 0
            ? number / CampaignManager.LEVEL_PER_CHAP : 0;

    protected override void Enabled()
    {
        NPCProfileProgress.RefreshFromQuestSave(false);
        var helped = Assets.Get<NPCProfileDatabase>(QuestFiles.Faces)!.GetSortedProfiles()
            .Where(profile => profile.chapter == _chapter && NPCProfileProgress.IsEndingUnlocked(profile)).Select(profile => profile.displayName).ToArray();
        _words.Text = Campaign.Names().chapters[_chapter - 1].end + (helped.Length > 0 ? $"\nYou helped {Enumeration.Of(helped)}." : "");
    }
}
