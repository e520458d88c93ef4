namespace Duskfable.Content;

/// <summary>The boards on which the player decides how it goes on: at a pause, without a life, at the end.</summary>
internal sealed class StageBoards(MainEventsLog stage, ThemeController music)
{

    public Entity[] Build() => [Pause(), Revive(), GameOver(), Finish(), Wallet()];

    private Entity Pause()
    {
        var level = Kit.Number("", Palette.Gold, 24);
        stage.levelTextPro = level.Need<Label>();
        stage.PauseCanvas = Kit.Popup("Pause", ScreenLayer.Popups, Kit.Panel("pause board", 860, 800).At(Spot.Middle).Holding(
            Kit.Heading("A short rest").At(Spot.Top, 0, 38), level.At(Spot.Top, 0, 92).Shown(!stage.IsDungeon),
            Kit.KeyTable(2, 320).At(Spot.Top, 20, 140),
            Answer(nameof(stage.Resume), "Go on", Accent.Ember, 300),
            Answer(nameof(stage.Restart), "Begin again", Accent.Quiet, 176, Entry()),
            Answer(nameof(stage.BackToMain), "Leave the stage", Accent.Quiet, 52),
            MusicSwitch().At(Spot.TopRight, 32, 36)));
        return stage.PauseCanvas.With(new PauseAnim { mainEventLogScript = stage }).Hidden();
    }

    private Entity MusicSwitch()
    {
        var button = Kit.Button("Music", "", Accent.Quiet, 212, 76, textSize: 24).OnClick(music, nameof(music.MusicOnOff));
        music.musicOnOffTxt = button.GetDown<Label>(withInactive: true)!;
        return button;
    }

    private Entity Revive()
    {
        var deaths = Kit.Number("", Palette.Hex(0xB4502F), 44);
        var (gold, gems) = (Kit.Price("gold", ""), Kit.Price("gem", $"{MainEventsLog.GemsForRevive}"));
        (stage.mangchet, stage.giaHsTxt) = (deaths.Need<Label>(), Amount(gold));
        stage.HoiSinhCanvas = Kit.Popup("Revive", ScreenLayer.Popups, Kit.LitSheet("revive board", 860, 820, Accent.Jade).At(Spot.Middle).Holding(
            Kit.NameText("The lantern went out", Palette.Ink).At(Spot.Top, 0, 56),
            Kit.Words("Falls so far", Palette.Dusk).At(Spot.Top, -40, 142), deaths.At(Spot.Top, 90, 130),
            Answer(nameof(stage.liveGold), "Light it", Accent.Gold, 470, gold)
                .With(new TooDear { number = Amount(gold), purse = () => stage.coin, price = () => stage.giaHs }),
            Answer(nameof(stage.liveDm), "Light it", Accent.Jade, 340, gems)
                .With(new TooDear { number = Amount(gems), purse = () => CharacterStats.Instance.playerDiamond, price = () => MainEventsLog.GemsForRevive }),
            Answer(nameof(stage.liveAds), "Watch a short film", Accent.Quiet, 210),
            Answer(nameof(stage.nothanks), "Let it be", Accent.Quiet, 80)));
        return stage.HoiSinhCanvas.Hidden();
    }

    private Entity GameOver()
    {
        stage.GameOverCanvas = Kit.Popup("GameOver", ScreenLayer.Popups, Kit.Panel("end board", 860, 560).At(Spot.Middle).Holding(
            Kit.NameText("The curtain falls").At(Spot.Top, 0, 64),
            Kit.Words("What you have gathered stays yours.", Palette.Mist).At(Spot.Top, 0, 160),
            Answer(nameof(stage.Restart), "Once more", Accent.Ember, 190, Entry()),
            Answer(nameof(stage.BackToMainNoAds2Lose), "To the map", Accent.Quiet, 64)));
        return stage.GameOverCanvas.Hidden();
    }

    private Entity Finish()
    {
        var number = Kit.Number("", Palette.Ink, 52);
        stage.lvText = number.Need<Label>();
        stage.goldStar = Kit.Sprite("screens/scroll-found");
        var stars = Kit.Row(30);
        (stage.star1, stage.star2, stage.star3) = (Star(), Star(), Star());
        var onward = Answer(nameof(stage.NextLevel), "Onward", Accent.Ember, 320);
        stage.FinishCavas = Kit.Popup("Finish", ScreenLayer.Popups, Kit.LitSheet("finish board", 900, 820, Accent.Gold).At(Spot.Middle).Holding(
            Kit.Overline("Stage", Palette.Dusk).At(Spot.Top, 0, 52), number.At(Spot.Top, 0, 84),
            Kit.Heading("The gate is open", Palette.Ink).At(Spot.Top, 0, 164), stars.At(Spot.Top, 0, 260),
            onward.Shown(SceneLoader.Has("b" + stage.nextLevel)),
            Answer(nameof(stage.Restart), "Once more", Accent.Quiet, 194, Entry()),
            Answer(nameof(stage.BackToMain), "To the map", Accent.Quiet, 68)));
        return stage.FinishCavas.Hidden();

        Image Star()
        {
            var star = Kit.Picture("screens/scroll-missing-lit");
            stars.Holding(star);
            return star.Need<Image>();
        }
    }

    /// <summary>Below the boards on which something can be bought.</summary>
    private Entity Wallet()
    {
        var (gold, gems, energy) = (Kit.Price("gold", ""), Kit.Price("gem", ""), Kit.Price("energy", ""));
        (stage.CoinText, stage.DMText, stage.StaminaText) = (Amount(gold), Amount(gems), Amount(energy));
        stage.currencyPanel = Kit.Screen("Wallet", ScreenLayer.Wallet, Kit.Row(24, gold, gems, energy).At(Spot.Bottom, 0, 40));
        return stage.currencyPanel.Hidden();
    }

    /// <summary>A button so high above the lower edge, named after what it does.</summary>
    private Entity Answer(string operation, string text, Accent colour, float height, Entity? price = null) =>
        Kit.Button(operation, text, colour, 640, price: price).At(Spot.Bottom, 0, height).OnClick(stage, operation);

    /// <summary>What it costs to play the stage again; a dungeon takes one of the day's entries.</summary>
    private Entity? Entry() => stage.IsDungeon ? null : Kit.Price("energy", $"{MainEventsLog.RestartEnergy}");

    private static Label Amount(Entity price) => price.GetDown<Label>(withInactive: true)!;
}
