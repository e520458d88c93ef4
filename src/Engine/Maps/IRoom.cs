namespace Duskfable.Engine.Maps;

/// <summary>A place under a roof: nothing drifts into it on the wind, or past the earth below it.</summary>
public interface IRoom : IGroundWall
{
    /// <summary>Its floor is laid with boards, where the stage's theme has some.</summary>
    bool HasFloor { get; }
}
