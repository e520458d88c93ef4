using Duskfable.Content.Screens;

namespace Duskfable.Content.Cards;

/// <summary>The screens of the run's cards, set into the deal and the stage as they are built.</summary>
internal sealed class CardScreens(MainEventsLog stage, AbilityManagerUI deal)
{
    private const int CardOrder = 24, OfferOrder = 26, SignOrder = 12, PickedOrder = 31;
    /// <summary>Play goes on as soon as the cards are gone.</summary>
    private const float SecondsToPlay = 0.6f;

    private readonly GameplayUI _hud = new();

    public Entity[] Build()
    {
        deal.RerollButton = CardTable.Reroll("film").OnClick(deal, nameof(AbilityManagerUI.WatchAdRerollAbility));
        deal.screen = CardTable.Build(CardOrder, deal.RerollButton, CardTable.Column());
        deal.restartDelay = SecondsToPlay;
        deal.mainSlotImageArray = Array.ConvertAll(deal.screen.cards, card => card.icon);
        (_hud.pauseGameUI, _hud.deadUI) = (stage.PauseCanvas, stage.GameOverCanvas);
        return [deal.screen.Entity.With(_hud), Picked(), Offer(), Sign(), Cover(), Ahead()];
    }

    /// <summary>Every card of this run, beside those on offer and beside the pause board.</summary>
    private Entity Picked()
    {
        const float size = 60;
        const int columns = 5, rows = 4;
        var icon = Kit.Item(ITEM_RARITY.Common, "icons/heart", size: size).At(Spot.TopLeft);
        icon.With(new Button(), new CharmPaper { frame = icon.Need<Image>(), icon = icon.Child(0).Need<Image>() });
        _hud.skill_Slot = icon;

        var free = new Entity[columns * rows];
        for (var i = 0; i < free.Length; i++) free[i] = Kit.EmptySlot(size);
        stage.abiCollectCanvas = Kit.Box("icons", 6 * size, rows * 1.2f * size);
        // As far apart as the icons that will cover them.
        var places = Kit.Box("places", 6 * size, rows * 1.2f * size).Holding(Kit.Grid(columns, size, 0.2f * size, free).At(Spot.TopLeft), stage.abiCollectCanvas.At(Spot.TopLeft));

        var (count, name, words) = (Kit.Number("", Palette.Mist, 30), Kit.Heading("").Sized(336, 48).Aligned(TextAlign.Centre), Kit.Words("", Palette.Mist, 26).Sized(320, 110).Aligned(TextAlign.Centre, VerticalAlign.Top));
        (name.Need<Label>().Wrap, name.Need<Label>().Shrinks, name.Need<Label>().FontSize) = (false, true, 36);
        var window = Kit.Rose(ITEM_RARITY.Common, "icons/heart", 200);
        window.With(new CharmPaper { frame = window.Need<Image>(), icon = window.Child(0).Need<Image>(), kind = "rose" });
        var crest = Kit.Picture("screens/crest", 150);
        var about = Kit.Box("about").Filling().Holding(crest.At(Spot.Top, 0, 84), window.At(Spot.Top, 0, 32), name.At(Spot.Top, 0, 250), words.At(Spot.Top, 0, 312));
        var row = Kit.Box("row").Filling().Holding(deal.screen.pickedColumn!.Entity.At(Spot.Middle)).Hidden();
        var board = Kit.Panel("picked", 424, 960).At(Spot.TopLeft, 1440, 56).Holding(
            Kit.Heading("Picked").At(Spot.TopLeft, 36, 40), count.At(Spot.TopRight, 40, 50), places.At(Spot.Top, 6, 124),
            Kit.Recess("recess", 360, 462).At(Spot.Bottom, 0, 40).Holding(about, row));
        var screen = Kit.Screen("Picked", PickedOrder, board).Hidden();
        var panel = new PaperPanel { screen = screen };
        board.With(panel);
        _hud.Entity.With(new PickedCharms
        {
            table = deal.screen, board = panel, count = count.Need<Label>(), name = name.Need<Label>(), words = words.Need<Label>(), window = window, icon = window.Child(0).Need<Image>(), crest = crest, about = about, row = row,
        });
        return screen;
    }

    /// <summary>After the first deal of a stage: one more card for a short film.</summary>
    private Entity Offer()
    {
        var window = Kit.Rose(ITEM_RARITY.Common, "icons/heart", 240);
        window.With(new CharmPaper { frame = window.Need<Image>(), icon = window.Child(0).Need<Image>(), kind = "rose" });
        var name = Kit.NameText("", Palette.Ink).Sized(720, 64).Aligned(TextAlign.Centre);
        name.Need<Label>().Wrap = false;
        (_hud.abilityPowerupIconFirst, _hud.abilityPowerupNameTMPFirst) = (window.Child(0).Need<Image>(), name.Need<Label>());
        deal.freeSpinCanvas = Kit.Popup("FreeCard", OfferOrder, Kit.LitSheet("offer", 820, 800, Accent.Gold).At(Spot.Middle).Holding(
            window.At(Spot.Top, 0, 52),
            name.At(Spot.Top, 0, 306),
            Kit.Words("is yours. Would you like a second charm?", Palette.Dusk).At(Spot.Top, 0, 378),
            Kit.Button("Watch", "Watch a short film", Accent.Gold, 640).At(Spot.Bottom, 0, 196).OnClick(deal, nameof(AbilityManagerUI.WatchAdFreeAbilityButton)),
            Kit.Button("Decline", "On with the play", Accent.Quiet, 640).At(Spot.Bottom, 0, 68).OnClick(deal, nameof(AbilityManagerUI.CloseAdsAbility))), escape: "Decline").Hidden();
        return deal.freeSpinCanvas;
    }

    /// <summary>A slip of paper that names a new card while the fight goes on.</summary>
    private Entity Sign()
    {
        var icon = Kit.Item(ITEM_RARITY.Common, "icons/heart", size: 104);
        var name = Kit.NameText("");
        icon.With(new CharmPaper { frame = icon.Need<Image>(), icon = icon.Child(0).Need<Image>() });
        (_hud.abilityPowerupIcon, _hud.abilityPowerupNameTMP) = (icon.Child(0).Need<Image>(), name.Need<Label>());
        const float seconds = 2.2f, rest = 290;
        var slip = Kit.Row(28, icon, name).At(Spot.Middle).With(new Group(), new Image { Sprite = Kit.Sprite("screens/chip") });
        (slip.Name, slip.Need<Layout>().Padding) = ("slip", (20, 16, 44, 16));
        var clip = new Clip("AbilityUp", seconds,
            ClipTrack.Move("slip", new(0, new Vector2(0, rest + 60)), new(0.25f, new Vector2(0, rest), Ease.OutBack), new(seconds, new Vector2(0, rest))),
            ClipTrack.Alpha("slip", new(0, 0), new(0.15f, 1), new(1.8f, 1), new(seconds, 0)));
        _hud.AbilityUp = new Animator(new AnimatorController("sign") { Clips = [clip] });
        _hud.UiPowerUpCanvas = Kit.Screen("NewCard", SignOrder, slip).With(_hud.AbilityUp).Hidden();
        return _hud.UiPowerUpCanvas;
    }

    /// <summary>Nothing to see; it keeps hands off everything.</summary>
    private Entity Cover()
    {
        _hud.transparentScreen = Kit.Screen("Cover", CardOrder - 1, Kit.Box("cover").Filling().With(new Image { Colour = Color.Transparent, CatchesTouches = true })).Hidden();
        return _hud.transparentScreen;
    }

    /// <summary>When the stage is won: the rarest charms, one by one, to look forward to.</summary>
    private static Entity Ahead()
    {
        const float width = 424, size = 60;
        var amount = Kit.Number("").At(Spot.BottomRight);
        var cell = Kit.Item(ITEM_RARITY.Common, "icons/heart", size: size).At(Spot.TopLeft).Holding(amount);
        var icon = cell.Child(0).Need<Image>();
        cell.With(new CharmPaper { frame = cell.Need<Image>(), icon = icon }, new ReceiveItemSlot { itemIcon = icon, amountText = amount.Need<Label>() });

        var title = Kit.Heading("Charms ahead").At(Spot.Top, 0, 40);
        var board = Kit.Panel("charms ahead", width, 380).At(Spot.Top).Holding(title, Kit.Words("The rarest still wait on the road.", Palette.Mist, 24).At(Spot.Top, 0, 112)).With(new PaperPanel()).Hidden();
        var rare = CardDeck.All.Where(card => card.rareAbilities).Select(card => new SkillUnlock { abilityName = card.Name, spriteSkill = card.abilityIcon });
        return Kit.Screen("Charms ahead", PickedOrder, Kit.Box("place", width, 380).At(Spot.TopLeft, 1440, 150).Holding(board).With(new UnlockSkillUI
        {
            unlockSkillObjects = new UnlockSkillObjects { abilityList = [.. rare] }, unlockSkillPrefab = cell, unlockTextTitle = title.Rect(), unlockCanvas = board,
        }));
    }
}
