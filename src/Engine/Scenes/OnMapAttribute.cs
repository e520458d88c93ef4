namespace Duskfable.Engine.Scenes;

/// <summary>A field that a map is offered. Of a component that marks some so, the others are left to whoever builds the thing.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class OnMapAttribute : Attribute;
