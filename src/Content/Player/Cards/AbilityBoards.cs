namespace Duskfable.Content;

/// <summary>The two boards that hang at the right edge: what he has picked, and what still waits for him.</summary>
internal static class AbilityBoards
{
    private const int Columns = 5;
    private const int Rows = 4;
    private const float Width = 424;
    private const float Left = 1440;
    private const float SlotSize = 60;
    private const float Gap = 0.2f * SlotSize;

    /// <summary>Every ability of this run, beside the cards on offer and beside the pause board.</summary>
    public static Entity Picked(MainEventsLog stage, GameplayUI hud, CardSelectScreen table)
    {
        hud.skill_Slot = AbilityPaper.Slot(SlotSize, out _).At(Spot.TopLeft).With(new Button());
        stage.abiCollectCanvas = Kit.Box("icons").Filling();
        var places = Kit.Box("places", Columns * (SlotSize + Gap), Rows * (SlotSize + Gap)).Holding(EmptySlots(), stage.abiCollectCanvas);

        var row = Kit.Box("row").Filling().With(new Group()).Holding(table.pickedColumn!.Entity.At(Spot.Middle));
        var abilities = new PickedAbilities { table = table, row = row.Need<Group>() };
        var count = Kit.Number("", Palette.Mist, 30);
        abilities.count = count.Need<Label>();
        var board = Kit.Panel("picked", Width, 960).At(Spot.TopLeft, Left, 56).Holding(
            Kit.Heading("Your abilities").At(Spot.TopLeft, 36, 40), count.At(Spot.TopRight, 40, 50), places.At(Spot.Top, 6, 124),
            Kit.Recess("recess", 360, 462).At(Spot.Bottom, 0, 40).Holding(About(abilities), row));
        var screen = Kit.Screen("Picked", ScreenLayer.Wallet, board).Hidden();
        abilities.board = new PaperPanel { screen = screen };
        board.With(abilities.board);
        hud.Entity.With(abilities);
        return screen;
    }

    /// <summary>Empty slots, as far apart as the icons that will cover them.</summary>
    private static Entity EmptySlots()
    {
        var slots = new Entity[Columns * Rows];
        for (var i = 0; i < slots.Length; i++)
            slots[i] = Kit.EmptySlot(SlotSize);
        return Kit.Grid(Columns, SlotSize, Gap, slots).At(Spot.TopLeft);
    }

    /// <summary>One ability with its name and what it does.</summary>
    private static Entity About(PickedAbilities abilities)
    {
        var name = Kit.Heading("").Sized(336, 48).Aligned(TextAlign.Centre);
        var words = Kit.Words("", Palette.Mist, 26).Sized(320, 110).Aligned(TextAlign.Centre, VerticalAlign.Top);
        (abilities.name, abilities.words) = (name.Need<Label>(), words.Need<Label>());
        abilities.name.Wrap = false;
        abilities.name.Shrinks = true;
        abilities.name.FontSize = 36;
        abilities.crest = Kit.Picture("screens/crest", 150);
        abilities.window = AbilityPaper.Window(200, out abilities.icon);
        abilities.about = Kit.Box("about").Filling().Holding(
            abilities.crest.At(Spot.Top, 0, 84), abilities.window.At(Spot.Top, 0, 32), name.At(Spot.Top, 0, 250), words.At(Spot.Top, 0, 312));
        return abilities.about;
    }

    /// <summary>Hangs at the side from the moment of the win on, and beside the board of the won stage: the rare abilities, to look forward to.</summary>
    public static Entity Ahead(MainEventsLog stage)
    {
        const float height = 380;
        var amount = Kit.Number("").At(Spot.BottomRight);
        var cell = AbilityPaper.Slot(SlotSize, out var icon).At(Spot.TopLeft).Holding(amount)
            .With(new ReceiveItemSlot { itemIcon = icon, amountText = amount.Need<Label>() });

        var title = Kit.Heading("Rare abilities").At(Spot.Top, 0, 40);
        var board = Kit.Panel("abilities ahead", Width, height).At(Spot.Top).With(new PaperPanel()).Hidden().Holding(
            title, Kit.Words("Any of them may be dealt.", Palette.Mist, 24).At(Spot.Top, 0, 112));
        var rare = CardDeck.All.Where(card => card.rareAbilities);
        var place = Kit.Box("place", Width, height).At(Spot.TopLeft, Left, 150).Holding(board).With(new UnlockSkillUI
        {
            unlockSkillObjects = new UnlockSkillObjects
            {
                abilityList = [.. rare.Select(card => new SkillUnlock { abilityName = card.Name, spriteSkill = card.abilityIcon })],
            },
            unlockSkillPrefab = cell,
            unlockTextTitle = title.Rect(),
            unlockCanvas = board,
        });
        // At a pause the abilities that were picked hang there.
        return Kit.Screen("Abilities ahead", ScreenLayer.Talk, place)
            .With(new Group(), new ShownWhile { holds = () => !stage.PauseCanvas.Active }, new RisesWithBoard { board = stage.FinishCavas });
    }
}
