namespace Duskfable.Content;

/// <summary>Boards on which the player decides how it goes on.</summary>
public static partial class Kit
{
    /// <summary>
    /// A board that asks: its title above, its answers below, and between them what is held besides. On lit paper when it has an accent.
    /// </summary>
    public static Entity Board(string title, float width, float height, Accent? lit, params ReadOnlySpan<Entity> answers)
    {
        var sheet = lit is { } accent ? LitSheet("board", width, height, accent) : Panel("board", width, height);
        return sheet.At(Spot.Middle).Holding(
            NameText(title, lit is null ? Palette.Moon : Palette.Ink).At(Spot.Top, 0, 52),
            Column(20, answers).At(Spot.Bottom, 0, 54));
    }

    /// <summary>
    /// The answers of this board are paid for, decide something or take away what there is to read. So it doesn't listen at once to hands that still
    /// fight, nor to those that press on.
    /// </summary>
    /// <param name="first">It goes first if the player can pay it.</param>
    public static Entity AfterThought(this Entity board, Entity? first = null)
    {
        var keys = board.GetDown<MenuKeys>(withInactive: true)!;
        keys.takesThought = true;
        keys.firstButton = first?.Need<Button>();
        return board;
    }

    /// <summary>One answer of a board; its button is named after what it does.</summary>
    public static Entity Answer(Component who, string operation, string text, Accent colour = Accent.Quiet, Entity? price = null, float textSize = 44) =>
        Button(operation, text, colour, 640, price: price, textSize: textSize).OnClick(who, operation);
}
