namespace Duskfable.Engine.Scenes;

/// <summary>A private field that content sets and copies take over, like a public one.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class SceneFieldAttribute : Attribute;
