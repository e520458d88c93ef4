namespace Duskfable.Engine.Animation;

/// <summary>A clip as it is written. Frames count 60 to the second.</summary>
internal sealed class PuppetClipFile
{
    /// <summary>"0 slash1, 5 slash1 out, 8 slash2 in": frame, pose and how the limbs come there; smoothly when nothing is said.</summary>
    public string Keys { get; set; } = "";
    public bool Loop { get; set; }
    /// <summary>"8 Strike, 20 Step": frame and cue.</summary>
    public string Events { get; set; } = "";
    /// <summary>
    /// How fast a hero would go with these steps, in units a second. When the figure goes faster or slower, so do its steps,
    /// and no foot slides.
    /// </summary>
    public float Speed { get; set; }
    /// <summary>Seconds from the pose before into this movement; a blow is there at once: 0. The controller's, when nothing is said.</summary>
    public float? Blend { get; set; }
    /// <summary>Replaces the height over the ground that the poses give.</summary>
    public float? Air { get; set; }
}
