using Duskfable.Engine.Maps;

namespace Duskfable.Engine.Tests.Maps;

public sealed class FloorPartsTests
{
    private static readonly Bounds[] Rooms = [new(new(10, 5), new(20, 12)), new(new(30, 5), new(50, 12)), new(new(0, -8), new(60, -1))];

    [Fact]
    public void A_floor_changes_where_it_enters_a_room_and_leaves_it()
    {
        // It rises before the first room. The last one lies below it.
        Vector2[] floor = [new(0, 3), new(8, 5), new(40, 5)];
        var parts = FloorParts.Cut(floor, Rooms).ToArray();

        Assert.Equal([false, true, false, true], parts.Select(part => part.IsInside));
        Assert.Equal([10, 20, 30, 40], parts.Select(part => part.Floor[^1].X));
        Assert.Equal([new(0, 3), new(8, 5), new(10, 5)], parts[0].Floor);
    }
}
