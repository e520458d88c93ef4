/*
 * Builds the "hooks/" prefabs: Register ties each name to a method that assembles a new entity
 * tree out of Pieces parts when it is called. A behaviour component is created next to its
 * markers, zones and pictures and gets references to them, and the same objects are then held as
 * children. Ways to travel are lists of marker entities made by Point, so they are placed relative
 * to the hook and move along with it.
 */
namespace Duskfable.Content;

/// <summary>Ropes to swing on, a kite that carries, and perches to sit on or hang from.</summary>
internal static class Hooks
{
    private const float Swing = 13, HookHeight = 3.6f, Dip = 1.8f;

    public static void Register()
    {
        Prefabs.Register("hooks/rope", Rope);
        Prefabs.Register("hooks/kite", Kite);
        Prefabs.Register("hooks/seat", () => Perch(MocNgoi.CucStyle.CucNgoi));
        Prefabs.Register("hooks/bar", () => Perch(MocNgoi.CucStyle.CucTreo));
        Prefabs.Register("hooks/perches", Perches);
        Prefabs.Register("hooks/perch-sign", () => new Entity("perch sign") { Layer = GameLayers.Zone }.With(Pieces.Reach(2, 2), new MocTreoStart()).Holding(Pieces.Picture("hook-post", order: Pieces.Middle)));
        Prefabs.Register("hooks/line", Line);
    }

    /// <summary>The hero throws his chain from the post to the hook, and lands below it. Drawn as a line on a map, it swings along that.</summary>
    private static Entity Rope()
    {
        // The hook is built at the post's own place. RopeEnd, added below, moves it above the last
        // point of the path when it is created.
        var hook = Pieces.Picture("hook", order: Pieces.Middle, folder: "stage").Holding(Pieces.Thread(0, 0.4f));
        var zone = Pieces.Reach(2.4f, 2.4f);
        // One is taken off the height because RopeEnd puts it back: the path ends at 2.6, and the
        // hook hangs 1 above that, at 3.6.
        var rope = new MocDay { col = zone, targetTG = Pieces.Place("carrier").Transform, path = Arc(Swing, HookHeight - 1) };
        return new Entity("rope hook") { Layer = GameLayers.Zone }.With(zone, rope, new RopeEnd { hook = hook.Transform })
            .Holding(Pieces.Picture("hook-post", order: Pieces.Middle), hook, rope.targetTG.Entity).Holding([.. rope.path.Select(point => point.Entity)]);
    }

    private static Entity Kite()
    {
        var kite = Pieces.Picture("kite", 0, 1, Pieces.Front).With(new SlideNoise { begins = "wings", ends = "" });
        // The points are relative to the kite's entity: it climbs to 2.4 at 9 along, then sinks to
        // 0.4 at 17.
        var flight = new MocBay { dieu = kite.Transform, path = [.. new[] { new Vector2(0, 0), new(4, 1.5f), new(9, 2.4f), new(14, 1.6f), new(17, 0.4f) }.Select(Point)] };
        return new Entity("kite") { Tag = GameTags.MocBay, Layer = GameLayers.Zone }.With(new CircleCollider { Radius = 0.8f, Trigger = true }, flight)
            .Holding(kite).Holding([.. flight.path.Select(point => point.Entity)]);
    }

    /// <summary>
    /// Seat and bar share the zone and the solid part, and differ in style, tag and picture. The
    /// solid box is 0.2 high and set 0.1 down, so its top lies level with the entity's own place,
    /// where the seat marker is too.
    /// </summary>
    private static Entity Perch(MocNgoi.CucStyle style)
    {
        var sits = style == MocNgoi.CucStyle.CucNgoi;
        var (seat, solid) = (Pieces.Place("seat"), new Entity("solid") { Layer = GameLayers.Platform }.With(new BoxCollider { Size = new Vector2(1.3f, 0.2f), Offset = new Vector2(0, -0.1f) }));
        var zone = Pieces.Reach(1.1f, 0.8f);
        return new Entity(sits ? "seat" : "bar") { Tag = sits ? GameTags.SitAble : GameTags.TreoAble, Layer = GameLayers.HeroZone }
            .With(zone, new MocNgoi { Style = style, NgoiVaoDay = seat.Transform, TriggerNgoi = zone, CollNgoi = solid.Need<Collider>() })
            .Holding(seat, solid, sits ? Pieces.Picture("swing", order: Pieces.Middle) : Pieces.Picture("bar", 0, 2.5f, Pieces.Middle));
    }

    private static Entity Perches()
    {
        var (seat, bar) = (Perch(MocNgoi.CucStyle.CucNgoi), Perch(MocNgoi.CucStyle.CucTreo));
        // The bar's floor comes 4 below the seat's. Its picture is 2.5 above that floor, so it is
        // drawn 1.5 below the seat.
        bar.Transform.LocalPosition = new Vector3(0, -4, 0);
        return new Entity("perches").With(new MocTreo { cucNgoi = seat, cucTreo = bar }).Holding(seat, bar);
    }

    private static Entity Line()
    {
        var (start, end, line) = (Pieces.Place("start"), Pieces.Place("end", 4), new LineRenderer { Width = 0.09f, Colour = StageColours.Wood, Order = Pieces.Behind });
        return new Entity("rope").With(line, new DayNoi { startPoint = start.Transform, endPoint = end.Transform, line = line }).Holding(start, end);
    }

    /// <summary>A swing: down and up again.</summary>
    private static Transform[] Arc(float far, float high)
    {
        const int steps = 8;
        // Nine points: a straight climb from 1.2 to high, less a sine that is 0 at both ends and
        // largest halfway. With 13 and 2.6 it starts at (0, 1.2), passes (6.5, 0.1) and ends at
        // (13, 2.6). Without the cast to float the division would give 0 for all but the last
        // step.
        return [.. Enumerable.Range(0, steps + 1).Select(i => (float)i / steps).Select(way => Point(new Vector2(far * way, 1.2f + (high - 1.2f) * way - Dip * MathF.Sin(way * MathF.PI))))];
    }

    private static Transform Point(Vector2 place) => Pieces.Place("point", place.X, place.Y).Transform;
}
