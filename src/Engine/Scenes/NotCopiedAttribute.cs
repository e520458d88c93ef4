namespace Duskfable.Engine.Scenes;

/// <summary>A value of the moment, such as a speed, that a copy of the entity does not take over.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class NotCopiedAttribute : Attribute;
