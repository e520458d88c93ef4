using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Duskfable.Engine.Drawing;

/// <summary>Something that is painted once for the size of the window and then lies on a page of the <see cref="Atlas"/>.</summary>
internal abstract class Painted
{
    /// <summary>The painting under way or finished; null when none was begun.</summary>
    internal Task<Raster?>? Work { get; set; }

    /// <summary>Nobody waits for it before something on a screen shows it.</summary>
    internal virtual bool OnlyWhenShown => false;
    /// <summary>Something has shown it, so it is kept ready.</summary>
    internal bool IsShown { get; set; }

    /// <summary>Paints on any thread. Null when there is nothing to see.</summary>
    internal abstract Raster? Paint(float windowHeight);

    /// <summary>Told, on the game's thread, where the picture without its border now lies.</summary>
    internal abstract void Lay(Texture2D page, Rectangle source, Raster raster);

    /// <summary>Its page is gone.</summary>
    internal virtual void Lift() { }
}
