namespace Duskfable.Game.Tests.Stage;

/// <summary>What carries the hero along a line sets him down where he can stand, whether he keeps his key pressed or not.</summary>
public sealed class FlightTests : RoadPlay
{
    private const float LongestFlight = 15, LongestFall = 3;
    /// <summary>The height of his middle above the ground, and how near to its end a line lets go.</summary>
    private const float Standing = 1.2f, Near = 3;

    /// <summary>Those with a kite or a rope on one of their maps.</summary>
    public static TheoryData<int> Stages => [.. CampaignStage.All.Where(stage => stage.Segments.Any(HasLine)).Select(stage => stage.Number)];

    private static bool HasLine(string segment)
    {
        var map = File.ReadAllText(Path.Combine(App.ContentFolder, "stages", segment + ".tmj"));
        return map.Contains("\"hooks/kite\"") || map.Contains("post-kite\"") || map.Contains("\"hooks/rope\"");
    }

    [Theory, MemberData(nameof(Stages))]
    public void Every_kite_and_rope_ends_over_ground(int stage)
    {
        Begin(stage);
        foreach (var kite in Scene.All<MocBay>(withInactive: true))
            Ride(kite, 0, kite.path, () => { }, () => kite.chemed);
        foreach (var rope in Scene.All<MocDay>(withInactive: true))
            Ride(rope, Standing, rope.path, rope.ActiveNow, () => Hero.Freezz || Hero.duing);
    }

    private void Ride(Component thing, float above, Transform[] path, Action begin, Func<bool> isUnderWay)
    {
        thing.Entity.Active = true;
        var (start, end) = (thing.Transform.Position, path[^1].Position);
        foreach (var isRunning in (bool[])[false, true])
        {
            Put(start + new Vector3(0, above, 0));
            begin();
            Assert.True(isUnderWay(), $"{thing} at {start} doesn't begin");
            var key = end.X > start.X ? Keys.Right : Keys.Left;
            if (isRunning)
                Game.Press(key);
            Assert.True(Passes(() => !isUnderWay(), LongestFlight), $"{thing} at {start} doesn't end");
            Assert.True(Vector3.Distance(Hero.Transform.Position, end) < Near, $"{thing} at {start}: something else has carried him to {Hero.Transform.Position}");
            Assert.True(Passes(IsCaught, LongestFall), $"{thing} at {start} lets go over an abyss at {end}");
            Game.Release(key);
        }
    }

    /// <summary>By the ground, by rising air or by the next kite.</summary>
    private static bool IsCaught() => Hero.IsGrounded || Hero.isInWind || Scene.All<MocBay>().Any(kite => kite.chemed);

    private bool Passes(Func<bool> isSo, float seconds)
    {
        for (var end = Time.Now + seconds; !isSo() && Time.Now < end;)
            Game.Step();
        return isSo();
    }
}
