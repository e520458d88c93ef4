namespace Duskfable.Content;

/// <summary>The hero waits where he was put, instead of walking in while the curtain opens.</summary>
internal sealed class WaitsAtStart : Component
{
    protected override void Started() => NinjaMovementScript.Instance.StopMove();
}
