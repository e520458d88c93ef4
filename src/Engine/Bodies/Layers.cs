namespace Duskfable.Engine.Bodies;

/// <summary>The 32 layers by name and which pairs touch: at first all. The game fills the table at every start.</summary>
public static class Layers
{
    public const int Count = 32;
    public const int Default = 0;
    public const int IgnoreRays = 2;

    private static readonly string?[] Names = new string?[Count];
    private static readonly int[] Rows = new int[Count];

    static Layers() => Reset();

    public static void Name(int layer, string name) => Names[layer] = name;

    /// <summary>The number of a named layer, or -1.</summary>
    public static int Number(string name) => Array.IndexOf(Names, name);

    /// <summary>A mask of named layers; a name that no layer has adds nothing.</summary>
    public static int Mask(params ReadOnlySpan<string> names)
    {
        var mask = 0;
        foreach (var name in names)
            if (Number(name) is >= 0 and var layer)
                mask |= 1 << layer;
        return mask;
    }

    public static void SetTouch(int a, int b, bool touch)
    {
        if (touch)
        {
            Rows[a] |= 1 << b;
            Rows[b] |= 1 << a;
        }
        else
        {
            Rows[a] &= ~(1 << b);
            Rows[b] &= ~(1 << a);
        }
        BodyWorld.RefilterAll();
    }

    public static bool Touch(int a, int b) => (Rows[a] & 1 << b) != 0;

    /// <summary>All layers that touch this one.</summary>
    internal static int Row(int layer) => Rows[layer];

    internal static void Reset()
    {
        Array.Clear(Names);
        Array.Fill(Rows, ~0);
        Names[Default] = "Default";
    }
}
