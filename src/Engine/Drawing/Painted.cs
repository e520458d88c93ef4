using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Duskfable.Engine.Drawing;

/// <summary>Something that is painted once for the size of the window and then lies on a page of the <see cref="Atlas"/>.</summary>
internal abstract class Painted
{
    private AtlasPage? _page;
    /// <summary>What it covers there with its border.</summary>
    private Rectangle _place;

    /// <summary>The painting under way or finished; null before, and once it lies on its page.</summary>
    internal Lazy<Raster?>? Work { get; set; }

    /// <summary>It is one of a screen that may never be opened.</summary>
    internal virtual bool OnlyWhenShown => false;
    /// <summary>It was begun, so it is kept ready.</summary>
    internal bool IsExpected { get; set; }
    /// <summary>The last scene that asked for it or showed it, by <see cref="Atlas.Scene"/>, or the next one if that will need it.</summary>
    internal int LastScene { get; set => field = Math.Max(field, value); }
    /// <summary>It stays for whatever scene may show it.</summary>
    internal bool IsKept { get; set; }

    internal bool IsLaid => _page is not null;
    /// <summary>It has a page of its own.</summary>
    internal bool IsLarge => IsLaid && Math.Max(_place.Width, _place.Height) > Atlas.LargestShared;

    /// <summary>Paints on any thread. Null when there is nothing to see.</summary>
    internal abstract Raster? Paint(float windowHeight);

    /// <summary>Lies down on a page if there is room for it.</summary>
    internal bool TryLie(AtlasPage page, Raster raster)
    {
        if (!page.TryLay(raster, out _place))
            return false;
        _page = page;
        Lay(page.Texture, new Rectangle(_place.X + raster.Border, _place.Y + raster.Border, raster.Width, raster.Height), raster);
        return true;
    }

    /// <summary>Makes room for others.</summary>
    internal void Leave()
    {
        _page?.Lift(_place);
        _page = null;
        Lift();
    }

    /// <summary>Told, on the game's thread, where the picture without its border now lies.</summary>
    protected abstract void Lay(Texture2D page, Rectangle source, Raster raster);

    /// <summary>It lies nowhere any more.</summary>
    protected abstract void Lift();
}
