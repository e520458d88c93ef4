namespace Duskfable.Content;

/// <summary>What only the dungeons show: the clock, the offer of a second life, and the board at the end.</summary>
internal static class DungeonScreens
{
    /// <summary>The clock and the gold of a gold dungeon, on a sign that hangs from above.</summary>
    public static Entity Clock(GoldDungeonManager dungeon)
    {
        var sign = Kit.Picture("screens/sign").At(Spot.Top).Holding(Kit.Column(-8,
            Kit.Number("", Palette.Moon, 42).Into(out dungeon.timerText),
            Kit.Number("TOTAL GOLD: 0", Palette.Gold, 24).Into(out dungeon.totalGoldText)).At(Spot.Middle, 0, 2));
        return Kit.Screen("Clock", ScreenLayer.Track, sign);
    }

    /// <summary>The runner's lantern can be lit once more.</summary>
    public static Entity SecondLife(InfiniteRunManager run)
    {
        var sheet = Kit.Board("The lantern went out", 860, 560, Accent.Jade,
            Kit.Answer(run, nameof(run.WatchAdsHoiSinh), "Watch an ad", Accent.Jade),
            Kit.Answer(run, nameof(run.NoThanksWatchAdsHoiSinh), "End the run").TakingThought()).Holding(
            Kit.Words("It can be lit once more, at the last lamp you passed.", Palette.Dusk).At(Spot.Top, 0, 150));
        run.popUpHoiSinh = Kit.Popup("SecondLife", ScreenLayer.Popups, sheet).AfterThought().Hidden();
        return run.popUpHoiSinh;
    }

    public static Entity Finish(MainEventsLog stage)
    {
        var take = new DungeonTake
        {
            Stage = stage,
            gold = Kit.Picture("icons/gold", 96), material = Kit.Picture("icons/whetstone", 96),
        };
        var brought = Kit.Row(20, take.gold, take.material, Kit.Number("", Palette.Moon, 64).Into(out take.amount)).With(new Image { Sprite = Kit.Sprite("screens/price") });
        brought.Need<Layout>().Padding = (28, 14, 36, 14);

        var sheet = Kit.Board("What you bring home", 900, 780, Accent.Gold,
            Kit.Answer(take, nameof(take.Double), "Double it for an ad", Accent.Gold, textSize: 38).TakingThought().Into(out take.twice),
            Kit.Answer(take, nameof(take.RunAgain), "Once more for an ad", Accent.Ember, textSize: 38).TakingThought().Into(out take.again),
            Kit.Answer(stage, nameof(stage.BackToMain), "To the village")).Holding(brought.At(Spot.Top, 0, 156));
        stage.FinishDungeonCanvas = Kit.Popup("DungeonFinish", ScreenLayer.Popups, sheet).AfterThought().With(take).Hidden();
        return stage.FinishDungeonCanvas;
    }
}
