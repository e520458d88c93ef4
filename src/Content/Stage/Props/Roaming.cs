namespace Duskfable.Content;

/// <summary>Goes along with the hero, so it belongs to no part of the stage.</summary>
public sealed class Roaming : Component
{
    protected override void Started() => Scene.Add(Entity);
}
