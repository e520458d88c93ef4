namespace Duskfable.Engine.Hosting;

/// <summary>Helps somebody who has written a name wrongly.</summary>
public static class Spelling
{
    private const int MostWrongLetters = 3;

    /// <summary>
    /// Ends a message about an unknown name with the one that was probably meant; empty when none is near. Of "enemies/soldier" one may
    /// have left out the folder.
    /// </summary>
    public static string Hint(string name, IEnumerable<string> known)
    {
        var nearest = known.MinBy(other => Strangeness(other, name));
        return nearest is not null && Strangeness(nearest, name) <= MostWrongLetters ? $"; did you mean \"{nearest}\"?" : "";
    }

    /// <summary>The same for a short list: when none is near, it names them all.</summary>
    public static string HintOrAll(string name, IReadOnlyCollection<string> known) =>
        Hint(name, known) is { Length: > 0 } hint ? hint : known.Count == 0 ? "" : $": there are {string.Join(", ", known)}";

    private static int Strangeness(string known, string name) =>
        Math.Min(Distance(known, name), 1 + Distance(known[(known.LastIndexOf('/') + 1)..], name));

    /// <summary>How many letters must be changed, added or dropped to get from one word to the other.</summary>
    private static int Distance(string a, string b)
    {
        var row = new int[b.Length + 1];
        for (var j = 0; j <= b.Length; j++)
            row[j] = j;
        for (var i = 1; i <= a.Length; i++)
        {
            var diagonal = row[0];
            row[0] = i;
            for (var j = 1; j <= b.Length; j++)
            {
                var changed = diagonal + (char.ToLowerInvariant(a[i - 1]) == char.ToLowerInvariant(b[j - 1]) ? 0 : 1);
                diagonal = row[j];
                row[j] = Math.Min(changed, Math.Min(row[j], row[j - 1]) + 1);
            }
        }
        return row[^1];
    }
}
