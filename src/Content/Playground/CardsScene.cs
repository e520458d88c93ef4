namespace Duskfable.Content;

/// <summary>The card table alone: hands come without end, and every third pick clears the column.</summary>
public static class CardsScene
{
    public const string Name = "cards";

    public static void Build()
    {
        var reroll = CardTable.Reroll();
        var column = CardTable.Column();
        var screen = CardTable.Build(ScreenLayer.Cards, reroll, column);
        screen.content.Holding(Kit.Panel("picked", 424, 640).At(Spot.TopLeft, 1440, 56).Holding(
            Kit.Heading("Picked").At(Spot.TopLeft, 36, 40),
            column.Entity.At(Spot.Top, 0, 160)));
        screen.rerollButton = reroll.Need<Button>();
        screen.BossLevel = true;
        screen.BossSkillSlots = 3;
        var pool = CardDeck.All.Select((card, i) => new CardInfo(card.Name, card.abilityIcon, card.Description, (CardRarity)(i % 4)));
        Scene.Add(Kit.Screen("Wall", ScreenLayer.Wall, Wall()));
        Scene.Add(screen.Entity.With(new TarvoDemo { screen = screen, pool = [.. pool] }));
    }

    /// <summary>What hangs behind cards without a stage.</summary>
    internal static Entity Wall() =>
        Kit.Box("wall").Filling().With(new Gradient { top = Palette.Hex(0x5A3A78), bottom = Palette.Hex(0x271946) });
}
