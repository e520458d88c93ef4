namespace Duskfable.Content;

/// <summary>Is wherever the hero is.</summary>
internal sealed class FollowsHero : FollowTarget
{
    protected override void Started() => target = NinjaMovementScript.Instance.Transform;
}
