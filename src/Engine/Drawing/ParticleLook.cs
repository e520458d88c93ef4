namespace Duskfable.Engine.Drawing;

/// <summary>How the particles of a system look and fly. Several systems may share one look.</summary>
public sealed record ParticleLook
{
    // ---- look ----

    /// <summary>Names of pictures; each particle takes one of them. None gives plain squares of paper.</summary>
    public string[] Shapes { get; init; } = [];
    /// <summary>Each particle takes one of these colours.</summary>
    public Color[] Tints { get; init; } = [Color.White];
    /// <summary>Colours passed through during a life, at even distances; they multiply the tint.</summary>
    public Color[] Colours { get; init; } = [Color.White, Color.White, new(255, 255, 255, 0)];
    /// <summary>Height of the picture in units.</summary>
    public Range Size { get; init; } = 0.2f;
    /// <summary>Factors of the size passed through during a life, at even distances.</summary>
    public float[] Growth { get; init; } = [1, 1];
    /// <summary>Adds its light to what lies behind, as fire does.</summary>
    public bool Glows { get; init; }
    /// <summary>Longer along its way by this part of its size for each unit a second; it then points where it flies.</summary>
    public float Stretch { get; init; }

    // ---- flight ----

    /// <summary>Seconds.</summary>
    public Range Life { get; init; } = (0.4f, 0.8f);
    /// <summary>Units a second at the start.</summary>
    public Range Speed { get; init; } = (2, 5);
    /// <summary>Degrees from the system's right axis, so that a turned hero's particles turn, too.</summary>
    public float Direction { get; init; } = 90;
    /// <summary>The whole opening of the fan, in degrees.</summary>
    public float Spread { get; init; } = 360;
    /// <summary>Particles begin anywhere in a box of this size.</summary>
    public Vector2 Area { get; init; }
    /// <summary>Units a second squared, downwards.</summary>
    public float Gravity { get; init; }
    /// <summary>How fast a particle takes on the speed of the air.</summary>
    public float Drag { get; init; }
    /// <summary>The speed of the air.</summary>
    public Vector2 Wind { get; init; }
    /// <summary>Sways from side to side by so many units a second, as falling paper does.</summary>
    public float Flutter { get; init; }
    /// <summary>Degrees at the start.</summary>
    public Range Angle { get; init; }
    /// <summary>Degrees a second.</summary>
    public Range Spin { get; init; }
    /// <summary>Turns a second about its long side, so that one sees its face, its edge and its darker back, as of falling paper.</summary>
    public float Tumble { get; init; }

    /// <summary>Its particles go along with the system, as a block of ice does with whoever is frozen in it.</summary>
    public bool GoesAlong { get; init; }

    // ---- touch ----

    /// <summary>The physics layers whose solid colliders particles meet; 0 meets nothing and costs nothing.</summary>
    public int Touches { get; init; }
    /// <summary>How much of its speed a particle keeps when it bounces off; 0 lets it lie.</summary>
    public float Bounce { get; init; } = 0.3f;
}
