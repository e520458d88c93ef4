namespace Duskfable.Content;

/// <summary>The screens of the run's cards, set into the deal and the stage as they are built.</summary>
internal sealed class CardScreens(MainEventsLog stage, AbilityManagerUI deal)
{
    /// <summary>Play goes on as soon as the cards are gone.</summary>
    private const float SecondsToPlay = 0.6f;

    private readonly GameplayUI _hud = new();

    public Entity[] Build()
    {
        deal.RerollButton = CardTable.Reroll("short-play").OnClick(deal, nameof(AbilityManagerUI.WatchAdRerollAbility));
        deal.screen = CardTable.Build(ScreenLayer.Cards, deal.RerollButton, CardTable.Column());
        deal.restartDelay = SecondsToPlay;
        deal.mainSlotImageArray = Array.ConvertAll(deal.screen.cards, card => card.icon);
        _hud.pauseGameUI = stage.PauseCanvas;
        _hud.deadUI = stage.GameOverCanvas;
        // A dungeon has a board of its own, and nothing hangs over the last boss's question.
        Entity[] ahead = stage.IsDungeon || stage.currentLevel == $"{CampaignSize.Stages}" ? [] : [AbilityBoards.Ahead(stage)];
        return [deal.screen.Entity.With(_hud), AbilityBoards.Picked(stage, _hud, deal.screen), Offer(), Sign(), Cover(), .. ahead];
    }

    /// <summary>The offer after the first deal of a stage: one more card for a short play.</summary>
    private Entity Offer()
    {
        var window = AbilityPaper.Window(240, out _hud.abilityPowerupIconFirst);
        var name = Kit.NameText("", Palette.Ink).Sized(720, 64).Aligned(TextAlign.Centre);
        name.Need<Label>().Wrap = false;
        _hud.abilityPowerupNameTMPFirst = name.Need<Label>();
        var sheet = Kit.LitSheet("offer", 820, 800, Accent.Gold).At(Spot.Middle).Holding(
            window.At(Spot.Top, 0, 52),
            name.At(Spot.Top, 0, 306),
            Kit.Words("is yours. Would you like one more ability?", Palette.Dusk).At(Spot.Top, 0, 378),
            Kit.Button("Decline", "No, thank you", Accent.Quiet, 640).At(Spot.Bottom, 0, 68)
                .OnClick(deal, nameof(AbilityManagerUI.CloseAdsAbility)),
            Kit.Button("Watch", "Watch an ad", Accent.Gold, 640).At(Spot.Bottom, 0, 196)
                .OnClick(deal, nameof(AbilityManagerUI.WatchAdFreeAbilityButton)));
        deal.freeSpinCanvas = Kit.Popup("FreeCard", ScreenLayer.CardOffer, sheet, escape: "Decline").AfterThought().Hidden();
        return deal.freeSpinCanvas;
    }

    /// <summary>A slip of paper that names a new card while the fight goes on.</summary>
    private Entity Sign()
    {
        var icon = AbilityPaper.Slot(104, out _hud.abilityPowerupIcon);
        var name = Kit.NameText("");
        _hud.abilityPowerupNameTMP = name.Need<Label>();
        const float seconds = 2.2f;
        // Below what a fight is called, and it comes from below.
        const float rest = 240;
        var slip = Kit.Row(28, icon, name).At(Spot.Middle).With(new Group(), new Image { Sprite = Kit.Sprite("screens/chip") });
        slip.Name = "slip";
        slip.Need<Layout>().Padding = (20, 16, 44, 16);
        var clip = new Clip("AbilityUp", seconds,
            ClipTrack.Move("slip",
                new(0, new Vector2(0, rest - 60)), new(0.25f, new Vector2(0, rest), Ease.OutBack), new(seconds, new Vector2(0, rest))),
            ClipTrack.Alpha("slip", new(0, 0), new(0.15f, 1), new(1.8f, 1), new(seconds, 0)));
        // In real time: somebody may begin to talk, and the slip would hang over him until he has done.
        _hud.AbilityUp = new Animator(new AnimatorController("sign") { Clips = [clip] }) { RealTime = true };
        _hud.UiPowerUpCanvas = Kit.Screen("NewCard", ScreenLayer.Banner, slip).With(_hud.AbilityUp).Hidden();
        return _hud.UiPowerUpCanvas;
    }

    /// <summary>Nothing to see; it keeps hands off everything.</summary>
    private Entity Cover()
    {
        var cover = Kit.Box("cover").Filling().With(new Image { Colour = Color.Transparent, CatchesTouches = true });
        _hud.transparentScreen = Kit.Screen("Cover", ScreenLayer.CardCover, cover).Hidden();
        return _hud.transparentScreen;
    }
}
