namespace Duskfable.Content;

/// <summary>What only the dungeons show: the clock, the offer of a second life, and the board at the end.</summary>
internal static class DungeonScreens
{
    /// <summary>The clock and the gold of a gold dungeon, on a sign that hangs from above.</summary>
    public static Entity Clock(GoldDungeonManager dungeon)
    {
        var (time, total) = (Kit.Number("", Palette.Moon, 42), Kit.Number("TOTAL GOLD: 0", Palette.Gold, 24));
        (dungeon.timerText, dungeon.totalGoldText) = (time.Need<Label>(), total.Need<Label>());
        var sign = Kit.Picture("screens/sign").At(Spot.Top).Holding(Kit.Column(-8, time, total).At(Spot.Middle, 0, 2));
        return Kit.Screen("Clock", ScreenLayer.Track, sign);
    }

    /// <summary>The runner's lantern can be lit once more.</summary>
    public static Entity SecondLife(InfiniteRunManager run)
    {
        var sheet = Kit.LitSheet("second life board", 860, 560, Accent.Jade).At(Spot.Middle).Holding(
            Kit.NameText("The lantern went out", Palette.Ink).At(Spot.Top, 0, 64),
            Kit.Words("It can be lit once more, where the last lamp stands.", Palette.Dusk).At(Spot.Top, 0, 150),
            Answer("Watch a short film", Accent.Jade, run, nameof(run.WatchAdsHoiSinh)).At(Spot.Bottom, 0, 200),
            Answer("Let it be", Accent.Quiet, run, nameof(run.NoThanksWatchAdsHoiSinh)).At(Spot.Bottom, 0, 72));
        run.popUpHoiSinh = Kit.Popup("SecondLife", ScreenLayer.Popups, sheet).Hidden();
        return run.popUpHoiSinh;
    }

    public static Entity Finish(MainEventsLog stage)
    {
        var amount = Kit.Number("", Palette.Moon, 64);
        var take = new DungeonTake
        {
            stage = stage, amount = amount.Need<Label>(),
            gold = Kit.Picture("icons/gold", 96), material = Kit.Picture("icons/whetstone", 96),
        };
        var brought = Kit.Row(20, take.gold, take.material, amount).With(new Image { Sprite = Kit.Sprite("screens/price") });
        brought.Need<Layout>().Padding = (28, 14, 36, 14);

        take.twice = Answer("Twice as much, for a short film", Accent.Gold, take, nameof(take.Double), 38);
        take.again = Answer("Once more", Accent.Ember, stage, nameof(stage.Restart));
        take.againForFilm = Answer("Once more, for a short film", Accent.Quiet, stage, nameof(stage.RestartAdsDungeon), 38);
        var leave = Answer("To the map", Accent.Quiet, stage, nameof(stage.BackToMain));
        var sheet = Kit.LitSheet("dungeon board", 900, 780, Accent.Gold).At(Spot.Middle).Holding(
            Kit.NameText("What you bring home", Palette.Ink).At(Spot.Top, 0, 64),
            brought.At(Spot.Top, 0, 166),
            Kit.Column(22, take.twice, take.again, take.againForFilm, leave).At(Spot.Bottom, 0, 64));
        stage.FinishDungeonCanvas = Kit.Popup("DungeonFinish", ScreenLayer.Popups, sheet).With(take).Hidden();
        return stage.FinishDungeonCanvas;
    }

    private static Entity Answer(string text, Accent colour, Component target, string operation, float textSize = 44) =>
        Kit.Button(operation, text, colour, 640, textSize: textSize).OnClick(target, operation);
}
