using System.Runtime.InteropServices;

namespace Duskfable.Engine.Drawing;

/// <summary>All renderers that are on, kept in the order in which they are drawn: layer, order, depth (far first), creation.</summary>
internal static class Renderers
{
    /// <summary>Up to so many places that one entry had to move, sorting it in is quicker than sorting all.</summary>
    private const int FewMoves = 8;

    private static readonly List<Entry> On = [];

    /// <summary>Something that decides the order may have changed: a layer, an order, a depth.</summary>
    public static bool MustSort { get; set; }

    public static void Add(Renderer renderer)
    {
        On.Add(new Entry(renderer));
        MustSort = true;
    }

    public static void Remove(Renderer renderer)
    {
        for (var i = 0; i < On.Count; i++)
        {
            if (!ReferenceEquals(On[i].Renderer, renderer))
                continue;
            On.RemoveAt(i);
            return;
        }
    }

    public static void Draw(DrawList list)
    {
        Sort();
        for (var i = 0; i < On.Count; i++)
        {
            try
            {
                for (; i < On.Count; i++)
                    On[i].Renderer.Draw(list);
            }
            catch (Exception problem)
            {
                // One that fails would fail again in every frame, so it goes off and the others go on.
                var broken = On[i--].Renderer;
                broken.Running = false;
                Log.Error($"It can't be drawn and is switched off: {problem}", broken);
            }
        }
    }

    /// <summary>From one frame to the next hardly anything changes its place, so that a look at each neighbour mostly does.</summary>
    private static void Sort()
    {
        if (!MustSort)
            return;
        MustSort = false;
        var entries = CollectionsMarshal.AsSpan(On);
        var moves = 0;
        foreach (ref var entry in entries)
            entry.Rank = RankOf(entry.Renderer);
        for (var i = 1; i < entries.Length; i++)
        {
            if (entries[i - 1].CompareTo(entries[i]) <= 0)
                continue;
            var entry = entries[i];
            var place = i;
            for (; place > 0 && entries[place - 1].CompareTo(entry) > 0; place--, moves++)
                entries[place] = entries[place - 1];
            entries[place] = entry;
            if (moves <= FewMoves * entries.Length)
                continue;
            entries.Sort();
            return;
        }
    }

    /// <summary>Layer, order and depth in one number: 12 bits, 20 bits, 32 bits.</summary>
    private static ulong RankOf(Renderer renderer)
    {
        var layer = (uint)(Math.Clamp(renderer.DrawLayer, -2048, 2047) + 2048);
        var order = (uint)(Math.Clamp(renderer.Order, -524_288, 524_287) + 524_288);
        // The bits of a float, turned so that they sort like the number; what is far away comes first.
        var bits = BitConverter.SingleToInt32Bits(renderer.Transform.Depth);
        var near = ~(bits < 0 ? ~(uint)bits : (uint)bits | 0x8000_0000);
        return (ulong)layer << 52 | (ulong)order << 32 | near;
    }

    private record struct Entry(Renderer Renderer) : IComparable<Entry>
    {
        public ulong Rank;

        public readonly int CompareTo(Entry other) =>
            Rank == other.Rank ? Renderer.Sequence.CompareTo(other.Renderer.Sequence) : Rank.CompareTo(other.Rank);
    }
}
