namespace Duskfable.Content;

/// <summary>The missions on three pages, and the chests that their points open.</summary>
internal static class Missions
{
    private const float RowHeight = 160, StripWidth = 900, ColumnStep = 924, Reach = 16;
    private const float BarWidth = 1540;

    public static Entity Build()
    {
        var (activity, panel) = (new ActivityManager(), new MissionManagerUI());
        var pages = Kit.Pages(out activity.pages, 250, "Today", "This week", "For ever").At(Spot.TopLeft, 48, 128);
        pages.Find("Today")!.Holding(Kit.Dot(out _).Into(out activity.notifyDaily).At(Spot.TopRight, -4, -4));
        pages.Find("This week")!.Holding(Kit.Dot(out _).Into(out activity.notifyWeekly).At(Spot.TopRight, -4, -4));
        activity.pages.Changed.Bind(activity, nameof(ActivityManager.ActivityTabButton));
        var room = Kit.Room("Missions", first: "Mission", [("Q E", "other page")],
            pages,
            Kit.Timer(out panel.timeLeft, size: 26).At(Spot.TopRight, 180, 154),
            Points(panel),
            Kit.Panel("so far", 1824, 200).At(Spot.TopLeft, 48, 240).Into(out panel.soFar).Holding(
                Kit.NameText("For ever").At(Spot.Left, 44, 24),
                Kit.Words("All that you've done, and it never starts over.", Palette.Mist, 26).At(Spot.Left, 46, -34)),
            List(out panel.missionScroll, columns: 2, height: 478).At(Spot.TopLeft, 48 - Reach, 456),
            Kit.Valance("Missions"),
            Kit.Cheer(out panel.cheer));
        activity.activityPopUp = room.Need<Room>();
        activity.activityPopUp.Opened.Bind(panel, nameof(MissionManagerUI.LeadKeys));
        activity.activityPopUp.Closed.Bind(activity, nameof(ActivityManager.DailyMissionButton)); // for next time
        // The last chest stands below the room's cross.
        return room.With(activity, panel).Holding(Kit.Bubble(out panel.itemPreview, Kit.ShownCell(out panel.itemPreviewSlot, 96)));
    }

    /// <summary>A window on missions that scrolls; the battle pass has one, too.</summary>
    public static Entity List(out MissionScroll list, int columns, float height)
    {
        var rows = new RowList { RowHeight = RowHeight };
        list = new MissionScroll { Scroll = rows, columns = columns };
        var width = ColumnStep * (columns - 1) + StripWidth;
        var content = Kit.Box("rows", width, 100, [.. Enumerable.Range(0, (int)(height / RowHeight) + 3).Select(_ => Row(columns, width))]).With(rows, list);
        var viewport = Kit.Box("viewport").Filling().Holding(content.At(Spot.TopLeft, Reach));
        return Kit.Box("missions", width + 2 * Reach, height, viewport).Scrolling(viewport, content, air: 32);
    }

    private static Entity Row(int columns, float width) => Kit.Box("row", width, RowHeight).At(Spot.TopLeft)
        .Holding([.. Enumerable.Range(0, columns).Select(column => Mission().At(Spot.TopLeft, column * ColumnStep, Reach))]);

    /// <summary>Enter claims one after the other, but it leads nowhere else: "Go" has a name of its own.</summary>
    private static Entity Mission()
    {
        var slot = new MissionSlot();
        var action = Kit.Box("action", 220, 100,
            Kit.Button("Mission", "Claim", Accent.Jade, 220, 100, textSize: 40).At(Spot.Middle).Into(out slot.claimButton).OnClick(slot, nameof(MissionSlot.MissionButton)),
            Kit.Button("Errand", "Go", Accent.Quiet, 220, 100, textSize: 40).At(Spot.Middle).Into(out slot.goButton).OnClick(slot, nameof(MissionSlot.MissionButton)));
        return Kit.Strip(out slot.strip, StripWidth, action).With(slot)
            .Holding(Kit.Number("", size: 34).Into(out slot.missionExpRewardText).At(Spot.Right, 268));
    }

    // ---- the points ----

    private static Entity Points(MissionManagerUI panel)
    {
        var stops = new Entity[5];
        panel.chestCheckPoints = new ChestCheckPoint[stops.Length];
        for (var i = 0; i < stops.Length; i++)
            stops[i] = Chest(panel, i);
        return Kit.Panel("points", 1824, 200).At(Spot.TopLeft, 48, 240).Into(out panel.missionBarReward).Holding(
            Kit.Column(0, Kit.Number("", Palette.Gold, 64).Into(out panel.totalExpText), Kit.Words("points", Palette.Mist, 24)).At(Spot.Left, 44, 4),
            Kit.Track(out panel.progressBar, BarWidth, stops).At(Spot.Left, 190, -7));
    }

    private static Entity Chest(MissionManagerUI panel, int place)
    {
        var isLast = place == panel.chestCheckPoints.Length - 1;
        var (kind, size) = isLast ? ("golden", 146f) : ("silver", 130f);
        var stop = new TrackStop();
        var chest = panel.chestCheckPoints[place] = new ChestCheckPoint { stop = stop };
        return Kit.Box($"chest {place + 1}", size, size,
            Kit.Box("light", 260, 260).At(Spot.Middle).With(new Image { Sprite = Kit.Sprite("effects/glow"), Colour = new Color(Palette.Gold, 0.7f) })
                .Into(out stop.light),
            Kit.Box("icon", size, size).At(Spot.Middle, 0, isLast ? 22 : 0).Into(out chest.chestIcon).Holding(
                Kit.Picture("screens/chests/" + kind, size).At(Spot.Middle).Into(out chest.closed),
                Kit.Picture($"screens/chests/{kind}-open", size).At(Spot.Middle).Into(out chest.open).Tinted(new Color(Color.White, 0.5f))),
            Kit.Picture("screens/seal-taken").At(Spot.Middle).Into(out stop.taken),
            Kit.Number($"{20 * (place + 1)}", size: 24).At(Spot.Bottom, 0, isLast ? -12 : -20)).With(new Button(), stop, chest)
            .OnClick(panel, nameof(MissionManagerUI.MissionBarRewardButton), place);
    }
}
