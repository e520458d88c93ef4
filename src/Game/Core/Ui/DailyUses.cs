namespace Duskfable.Game;

/// <summary>A button that is paid with a short play, so many times a day. Without a use left it lies flat.</summary>
public class DailyUses : Component
{
    public Image[] pips = [];
    /// <summary>Its sign, and the one that asks for patience while the next play is on its way. Missing where something else pays.</summary>
    public Entity? ready, loading;

    /// <summary>How often it can still be pressed today.</summary>
    public int Left
    {
        get;
        set
        {
            field = value;
            Need<Button>().Usable = value > 0;
            for (var i = 0; i < pips.Length; i++)
                pips[i].Colour = i < value ? Palette.Gold : Palette.Hex(0x6A4A92);
        }
    }
}
