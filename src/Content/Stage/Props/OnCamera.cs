namespace Duskfable.Content;

/// <summary>Is always where the camera is, for what goes by at its own pace.</summary>
[Order(-1)]
public sealed class OnCamera : Component
{
    protected override void Started() => Follow();
    protected override void PhysicsStep() => Follow();

    private void Follow()
    {
        if (Camera.Main is { } camera)
            Transform.Position = camera.Transform.Position;
    }
}
