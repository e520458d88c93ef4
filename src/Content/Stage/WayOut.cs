namespace Duskfable.Content;

/// <summary>Stands where the last gate does. The ground goes on behind it, but nobody comes there.</summary>
internal sealed class WayOut : Component
{
    protected override void Started()
    {
        if (Scene.All<CongChao>(withInactive: true).MaxBy(gate => gate.Transform.Position.X) is { } gate)
            Transform.Position = new Vector3(gate.Transform.Position.X, Transform.Position.Y, 0);
    }
}
