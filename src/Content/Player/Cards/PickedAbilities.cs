namespace Duskfable.Content;

/// <summary>
/// The board with all abilities of this run. It hangs beside the cards on offer and beside the pause board, and says what the ability under
/// the pointer does, or else the latest one.
/// </summary>
internal sealed class PickedAbilities : Component
{
    private const string Nothing = "The abilities you choose hang here.";

    public CardSelectScreen table = null!;
    public PaperPanel board = null!;
    public Label count = null!, name = null!, words = null!;
    /// <summary>The large picture, and what is there while there is none.</summary>
    public Image icon = null!;
    public Entity window = null!, crest = null!;
    /// <summary>What is told of an ability.</summary>
    public Entity about = null!;
    /// <summary>In its place, while the first cards are chosen: the slots into which they fly.</summary>
    public Group row = null!;

    private (int Count, Entity? Shown) _told = (-1, null);

    /// <summary>The column is of use where cards are dealt; elsewhere only a gift can hang here.</summary>
    private static bool IsOfUse => MainEventsLog.Instance.DealsCards || Icons is { ChildCount: > 0 };
    private bool GathersCards => table is { IsVisible: true, BossLevel: true } && !AbilityManagerUI.Instance.isFirstAbitlyPick
        && (table.BossSkillSlots > 1 || table.PickedSkills.Count > 0);
    private static Entity? Icons => MainEventsLog.Instance?.abiCollectCanvas.Alive();

    /// <summary>How often he has taken the card with this icon.</summary>
    public static int Held(Sprite? icon)
    {
        var held = 0;
        if (icon is not null && Icons is { } icons)
            for (var i = 0; i < icons.ChildCount; i++)
                if (IconOf(icons.Child(i)).Sprite == icon)
                    held++;
        return held;
    }

    protected override void LateFrame()
    {
        if (table is { IsVisible: true, contentGroup.Alpha: 1 } || MainEventsLog.Instance.PauseCanvas.Active && IsOfUse)
            board.Open();
        else
            board.Close();
        if (!board.IsOpen || Icons is not { } icons)
            return;
        about.Active = !GathersCards;
        row.Alpha = about.Active ? 0 : 1;
        Tell(icons);
    }

    private void Tell(Entity icons)
    {
        var shown = icons.ChildCount == 0 ? null : icons.Child(icons.ChildCount - 1);
        for (var i = 0; i < icons.ChildCount; i++)
            if (icons.Child(i).Get<Button>() is { Hovered: true })
                shown = icons.Child(i);
        if (_told == (icons.ChildCount, shown))
            return;
        _told = (icons.ChildCount, shown);

        count.Text = icons.ChildCount > 0 ? icons.ChildCount.ToString() : "";
        icon.Sprite = shown is null ? null : IconOf(shown).Sprite;
        (window.Active, crest.Active) = (shown is not null, shown is null);
        var card = CardDeck.Find(icon.Sprite);
        (name.Text, words.Text) = (card?.Name ?? "", card?.Description ?? Nothing);
    }

    private static Image IconOf(Entity slot) => slot.Child(0).Need<Image>();
}
