using System.Numerics;

namespace Duskfable.Engine.Scenes;

/// <summary>The pose as it is drawn: seen from the front, and between two physics steps.</summary>
public partial class Transform
{
    /// <summary>From the entity's own points to the world, without depth.</summary>
    internal Matrix3x2 Flat
    {
        get
        {
            ref readonly var world = ref World;
            return new(world.M11, world.M12, world.M21, world.M22, world.M41, world.M42);
        }
    }

    /// <summary>How far away from the viewer; larger is further.</summary>
    internal float Depth => World.M43;
}
