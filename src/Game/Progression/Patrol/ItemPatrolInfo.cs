namespace Duskfable.Game;

/// <summary>A piece that the patrol found, by its slot and its place among the slot's styles.</summary>
public struct ItemPatrolInfo
{
    public int ItemType, ItemStyle;
}
