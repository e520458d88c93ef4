using Duskfable.Content.Screens;

namespace Duskfable.Content.Quests;

/// <summary>Shorter plans for the screens of this folder.</summary>
internal static class Planning
{
    /// <summary>Hands its first component of this type, or that of what it holds, to whoever works with it.</summary>
    public static Entity Into<T>(this Entity entity, out T part) where T : class
    {
        part = entity.GetDown<T>(withInactive: true) ?? throw new InvalidOperationException($"{entity.Name} holds no {typeof(T).Name}.");
        return entity;
    }

    public static Entity Mirrored(this Entity entity)
    {
        entity.Transform.Scale = new Vector3(-1, 1, 1);
        return entity;
    }
}
