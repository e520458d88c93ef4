using System.Globalization;

namespace Duskfable.Content;

/// <summary>The boards on which the player decides how it goes on: at a pause, without a life, at the end.</summary>
internal sealed class StageBoards(MainEventsLog stage, ThemeController music)
{
    public Entity[] Build()
    {
        var revive = Revive(out var plus);
        return [Pause(), revive, GemPacks.Build(stage, plus), GameOver(), Finish(), Wallet(), GemPacks.Store()];
    }

    private Entity Pause()
    {
        // Another run of a dungeon costs a short play, at its end as at its door: there one answer is missing.
        stage.PauseCanvas = Kit.Popup("Pause", ScreenLayer.Popups, Kit.Board("Paused", 860, stage.IsDungeon ? 716 : 840, lit: null,
            Answer(nameof(stage.Resume), "Continue", Accent.Ember),
            Answer(nameof(stage.Restart), "Start again", Accent.Quiet, Entry()).Shown(!stage.IsDungeon),
            Answer(nameof(stage.BackToMain), "Leave the stage", Accent.Quiet)).Holding(
            Kit.Number("", Palette.Gold, 24).Into(out stage.levelTextPro).At(Spot.Top, 0, 116).Shown(!stage.IsDungeon),
            Kit.KeyTable(2, 320).At(Spot.Top, 84, 164),
            MusicSwitch().At(Spot.TopRight, 32, 36)), escape: nameof(stage.Resume));
        return stage.PauseCanvas.Hidden();
    }

    private Entity MusicSwitch() =>
        Kit.Button("Music", "", Accent.Quiet, 212, 76, textSize: 24).Into(out music.musicOnOffTxt).OnClick(music, nameof(music.MusicOnOff));

    private Entity Revive(out Entity plus)
    {
        var copper = Kit.Price("copper", out stage.giaHsTxt, () => stage.coin >= stage.giaHs);
        // Beside the answer that costs gems, but after all answers.
        plus = Kit.SignButton("gem packs", "plus").TakingThought().At(Spot.BottomRight, 15, 314);
        plus.Transform.Scale = new Vector3(0.84f, 0.84f, 1);
        stage.HoiSinhCanvas = Kit.Popup("Revive", ScreenLayer.Popups, Kit.Board("The lantern went out", 860, 820, Accent.Jade,
            Answer(nameof(stage.liveGold), "Relight for copper", Accent.Gold, copper).DullWhileTooDear().Into(out Entity first),
            Answer(nameof(stage.liveDm), "Relight for gems", Accent.Jade, Kit.GemPrice(MainEventsLog.GemsForRevive)).DullWhileTooDear(),
            Answer(nameof(stage.liveAds), "Watch an ad", Accent.Quiet),
            Answer(nameof(stage.nothanks), "End the stage", Accent.Quiet).TakingThought()).Holding(
            Kit.Row(56, Fact("Falls so far", out stage.mangchet),
                // It looks like the price, since the purses below the board hold no copper.
                Kit.Row(16, Kit.Words("Copper from the road", Palette.Dusk), Kit.Price("copper", "").Into(out stage.CoinText))).At(Spot.Top, 0, 124),
            Kit.Row(56, Kit.KeyHint("Arrows", "choose", Palette.Dusk), Kit.KeyHint("A", "take", Palette.Dusk)).At(Spot.Top, 0, 186), plus)).AfterThought(first);
        return stage.HoiSinhCanvas.Hidden();
    }

    private static Entity Fact(string words, out Label number) =>
        Kit.Row(16, Kit.Words(words, Palette.Dusk), Kit.Number("", Palette.Hex(0xB4502F), 44).Into(out number));

    private Entity GameOver()
    {
        stage.GameOverCanvas = Kit.Popup("GameOver", ScreenLayer.Popups, Kit.Board("The curtain falls", 860, 560, lit: null,
            Answer(nameof(stage.Restart), "Once more", Accent.Ember, Entry()),
            Answer(nameof(stage.BackToMainNoAds2Lose), "To the village", Accent.Quiet)).Holding(
            Kit.Words("You keep all you found but the scrolls.", Palette.Mist).At(Spot.Top, 0, 152)), first: nameof(stage.Restart)).AfterThought();
        return stage.GameOverCanvas.Hidden();
    }

    private Entity Finish()
    {
        stage.goldStar = Kit.Sprite("screens/scroll-found");
        var gold = Kit.Chip("earned gold", "gold", 0);
        var gems = Kit.Chip("earned gems", "gem", 0, 160);
        var road = Campaign.Names().stages;
        var number = stage.IsDungeon ? 0 : int.Parse(stage.currentLevel, CultureInfo.InvariantCulture);
        // Who has beaten a boss reads how his tale ends.
        var room = stage.isManDanhBoss ? 60 : 0;
        // The end of a chapter has more to tell, so scrolls and finds share a row there.
        var chapterEnd = ChapterEnding.Build(stage);
        var goesOn = SceneLoader.Has("b" + stage.nextLevel);
        var height = (chapterEnd is null ? 820 : goesOn ? 838 : 728) + room;
        var harvest = new Harvest
        {
            Stage = stage, gold = gold.Need<RollingNumber>(), gems = gems.Need<RollingNumber>(),
            landing = new AudioSource { Clip = AudioClip.Get("scroll") }, counting = new AudioSource { Clip = AudioClip.Get("gold-flow") },
        };
        // After the first stage a sword waits at home, and only there.
        var homeFirst = number == 1 && !CloudSaving.GetBool(CloudSaving.finishInventoryTutorial);
        var onward = Answer(nameof(stage.NextLevel), "Onward", homeFirst ? Accent.Quiet : Accent.Ember).Shown(goesOn);
        var onceMore = Answer(nameof(stage.Restart), "Once more", Accent.Quiet, Entry());
        var home = Answer(nameof(stage.BackToMain), "To the village", homeFirst ? Accent.Ember : Accent.Quiet);
        stage.FinishCavas = Kit.Popup("Finish", ScreenLayer.Popups, Kit.Board("The gate is open", 900, height, Accent.Gold,
            homeFirst ? [home, onward, onceMore] : [onward, onceMore, home]).Holding(
            Kit.Row(14, Kit.Overline("Level", Palette.Dusk), Kit.Number("", Palette.Ink, 36).Into(out stage.lvText),
                Kit.Heading(number > 0 ? road[number - 1].name : "", Palette.Ink).FontSize(36)).At(Spot.Top, 0, 122),
            Ending().At(Spot.Top, 0, 170))).AfterThought();
        if (number > 0 && NewThings.Build(number, goesOn ? road[number] : null) is { } news)
            stage.FinishCavas.Holding(news);
        var scrolls = Kit.Row(30, Scroll(out stage.star1), Scroll(out stage.star2), Scroll(out stage.star3));
        var finds = Kit.Row(20, gold, gems);
        var board = stage.FinishCavas.Find("board")!;
        if (chapterEnd is null)
            board.Holding(scrolls.At(Spot.Top, 0, 186 + room), finds.At(Spot.Top, 0, 300 + room));
        else
            board.Holding(Kit.Row(24, scrolls, finds).At(Spot.Top, 0, 176 + room), chapterEnd.At(Spot.Top, 0, 292 + room));
        return stage.FinishCavas.With(harvest.landing, harvest.counting, harvest).Hidden();
    }

    private static Entity Ending()
    {
        var words = Kit.Words("", Palette.Dusk, 26).Sized(740, 80).Aligned(TextAlign.Centre);
        return words.With(new TaleEnding { words = words.Need<Label>() });
    }

    /// <summary>A place for a scroll, and what lies there in the end.</summary>
    private static Entity Scroll(out Image found) =>
        Kit.Picture("screens/scroll-missing-lit", 108).Holding(Kit.Picture("screens/scroll-missing-lit", 108).Into(out found).At(Spot.Middle));

    /// <summary>Below the boards on which something can be bought.</summary>
    private Entity Wallet()
    {
        stage.currencyPanel = Kit.Screen("Wallet", ScreenLayer.Wallet, Kit.Row(24,
            Kit.Price("gold", "").Into(out stage.GoldText), Kit.Price("gem", "").Into(out stage.DMText),
            Kit.Price("energy", "").Into(out stage.StaminaText)).At(Spot.Bottom, 0, 22));
        return stage.currencyPanel.Hidden();
    }

    private Entity Answer(string operation, string text, Accent colour, Entity? price = null) => Kit.Answer(stage, operation, text, colour, price);

    /// <summary>What it costs to play the stage again; a dungeon takes one of the day's entries.</summary>
    private Entity? Entry() => stage.IsDungeon ? null : Kit.EnergyPrice(MainEventsLog.RestartEnergy);
}
