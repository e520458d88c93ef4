using Duskfable.Game.Tests.Player;

namespace Duskfable.Game.Tests.Stage;

/// <summary>The hero's dojo with things of a stage in it.</summary>
public abstract class ThingPlay : DojoPlay
{
    protected const float Floor = 2.6f, OnFloor = Floor + 1.2f;

    protected ThingPlay() => Put(3, OnFloor);

    protected static MainEventsLog Stage => MainEventsLog.Instance;

    /// <summary>Stands a thing on the floor, as a map does: fields are set before it comes to life.</summary>
    protected static Entity Stand(string prefab, float x, float y = 0, Action<Entity>? set = null)
    {
        var thing = Prefabs.Build(prefab)!;
        thing.Transform.Position = new Vector3(x, Floor + y, 0);
        set?.Invoke(thing);
        return Scene.Add(thing);
    }

    /// <summary>The one thing of this kind, found also while it is hidden.</summary>
    protected static T The<T>() where T : Component => Assert.Single(Scene.All<T>(withInactive: true));

    /// <summary>Runs there; false when something holds him for so long.</summary>
    protected bool RunsTo(float x, float seconds = 4)
    {
        var way = MathF.Sign(x - Place.X);
        var key = way > 0 ? Keys.Right : Keys.Left;
        Game.Press(key);
        for (var steps = seconds / 0.02f; steps > 0 && way * (x - Place.X) > 0; steps--)
            Game.Step();
        Game.Release(key);
        Game.Step(3);
        return way * (x - Place.X) <= 0;
    }
}
