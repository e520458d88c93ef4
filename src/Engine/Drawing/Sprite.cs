using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Duskfable.Engine.Drawing;

/// <summary>
/// A picture with its size in world units and the point it is placed by. <c>Assets.Get&lt;Sprite&gt;("stage/jar")</c> gives the
/// drawing art/stage/jar.svg.
/// </summary>
public sealed class Sprite
{
    /// <summary>
    /// Drawing units in a world unit. A canvas counts in drawing units: there a sprite's own size is <see cref="Size"/> times this.
    /// </summary>
    public const float Detail = 64;

    private SpriteBox _box;
    private bool _isBoxed;

    public string Name { get; init; } = "";
    public Vector2 Size { get; init; }
    /// <summary>0 to 1 from the lower left corner.</summary>
    public Vector2 Pivot { get; init; } = new(0.5f, 0.5f);
    /// <summary>How fast it goes by when the camera moves: 1 as part of the stage, 0 fixed to the screen.</summary>
    public float Scroll { get; init; } = 1;
    /// <summary>How far from its left edge a sky has the moon that crosses it, as a share of its width; null where the sky rises instead.</summary>
    public float? Moon { get; init; }

    /// <summary>What paints its file; null for one that was made otherwise.</summary>
    internal SpritePainting? Painting { get; set; }

    /// <summary>The texture that holds the picture; null until it is drawn, and without a window.</summary>
    internal Texture2D? Page
    {
        get
        {
            if (field is null && Painting is not null)
                Atlas.Finish(Painting);
            Painting?.LastScene = Atlas.Scene;
            return field;
        }
        set
        {
            field = value;
            _isBoxed = false;
        }
    }
    /// <summary>Where the picture stands on its page, in pixels. It covers exactly <see cref="Size"/>.</summary>
    internal Rectangle Source { get; set
        {
            field = value;
            _isBoxed = false;
        }
    }
    /// <summary>
    /// Clear pixels around the source that are drawn along, so that the edges of a turned picture are smooth.
    /// 0 for pictures that meet their neighbours edge to edge: their outer pixels are repeated around them instead.
    /// </summary>
    internal int Margin { get; set
        {
            field = value;
            _isBoxed = false;
        }
    }
    /// <summary>
    /// Nine-slice: the parts at the edges that keep their size when the picture is stretched, in world units: left, top, right, bottom.
    /// </summary>
    internal (float Left, float Top, float Right, float Bottom) Slices { get; set; }
    /// <summary>
    /// Room for a shadow, included in <see cref="Size"/>, on each side of the box that the picture stands for:
    /// to fill a box, it is drawn that much larger.
    /// </summary>
    internal float Outset { get; set; }
    /// <summary>Fills a larger size by repetition instead of stretching.</summary>
    internal bool Tiles { get; set; }
    /// <summary>Only of drawings as high as the view.</summary>
    internal Sheet? Sheet { get; set; }

    /// <summary>How much more finely it is painted than its own size needs.</summary>
    internal int Fineness { get; init; } = 1;
    /// <summary>The same drawing painted twice as finely, once something has shown it that large.</summary>
    internal Sprite? Finer { get; set; }

    /// <summary>Its corners, worked out once for thousands of frames.</summary>
    internal ref readonly SpriteBox Box
    {
        get
        {
            if (!_isBoxed)
                (_box, _isBoxed) = (new SpriteBox(this), true);
            return ref _box;
        }
    }

    /// <summary>Has it stay ready for any scene, since something that outlives scenes shows it.</summary>
    public Sprite Keep()
    {
        Painting?.IsKept = true;
        return this;
    }

    /// <summary>Begins to paint it, since it is shown or will be soon.</summary>
    public void Expect()
    {
        if (Painting is not null)
            Atlas.Expect(Painting);
    }
}
