namespace Duskfable.Engine.Maps;

/// <summary>
/// How the stages of a chapter look. The pieces have the same names in every chapter's folder of art: "ground-top",
/// "ground-body", "ground-corner-left", "platform-mid", "wing" and so on.
/// </summary>
public sealed record StageTheme
{
    /// <summary>The folder of the chapter's pieces.</summary>
    public required string Art { get; init; }

    /// <summary>The folder of the pieces that this place has in its own way; all others are the chapter's.</summary>
    public string? Place { get; init; }

    /// <summary>The folder of the layers, where they are not among the pieces.</summary>
    public string? Backdrop { get; init; }

    /// <summary>Behind the ground, far ones first.</summary>
    public SceneryLayer[] Behind { get; init; } =
        [new("sky", 0), new("layer-1", 0.08f), new("layer-2", 0.2f), new("layer-3", 0.35f), new("layer-4", 0.55f)];

    /// <summary>Leaves and branches right before the viewer's eyes.</summary>
    public SceneryLayer[] Before { get; init; } = [new("layer-5-near", 1.25f)];

    /// <summary>The folder of the floors in its rooms; without it they are as outside.</summary>
    public string? Rooms { get; init; }

    /// <summary>Petals, snow or ash in the air.</summary>
    public Func<Renderer>? Weather { get; init; }

    /// <summary>The weather ends with the hour: nothing drifts any more where the stage ends.</summary>
    public bool ClearsUp { get; init; }

    /// <summary>What the soil fades to at the bottom of the stage, as a factor of its own colour.</summary>
    public Color Depth { get; init; } = new(140, 140, 155);

    /// <summary>The air before all that nobody can touch; the more of it, the better figures stand out.</summary>
    public Color Haze { get; init; } = new(0xF0, 0xC4, 0xB4, 96);

    /// <summary>The light on all that lies behind, at the end of the stage, and the colour of the air there. Without it the hour stays.</summary>
    public Color? Late { get; init; }

    /// <summary>What lies in the soil: "buried-1", "buried-2" and so on.</summary>
    internal Sprite[] Buried =>
        [.. Enumerable.Range(1, 9).Select(number => Pictures.Find($"{Place ?? Art}/buried-{number}")).OfType<Sprite>()];

    /// <summary>What holds earth that hangs in the air, and what that is tied to; all chapters have the same.</summary>
    internal Sprite? Rope => Pictures.Find("stage/rope");
    internal Sprite? Ring => Pictures.Find("stage/rope-ring");

    /// <summary>Has the sheets painted now, for a stage that comes soon. They also stay while the menu lies between.</summary>
    public void PaintAhead()
    {
        foreach (var layer in Behind.Concat(Before))
            layer.Find(Backdrop ?? Art)?.Painting?.LastScene = Atlas.Scene + 1;
    }

    public Sprite? Piece(string name) => Pictures.Find($"{Place ?? Art}/{name}") ?? Assets.Get<Sprite>($"{Art}/{name}");
}
