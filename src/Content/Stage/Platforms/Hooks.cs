namespace Duskfable.Content;

/// <summary>Ropes to swing on, a kite that carries, and perches to sit on or hang from.</summary>
internal static class Hooks
{
    /// <summary>A rope swings so far.</summary>
    private const float Swing = 13;
    private const float SwingHeight = 2.6f;
    /// <summary>On its way a rope dips so deep.</summary>
    private const float Dip = 1.8f;

    private static readonly Vector2[] Flight = [new(0, 0), new(4, 1.5f), new(9, 2.4f), new(14, 1.6f), new(17, 0.4f)];

    public static void Register()
    {
        Prefabs.Register("hooks/rope", Rope);
        Prefabs.Register("hooks/kite", Kite);
        Prefabs.Register("hooks/seat", () => Perch(MocNgoi.CucStyle.CucNgoi));
        Prefabs.Register("hooks/bar", () => Perch(MocNgoi.CucStyle.CucTreo));
        Prefabs.Register("hooks/perches", Perches);
        Prefabs.Register("hooks/perch-sign", () => ThingKit.Zone("perch sign", 2, 2, new MocTreoStart()).Holding(Post));
        Prefabs.Register("hooks/line", Line);
    }

    private static Entity Post => ThingKit.Picture("hook-post", order: WorldOrder.Middle);

    /// <summary>
    /// The hero throws his chain from the post to the hook, and lands below it. Drawn as a line on a map, it swings along that.
    /// </summary>
    private static Entity Rope()
    {
        var hook = ThingKit.Picture("hook", order: WorldOrder.Middle, folder: "stage").Holding(ThingKit.Thread(0, 0.4f));
        var zone = ThingKit.Reach(2.4f, 2.4f);
        var carrier = ThingKit.Place("carrier");
        var points = Points(Arc());
        var rope = new MocDay { col = zone, targetTG = carrier.Transform, path = PathOf(points) };
        return new Entity("rope hook") { Layer = GameLayers.Zone }.With(zone, rope, new RopeEnd { hook = hook.Transform })
            .Holding(Post, hook, carrier).Holding(points);
    }

    private static Entity Kite()
    {
        var kite = ThingKit.Picture("kite", 0, 1, WorldOrder.Front).With(new SlideNoise { begins = "wings", ends = "" });
        var points = Points(Flight);
        return new Entity("kite") { Tag = GameTags.MocBay, Layer = GameLayers.Zone }
            .With(new CircleCollider { Radius = 1.2f, Trigger = true }, new MocBay { dieu = kite.Transform, path = PathOf(points) })
            .Holding(kite).Holding(points);
    }

    private static Entity Perch(MocNgoi.CucStyle style)
    {
        var sits = style == MocNgoi.CucStyle.CucNgoi;
        var solid = new BoxCollider { Size = new Vector2(1.3f, 0.2f), Offset = new Vector2(0, -0.1f) };
        var seat = ThingKit.Place("seat");
        var zone = ThingKit.Reach(1.1f, 0.8f);
        return new Entity(sits ? "seat" : "bar") { Tag = sits ? GameTags.SitAble : GameTags.TreoAble, Layer = GameLayers.HeroZone }
            .With(zone, new MocNgoi { Style = style, NgoiVaoDay = seat.Transform, TriggerNgoi = zone, CollNgoi = solid })
            .Holding(
                seat, new Entity("solid") { Layer = GameLayers.Platform }.With(solid),
                sits
                    ? ThingKit.Picture("swing", order: WorldOrder.Middle).Holding(RopeOn(-0.52f), RopeOn(0.52f))
                    : ThingKit.Picture("bar", 0, 2.5f, WorldOrder.Middle).Holding(RopeOn(0)));
    }

    private static Entity RopeOn(float x) => ThingKit.Cord(x, 2.3f, WorldOrder.Behind, width: 0.07f);

    private static Entity Perches()
    {
        var seat = Perch(MocNgoi.CucStyle.CucNgoi);
        var bar = Perch(MocNgoi.CucStyle.CucTreo);
        bar.Transform.LocalPosition = new Vector3(0, -4, 0);
        return new Entity("perches").With(new MocTreo { cucNgoi = seat, cucTreo = bar }).Holding(seat, bar);
    }

    private static Entity Line()
    {
        var (start, end) = (ThingKit.Place("start"), ThingKit.Place("end", 4));
        var line = new LineRenderer { Width = 0.09f, Colour = StageColours.Wood, Order = WorldOrder.Behind };
        return new Entity("rope").Holding(start, end)
            .With(line, new DayNoi { startPoint = start.Transform, endPoint = end.Transform, line = line });
    }

    /// <summary>A swing: down and up again.</summary>
    private static IEnumerable<Vector2> Arc()
    {
        const int steps = 8;
        const float start = 1.2f;
        for (var i = 0; i <= steps; i++)
        {
            var way = (float)i / steps;
            yield return new Vector2(Swing * way, MathHelper.Lerp(start, SwingHeight, way) - Dip * MathF.Sin(way * MathF.PI));
        }
    }

    private static Entity[] Points(IEnumerable<Vector2> places) => [.. places.Select(place => ThingKit.Place("point", place.X, place.Y))];
    private static Transform[] PathOf(Entity[] points) => [.. points.Select(point => point.Transform)];
}
