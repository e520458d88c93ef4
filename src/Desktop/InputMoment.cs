using System.Globalization;

namespace Duskfable.Desktop;

/// <summary>
/// When a line of input is played: "120" in that frame, "+20" so many frames after the line before, "x34.5" when the hero comes there, and
/// "35/200" in the 35th of every 200 frames of the game's time, which is how platforms and traps move.
/// </summary>
internal readonly record struct InputMoment(InputMoment.Clock By, float Value, int Every = 0)
{
    public enum Clock { Frame, FramesLater, HeroAt, Beat }

    /// <summary>Where the hero is now.</summary>
    public static float Place => Scene.FirstTagged("Player")?.Transform.Position.X ?? 0;

    /// <param name="way">Added to places.</param>
    public static InputMoment Read(string word, float way = 0)
    {
        if (word[0] == 'x' && float.TryParse(word.AsSpan(1), CultureInfo.InvariantCulture, out var place))
            return new(Clock.HeroAt, place + way);
        if (word[0] == '+' && IsCount(word.AsSpan(1), out var frames))
            return new(Clock.FramesLater, frames);
        if (word.Split('/') is [var beat, var all] && IsCount(beat, out var one) && IsCount(all, out var every) && one < every)
            return new(Clock.Beat, one, every);
        if (IsCount(word, out var frame))
            return new(Clock.Frame, frame);
        throw new WrongUse($"\"{word}\" is not the number of a frame, nor +FRAMES, xPLACE or FRAME/FRAMES");
    }

    /// <param name="last">The frame of the line before, and where the hero was in it.</param>
    public bool IsDue(int frame, (int Frame, float Place) last) => By switch
    {
        Clock.Frame => frame >= Value,
        Clock.FramesLater => frame >= last.Frame + Value,
        Clock.Beat => (int)MathF.Round(Time.Now / Time.StepDelta) % Every == (int)Value,
        // From whichever side he comes.
        _ => last.Place < Value ? Place >= Value : Place <= Value,
    };

    private static bool IsCount(ReadOnlySpan<char> text, out int number) => int.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out number);
}
