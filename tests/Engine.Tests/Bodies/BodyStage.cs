namespace Duskfable.Engine.Tests.Bodies;

/// <summary>An empty world of bodies for each test, stepped by hand.</summary>
public abstract class BodyStage : IDisposable
{
    protected BodyStage() => Clear();

    public void Dispose()
    {
        Clear();
        GC.SuppressFinalize(this);
    }

    private static void Clear()
    {
        SceneWorld.End();
        BodyWorld.Reset();
    }

    private protected static void Step(int count = 1)
    {
        for (var i = 0; i < count; i++)
        {
            SceneWorld.RunSteps();
            BodyWorld.Solve();
            SceneWorld.StartPending();
            BodyWorld.Deliver();
            SceneWorld.RunFrames();
            SceneWorld.RemoveDestroyed();
        }
    }

    private protected static Entity Place(Vector2 at, params ReadOnlySpan<Component> components) => Place("", at, components);

    private protected static Entity Place(string name, Vector2 at, params ReadOnlySpan<Component> components)
    {
        var entity = new Entity(name) { Tag = name }.With(components);
        entity.Transform.Position = at.Deep();
        return Scene.Add(entity);
    }

    private protected static BoxCollider Box(float width, float height) => new() { Size = new(width, height) };

    private protected static Entity Ground(float top = 0) => Place("ground", new(0, top - 0.5f), Box(200, 1));

    private protected static void Near(Vector2 expected, Vector2 actual, float tolerance = 0.001f) =>
        Assert.True(Vector2.Distance(expected, actual) < tolerance, $"expected {expected}, was {actual}");
}
