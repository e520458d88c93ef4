namespace Duskfable.Content;

/// <summary>A stage of the campaign: its number, its look, where the hero comes in, and its maps from left to right.</summary>
internal sealed record CampaignStage(int Number, StageTheme Theme, Vector2 Start, params string[] Segments)
{
    /// <summary>What each level of the stage takes, in fallen enemies; the last one gives the third scroll.</summary>
    public float[] Levels { get; init; } = [2, 3, 3];

    /// <summary>In how many jars a bomb lies, at the least and at the most.</summary>
    public (int Least, int Most) Bombs { get; init; } = (3, 8);

    /// <summary>All that can be played so far.</summary>
    public static readonly CampaignStage[] All =
    [
        new(1, Themes.Bamboo, new Vector2(4, 6.2f), "b1-1-village", "b1-2-gorge", "b1-3-cliff", "b1-4-ambush", "b1-5-gate")
            { Levels = [2, 4, 5], Bombs = (1, 3) },
        new(2, Themes.BambooEvening, new Vector2(4, 6.2f), "b2-1-river", "b2-2-yard", "b2-3-hook", "b2-4-mill", "b2-5-arena")
            { Levels = [3, 5, 6] },
    ];

    public static void Register()
    {
        Roadside.Register();
        Prefabs.Register("arena", FightGround.Build);
        foreach (var stage in All)
            SceneLoader.Register($"b{stage.Number}", stage.Build);
    }

    private void Build()
    {
        FightGround.Drawn.Clear();
        Skin.Wear(Theme);
        var stage = StageKit.Campaign(Number, Theme, Start, Segments);
        (stage.minBoom, stage.maxBoom) = (Bombs.Least - 1, Bombs.Most);
        if (FightGround.Drawn.Count > 0)
            ArenaKit.Place(Levels, [.. FightGround.Drawn.Select(fight => fight.Area)]);
        else
            Scene.Add(new Entity("MapStats").With(new MapStats { abilityEXP = [.. Levels] }));
        Scene.Add(FirstFall.Build());
    }
}
