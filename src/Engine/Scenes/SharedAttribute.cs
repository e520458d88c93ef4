namespace Duskfable.Engine.Scenes;

/// <summary>Data that exists once, like an asset: copies of an entity refer to the same, while plain records are copied with it.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class SharedAttribute : Attribute;
