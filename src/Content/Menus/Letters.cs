namespace Duskfable.Content;

/// <summary>Who wrote? The mailbox.</summary>
internal static class Letters
{
    private const float Width = 880;
    private const float TextWidth = 816;

    /// <summary>By the order of <see cref="ItemUniversalID"/>; everything else comes in a chest.</summary>
    private static readonly string[] Rewards = ["gem", "gold", "energy", "scroll", "whetstone", "key", "rare-key", "chest"];

    public static Entity Box()
    {
        var panel = Kit.Panel("Letters", 1000, 830).At(Spot.Middle);
        var screen = Kit.Popup("LettersCanvas", ScreenLayer.Popups, panel, escape: "CloseLetters");
        var letter = Template();
        var list = Kit.Column(20, letter);
        var nothing = Kit.Words("No letters today.", Palette.Mist).Hidden();
        var close = Kit.Button("CloseLetters", "Close", Accent.Quiet, 320, 92, textSize: 38)
            .OnClick(panel.Need<PaperPanel>(), nameof(PaperPanel.Close));
        panel.Holding(
            Kit.Heading("Letters").At(Spot.Top, 0, 40),
            Kit.Scroll("letters", 920, 560, list).At(Spot.Top, 0, 120), nothing.At(Spot.Middle),
            close.At(Spot.Bottom, 0, 36));
        panel.With(new LetterBox
        {
            template = letter.Need<Letter>(), list = list, nothing = nothing,
            rewards = [.. Rewards.Select(icon => Kit.Sprite("icons/" + icon))],
        });
        return screen.Hidden();
    }

    private static Entity Template()
    {
        var title = Lines(Kit.Heading("", Palette.Gold));
        var words = Lines(Kit.Words(""));
        var icon = Kit.Picture("icons/gold", 56);
        var amount = Kit.Number("");
        var take = Kit.Button("Take", "Take", Accent.Ember, 220, 84, textSize: 36);
        var gift = Kit.Row(16, icon, amount, take);

        var letter = new Letter
        {
            title = title.Need<Label>(), words = words.Need<Label>(), reward = icon.Need<Image>(), amount = amount.Need<Label>(),
            gift = gift, take = take.Need<Button>(),
        };
        take.OnClick(letter, nameof(Letter.Take));
        return Kit.Recess("letter", Width, 0).Holding(title, words, gift)
            .With(new Layout { Kind = LayoutKind.Column, Gap = 14, FitContent = true, Padding = (32, 24, 32, 24) }, letter).Hidden();
    }

    /// <summary>As many lines as the words need.</summary>
    private static Entity Lines(Entity text)
    {
        text.Need<Label>().Wrap = true;
        text.Rect().Size = new Vector2(TextWidth, 0);
        return text;
    }
}
