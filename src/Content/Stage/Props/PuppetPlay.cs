namespace Duskfable.Content;

/// <summary>
/// A puppet theatre that stands in the water. When it is told to ("Action"), it plays how the lights went out: somebody tells, somebody
/// stands at the window, and goes with the lamps. At the end of the stage he comes out once more and bows.
/// </summary>
internal static class PuppetPlay
{
    private const string Art = "puppet-play";
    private const int Back = WorldOrder.Behind - 4;

    /// <summary>Half the width of the little stage.</summary>
    private const float Side = 4.53f;
    private const float Height = 3.9f;
    /// <summary>The share of its width that an open curtain keeps.</summary>
    private const float Drawn = 0.22f;

    private static readonly float[] Lamps = [-2.9f, -1, 0.9f, 2.8f];
    private static readonly Color Clear = new(255, 255, 255, 0), Dim = new(255, 255, 255, 184);
    private static readonly Vector2 Closed = Vector2.One, Open = new(Drawn, 1);
    private static readonly Vector2 Tells = new(-1.7f, 0), Outside = new(3.8f, 0), AtWindow = new(1.5f, 0), Gone = new(-3.8f, 0);

    private static readonly ClipEvent Rustles = new(0.4f, nameof(Noises.Make), "shoji");

    private static readonly AnimatorController
        Play = new AnimatorController("puppet play") { Clips = [TheLampsGoOut()] }.Final("Action", "play"),
        Bow = new AnimatorController("bow") { Clips = [HeBows()] }.Final("Action", "bow");

    public static void Register()
    {
        Prefabs.Register("sights/puppet-play", () => Theatre(Play));
        Prefabs.Register("sights/puppet-bow", () => Theatre(Bow));
        Prefabs.Register("sights/turning-set", TurningSet);
    }

    /// <summary>Hills at dusk; when its movement is played, it turns round, and is the village at night.</summary>
    private static Entity TurningSet()
    {
        const float seconds = 1.8f;
        const float above = 2.5f;
        var (hills, village) = (Side("flat-hills", above), Side("flat-village", above).Hidden());
        var turn = new Tween { from = 1, to = -1, duration = seconds, ease = Ease.InOut };
        turn.Updated.Add(way =>
        {
            (hills.Active, village.Active) = (way > 0, way <= 0);
            hills.Transform.Scale = village.Transform.Scale = new Vector3(MathF.Abs(way), 1, 1);
        });
        return new Entity("turning set").With(turn).Holding(Side("trestle"), hills, village);

        static Entity Side(string picture, float y = 0) => ThingKit.Picture(picture, 0, y, Back, "indoors-road");
    }

    private static Clip TheLampsGoOut()
    {
        const float begins = 0.8f;
        const float comes = 4.5f;
        const float stands = 6.5f;
        const float takes = 8;
        const float leaves = 11.5f;
        const float closes = 13;
        const float ends = 14;
        const float betweenLamps = 0.8f;
        const float goesOut = 0.3f;
        var tracks = new List<ClipTrack>
        {
            ClipTrack.Turn("woman",
                new(begins, 0), new(1.6f, 7, Ease.InOut), new(2.4f, -5, Ease.InOut), new(3.2f, 6, Ease.InOut), new(4, -4, Ease.InOut), new(6, 12, Ease.Out)),
            ClipTrack.Move("man", new(comes, Outside), new(stands, AtWindow, Ease.Out), new(leaves, AtWindow), new(closes, Gone, Ease.In)),
            ClipTrack.Turn("man", new(comes, -8), new(stands, 0, Ease.OutBack), new(takes, 5, Ease.InOut), new(leaves, -3, Ease.InOut)),
            Shows("man", comes, closes),
            ClipTrack.Colour("dark", new(takes, Clear), new(leaves, Dim)),
        };
        tracks.AddRange(Curtains(new(0, Closed), new(begins, Open, Ease.Out), new(closes, Open), new(ends, Closed, Ease.In)));
        for (var i = 0; i < Lamps.Length; i++)
        {
            var taken = takes + i * betweenLamps;
            tracks.Add(ClipTrack.Colour($"lamp {i}", new(taken, Color.White), new(taken + goesOut, Clear)));
        }
        return new Clip("play", ends, [.. tracks]) { Events = [Rustles, new(takes, nameof(Noises.Make), "bell")] };
    }

    private static Clip HeBows()
    {
        const float begins = 0.8f;
        const float comes = 2;
        const float bows = 2.8f;
        const float rises = 3.7f;
        const float ends = 5;
        const float stays = 2 * ends;
        return new Clip("bow", ends,
        [
            .. Curtains(new(0, Closed), new(begins, Open, Ease.Out)),
            ClipTrack.Active("woman", new ClipKey<bool>(0, false)),
            ClipTrack.Move("man", new(begins, Outside), new(comes, Vector2.Zero, Ease.Out)),
            ClipTrack.Turn("man", new(comes, 0), new(bows, 38, Ease.InOut), new(rises, 38), new(ends, 0, Ease.InOut)),
            Shows("man", begins, stays),
        ])
        {
            Events = [Rustles],
        };
    }

    /// <summary>A puppet comes out from behind one curtain, and goes behind another.</summary>
    private static ClipTrack Shows(string puppet, float from, float to)
    {
        const float seconds = 0.3f;
        return ClipTrack.Colour(puppet, new(from, Clear), new(from + seconds, Color.White), new(to - seconds, Color.White), new(to, Clear));
    }

    private static ClipTrack[] Curtains(params ClipKey<Vector2>[] keys) => [ClipTrack.Resize("left/cloth", keys), ClipTrack.Resize("right/cloth", keys)];

    private static Entity Theatre(AnimatorController moves)
    {
        var theatre = Part("house", 0, 0, 0).With(new Animator(moves), new Noises())
            .Holding(Part("woman", Tells.X, 0, 1), Part("man", Outside.X, 0, 1), Part("dark", 0, 0, 2));
        foreach (var hidden in (ReadOnlySpan<string>)["man", "dark"])
            theatre.Find(hidden)!.Need<SpriteRenderer>().Colour = Clear;
        for (var i = 0; i < Lamps.Length; i++)
            theatre.Holding(Part("lamp", Lamps[i], Height - 0.7f, 1).Named($"lamp {i}"));
        return theatre.Holding(Half("left", -1), Half("right", 1), Part("front", 0, 0, 4));
    }

    /// <summary>A curtain is gathered towards its post.</summary>
    private static Entity Half(string name, int side)
    {
        var half = ThingKit.Place(name, side * Side, Height).Holding(Part("curtain", 0, 0, 3).Named("cloth"));
        half.Transform.Scale = new Vector3(-side, 1, 1);
        return half;
    }

    private static Entity Part(string name, float x, float y, int before) => ThingKit.Picture(name, x, y, Back + before, Art);
}
