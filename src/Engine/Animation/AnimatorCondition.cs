using System.Globalization;

namespace Duskfable.Engine.Animation;

/// <summary>A comparison of a named value: "Follow", "!Follow", "AttackStyle=2", "Speed>0.1".</summary>
internal readonly record struct AnimatorCondition(int Value, char Sign, float Number)
{
    private static readonly char[] Signs = ['=', '<', '>'];

    public bool Holds(float[] values) => Sign switch
    {
        '<' => values[Value] < Number,
        '>' => values[Value] > Number,
        '!' => values[Value] == 0,
        '=' => values[Value] == Number,
        _ => values[Value] != 0,
    };

    public static AnimatorCondition Read(string text, Func<string, int> valueOf)
    {
        if (text.StartsWith('!'))
            return new AnimatorCondition(valueOf(text[1..].Trim()), '!', 0);
        var sign = text.IndexOfAny(Signs);
        if (sign < 0)
            return new AnimatorCondition(valueOf(text), ' ', 0);
        return float.TryParse(text[(sign + 1)..], CultureInfo.InvariantCulture, out var number)
            ? new AnimatorCondition(valueOf(text[..sign].Trim()), text[sign], number)
            : throw new FormatException($"\"{text}\" compares with no number");
    }
}
