namespace Duskfable.Engine.Scenes;

/// <summary>Sorts the callbacks of a component type among all others: lower comes first, 0 is usual.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class OrderAttribute(int order) : Attribute
{
    public int Order { get; } = order;
}
