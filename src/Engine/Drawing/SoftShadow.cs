using System.Numerics;

namespace Duskfable.Engine.Drawing;

/// <summary>
/// The soft shadow that tells where a figure will land. It lies on the ground below its entity, along the slope, and shrinks and fades
/// with the height above it.
/// </summary>
public sealed class SoftShadow : Renderer
{
    /// <summary>Above this height there is none, in units.</summary>
    private const float Reach = 7;
    /// <summary>Share of its size that is left at that height.</summary>
    private const float Smallest = 0.5f;

    private Sprite? _sprite;

    /// <summary>In units, when the figure stands.</summary>
    public float Width { get; set; } = 1.8f;
    /// <summary>From the entity down to the figure's feet, in units.</summary>
    public float Feet { get; set; }
    /// <summary>The layers it falls on.</summary>
    public int Mask { get; set; } = 1 << Layers.Default;

    public override Bounds Bounds
    {
        get
        {
            Vector2 place = Transform.Position.Flat(), half = new(Width / 2, 0);
            return new(place - half - new Vector2(0, Feet + Reach), place + half);
        }
    }

    protected internal override void Enabled()
    {
        base.Enabled();
        _sprite ??= Pictures.Find("effects/shadow");
    }

    internal override void Draw(DrawList list)
    {
        if (_sprite is not { Page: not null } sprite)
            return;
        var hit = Physics.Ray(Transform.Flat.Translation, -Vector2.UnitY, Feet + Reach, Mask);
        // Nothing stands on a wall, and a ray that starts inside the ground tells no slope.
        if (!hit.Found || hit.Normal.Y < 0.5f)
            return;

        var near = 1 - Math.Clamp((hit.Distance - Feet) / Reach, 0, 1);
        var scale = Width / sprite.Size.X * MathHelper.Lerp(Smallest, 1, near);
        var along = new Vector2(hit.Normal.Y, -hit.Normal.X) * scale;
        var pose = new Matrix3x2(along.X, along.Y, -along.Y, along.X, hit.Point.X, hit.Point.Y);
        list.Sprite(sprite, pose, Colour * (near * near));
    }
}
