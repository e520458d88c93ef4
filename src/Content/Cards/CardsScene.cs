using Duskfable.Content.Screens;

namespace Duskfable.Content.Cards;

/// <summary>The card table alone: hands come without end, and every third pick clears the column.</summary>
public static class CardsScene
{
    public const string Name = "cards";

    public static void Build()
    {
        var reroll = CardTable.Reroll();
        var screen = CardTable.Build(1, reroll, Kit.Box("nothing", 0, 0));
        screen.rerollButton = reroll.Need<Button>();
        (screen.BossLevel, screen.BossSkillSlots) = (true, 3);
        var cards = CardDeck.Cards.abilityList.Concat(CardDeck.Upgrades.abilityList);
        var pool = cards.Select((card, i) => new CardInfo(card.Name, card.abilityIcon, card.Description, (CardRarity)(i % 4))).ToArray();
        Scene.Add(Kit.Screen("Wall", 0, Kit.Box("wall").Filling().With(new Gradient { top = Palette.Hex(0x5A3A78), bottom = Palette.Hex(0x271946) })));
        Scene.Add(screen.Entity.With(new TarvoDemo { screen = screen, pool = pool }));
    }
}
