using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Duskfable.Engine.Drawing;

/// <summary>Something that is painted once for the size of the window and then lies on a page of the <see cref="Atlas"/>.</summary>
internal abstract class Painted
{
    /// <summary>The painting under way or finished; null before, and once it lies on its page.</summary>
    internal Lazy<Raster?>? Work { get; set; }

    /// <summary>It is one of a screen that may never be opened.</summary>
    internal virtual bool OnlyWhenShown => false;
    /// <summary>It was begun, so it is kept ready.</summary>
    internal bool IsExpected { get; set; }
    internal bool IsLaid { get; set; }
    /// <summary>The last frame that showed it, or in which it was laid down.</summary>
    internal int LastShown { get; set; }

    /// <summary>Paints on any thread. Null when there is nothing to see.</summary>
    internal abstract Raster? Paint(float windowHeight);

    /// <summary>Told, on the game's thread, where the picture without its border now lies.</summary>
    internal abstract void Lay(Texture2D page, Rectangle source, Raster raster);

    /// <summary>Its page is gone.</summary>
    internal abstract void Lift();
}
