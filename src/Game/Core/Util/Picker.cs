namespace Duskfable.Game;

/// <summary>Draws from a list: anything, or a place other than the last ones. A list too short for that gives what it has.</summary>
public static class Picker
{
    public static T Any<T>(IReadOnlyList<T> set) => set[Rng.Int(0, set.Count)];

    /// <summary>Draws until the place differs from the last one.</summary>
    public static int AvoidLast(int count, ref int last)
    {
        int pick;
        do
            pick = Rng.Int(0, count);
        while (pick == last && count > 1);
        return last = pick;
    }

    /// <summary>Draws until the place differs from the last two.</summary>
    public static int AvoidLastTwo(int count, ref int last, ref int older)
    {
        int pick;
        do
            pick = Rng.Int(0, count);
        while (count > 1 && (pick == last || (pick == older && count > 2)));
        older = last;
        return last = pick;
    }
}
