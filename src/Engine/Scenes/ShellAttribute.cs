namespace Duskfable.Engine.Scenes;

/// <summary>Marks a class whose fields and signatures stand but whose work is still to be written.</summary>
[AttributeUsage(AttributeTargets.Class | AttributeTargets.Struct | AttributeTargets.Interface, Inherited = false)]
public sealed class ShellAttribute : Attribute;
