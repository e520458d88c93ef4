namespace Duskfable.Engine.Scenes;

/// <summary>
/// A thing in a scene: a pose, a place in the tree, and components that give it behaviour.
/// A new entity stands outside the scene until <see cref="Scene.Add"/> (or the end of a scene's builder) places it.
/// </summary>
[Shell]
public sealed partial class Entity
{
    public Entity(string name = "") => throw new NotImplementedException();

    public string Name { get; set; } = "";
    public string Tag { get; set; } = "";

    /// <summary>The physics layer of this entity alone, 0 to 31; see <see cref="Layers"/>.</summary>
    public int Layer { get; set; }

    /// <summary>The entity's own switch. <see cref="ActiveInScene"/> also asks its parents.</summary>
    public bool Active { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public bool ActiveInScene => throw new NotImplementedException();
    public bool Destroyed => throw new NotImplementedException();

    public Transform Transform => throw new NotImplementedException();

    public Entity? Parent => throw new NotImplementedException();
    public int ChildCount => throw new NotImplementedException();
    public Entity Child(int index) => throw new NotImplementedException();

    /// <summary>A child by its name or by a path such as "body/arm".</summary>
    public Entity? Find(string path, bool ignoreCase = false) => throw new NotImplementedException();

    // ---- building ----

    /// <summary>Adds components and gives back the entity, so that a prefab reads as one expression.</summary>
    public Entity With(params ReadOnlySpan<Component> components) => throw new NotImplementedException();

    /// <summary>Adds children and gives back the entity.</summary>
    public Entity Holding(params ReadOnlySpan<Entity> children) => throw new NotImplementedException();

    public T Add<T>() where T : Component, new() => throw new NotImplementedException();
    public T Add<T>(T component) where T : Component => throw new NotImplementedException();

    // ---- look-ups: a real null when nothing is found, never a destroyed thing; base classes and interfaces match ----

    public T? Get<T>() where T : class => throw new NotImplementedException();

    /// <summary>The component that this entity cannot do without; throws, naming both, when it is missing.</summary>
    public T Need<T>() where T : class => throw new NotImplementedException();
    public T[] GetAll<T>() where T : class => throw new NotImplementedException();

    /// <summary>On this entity, else on the nearest parent that has one.</summary>
    public T? GetUp<T>() where T : class => throw new NotImplementedException();

    /// <summary>On this entity, else on its children, depth first.</summary>
    public T? GetDown<T>(bool withInactive = false) where T : class => throw new NotImplementedException();
    public T[] GetAllDown<T>(bool withInactive = false) where T : class => throw new NotImplementedException();

    // ---- life ----

    /// <summary>From now on the entity equals null; it leaves the scene at the end of the frame.</summary>
    public void Destroy() => throw new NotImplementedException();
    public void Destroy(float seconds) => throw new NotImplementedException();

    /// <summary>Lets a root entity survive changes of the scene.</summary>
    public void Keep() => throw new NotImplementedException();

    /// <summary>Calls an operation by name on every component of this one entity.</summary>
    public void Send(string operation, object? argument = null, bool required = false) => throw new NotImplementedException();
}
