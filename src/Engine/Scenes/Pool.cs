namespace Duskfable.Engine.Scenes;

/// <summary>Copies of templates that are used again instead of made anew.</summary>
[Shell]
public static class Pool
{
    public static Entity Spawn(Entity template, Vector3 position, Quaternion? rotation = null) => throw new NotImplementedException();
    public static void Despawn(Entity entity) => throw new NotImplementedException();
    public static void Despawn(Entity entity, float seconds) => throw new NotImplementedException();
    internal static void Clear() { }
    public static void Preload(Entity template, int count) => throw new NotImplementedException();
}
