namespace Duskfable.Engine.Maps;

/// <summary>
/// How the stages of a chapter look. The pieces have the same names in every chapter's folder of art: "ground-top",
/// "ground-body", "ground-corner-left", "platform-mid", "wing" and so on; only the layers are the chapter's own.
/// </summary>
public sealed class StageTheme
{
    /// <summary>The folder of the chapter's pieces.</summary>
    public required string Art { get; init; }

    /// <summary>The folder of the layers, where they are not among the pieces.</summary>
    public string? Backdrop { get; init; }

    /// <summary>Behind the ground, far ones first; the sky comes before them.</summary>
    public SceneryLayer[] Behind { get; init; } = [];

    /// <summary>Leaves and branches right before the viewer's eyes.</summary>
    public SceneryLayer[] Before { get; init; } = [];

    /// <summary>Petals, snow or ash in the air.</summary>
    public Func<Renderer>? Weather { get; init; }

    /// <summary>What the soil fades to at the bottom of the stage, as a factor of its own colour.</summary>
    public Color Depth { get; init; } = new(140, 140, 155);

    public Sprite? Piece(string name) => Assets.Get<Sprite>($"{Art}/{name}");
}
