namespace Duskfable.Content;

/// <summary>A tab of the menu. Without a screen it is locked. Its canvas is named like the tab.</summary>
/// <param name="Dots">What lights its red dot.</param>
internal sealed record MenuTab(string Name, string Glyph, Func<Entity>? Build, params NotifyPlace[] Dots)
{
    /// <summary>The tab opens after so many won stages.</summary>
    public int OpensAfter { get; init; }
}

/// <summary>A lantern over the village square, and the room or sheet behind it.</summary>
internal sealed record MenuLantern(string Name, string Glyph, Func<Entity>? Build, params NotifyPlace[] Dots)
{
    /// <summary>The operation of <see cref="MenuUIManager"/> behind it, where that isn't simply to open the screen of its name.</summary>
    public string Leads { get; init; } = "";

    /// <summary>What lights the dot, where no <see cref="NotifyPlace"/> does.</summary>
    public Func<Entity, Component>? Watch { get; init; }

    /// <summary>The lantern hangs there after so many won stages.</summary>
    public int HangsAfter { get; init; }
}

/// <summary>Every screen of the menu. A new one is a line here.</summary>
internal static class MenuScreens
{
    /// <summary>The shelf of the artifacts opens after so many won stages.</summary>
    public const int ArtifactsOpenAfter = 3;

    /// <summary>In the order of their numbers.</summary>
    public static readonly MenuTab[] Tabs =
    [
        new("Shop", "shop", Shop.Build, NotifyPlace.Shop),
        new("Gear", "gear", Gear.Build, NotifyPlace.Inventory, NotifyPlace.InventoryUpgrade),
        new("Home", "home", Home.Build),
        new("Dungeons", "dungeon", DungeonDoors.Build, NotifyPlace.Event) { OpensAfter = 3 },
        new("Talents", "talents", Talents.Build, NotifyPlace.Talent) { OpensAfter = 2 },
        new("Campaign", "campaign", Campaign.Build),
    ];

    /// <summary>From left to right.</summary>
    public static readonly MenuLantern[] Lanterns =
    [
        new("Patrol", "patrol", Patrol.Build, NotifyPlace.Patrol) { Leads = nameof(MenuUIManager.OpenPatrol) },
        new("Missions", "quest", Missions.Build, NotifyPlace.Quest),
        new("Pass", "pass", Pass.Build, NotifyPlace.BattlePass) { Leads = nameof(MenuUIManager.OpenBattlePass) },
        new("Login", "gift", Login.Build) { Leads = nameof(MenuUIManager.OpenDailyReward), Watch = dot => new GiftMark { mark = dot } },
        new("Faces", "people", Faces.Build) { Watch = dot => new AlbumMark { mark = dot } },
        new("Letters", "mail", Letters.Build) { Watch = dot => new LetterMark { mark = dot } },
        new("Savings", "chest", Savings.Build) { Leads = nameof(MenuUIManager.OpenPiggyBank), Watch = dot => new SavingsMark { mark = dot } },
        new("Older house", "transform", null) { Leads = nameof(MenuUIManager.OpenOlderHouse), HangsAfter = 5 },
    ];

    /// <summary>What is opened from other places: rooms, sheets, and what lies over everything.</summary>
    public static readonly Func<Entity>[] Others =
    [
        Piece.Build,
        Choose.Build,
        Artifacts.Build,
        LevelRewards.Build,
        Rewards.Build,
        Describer.Build,
        Settings.Build,
        Vip.Build,
        Tutorial.Build,
        Hungry.Build,
        Kit.Flights,
    ];

    /// <summary>What the menu has to offer once this stage is won, each with its sign.</summary>
    public static IEnumerable<(string Name, string Glyph)> OpenedBy(int stage) =>
    [
        .. Tabs.Where(tab => tab.OpensAfter == stage).Select(tab => (tab.Name, tab.Glyph)),
        .. Lanterns.Where(lantern => lantern.HangsAfter == stage).Select(lantern => (lantern.Name, lantern.Glyph)),
        .. stage == ArtifactsOpenAfter ? [("Artifacts", "gear")] : Array.Empty<(string, string)>(),
    ];
}
