using Duskfable.Engine.Maps;

namespace Duskfable.Content;

/// <summary>A stage of the campaign: its number, its look, where the hero comes in, and its maps from left to right.</summary>
internal sealed record CampaignStage(int Number, StageTheme Theme, Vector2 Start, params string[] Segments)
{
    /// <summary>What each level of the stage takes, in fallen enemies; the last one gives the third scroll.</summary>
    public float[] Levels { get; init; } = [2, 3, 3];

    /// <summary>All that can be played so far.</summary>
    public static readonly CampaignStage[] All =
    [
        new(1, Themes.Bamboo, new Vector2(3.5f, 5.2f), "b1-1-road", "b1-2-gaps", "b1-3-walls", "b1-4-fights", "b1-5-gate"),
    ];

    public static void Register()
    {
        foreach (var stage in All) SceneLoader.Register($"b{stage.Number}", stage.Build);
    }

    private void Build()
    {
        StageKit.Campaign(Number, Theme, Start, Segments);
        if (MapStats.instance.Alive() is null) Scene.Add(new Entity("MapStats").With(new MapStats { abilityEXP = [.. Levels] }));
    }
}
