using System.Globalization;

namespace Duskfable.Engine.Animation;

/// <summary>
/// A moment of a clip, in seconds, at which an operation of the animator's own entity is called, with at most one constant.
/// </summary>
public readonly record struct ClipEvent(float Time, string Operation, object? Argument = null)
{
    private const float FramesPerSecond = 60;

    /// <summary>"30 EnableCollider, 42 ShowGhost 2": frame, operation and perhaps a constant.</summary>
    internal static ClipEvent[] Read(string text) => [.. Words(text).Select(Read)];

    /// <summary>The words of each part of a text with commas.</summary>
    internal static IEnumerable<string[]> Words(string text) =>
        text.Split(',', StringSplitOptions.RemoveEmptyEntries).Select(part => part.Split(' ', StringSplitOptions.RemoveEmptyEntries));

    internal static float Frame(string word) =>
        float.TryParse(word, CultureInfo.InvariantCulture, out var frame) ? frame / FramesPerSecond : throw new FormatException($"\"{word}\" is not a frame");

    private static ClipEvent Read(string[] words) => words switch
    {
        [var frame, var operation] => new ClipEvent(Frame(frame), operation),
        [var frame, var operation, var constant] =>
            new ClipEvent(Frame(frame), operation, int.TryParse(constant, CultureInfo.InvariantCulture, out var number) ? number : constant),
        _ => throw new FormatException($"\"{string.Join(' ', words)}\" is not a frame and an operation"),
    };
}
