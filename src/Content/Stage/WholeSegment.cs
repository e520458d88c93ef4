namespace Duskfable.Content;

/// <summary>Shows a segment of a stage from end to end, with everybody who waits there, and nothing of the screens before it.</summary>
internal sealed class WholeSegment : Component
{
    private const float Everywhere = 10_000;

    public Bounds Shown { get; init; }

    protected override void Created()
    {
        Scene.First<SegmentRegionAll2D>()!.Running = false;
        Scene.First<CameraRig>()!.Running = false;
        foreach (var scenery in Scene.All<SceneryRenderer>())
            scenery.Running = scenery.Order < Engine.Maps.Stage.NearOrder;
        foreach (var foe in Scene.All<AvatarPooling>())
            (foe.spawnDistance, foe.maxRange) = (Everywhere, 0);
    }

    protected override void LateFrame()
    {
        var camera = Camera.Main!;
        camera.HalfHeight = Shown.Size.Y / 2;
        camera.Transform.Position = Shown.Centre.Deep(camera.Transform.Position.Z);
        // The hero is far away, and they would go to sleep unseen.
        foreach (var enemy in Scene.All<EnemyGround>())
            enemy.distanceCheck = Everywhere;
        foreach (var screen in Scene.All<Canvas>())
            screen.Running = false;
    }
}
