namespace Duskfable.Engine.Scenes;

/// <summary>A prefab's template: an empty handle until somebody looks inside.</summary>
public sealed partial class Entity
{
    private void Open() { }
}
