using System.Globalization;

namespace Duskfable.Game;

/// <summary>One dungeon on the menu's page: what is left of its entries today, and the way in.</summary>
public class DungeonDoor : Component
{
    /// <summary>The scene behind it, and the entry of the save that counts.</summary>
    public string scene = "", saved = "";
    public Label entries, untilTomorrow;
    public Image[] pips = [];
    /// <summary>Lit while there is a way in.</summary>
    public Entity notify;
    /// <summary>The first entry of a day is free, the second is paid with a short play, and then the door is shut.</summary>
    public Entity enterNormal, enterAds, shut;

    public int Left { get; private set; }

    public void Read() => Left = CloudSaving.GetInt(saved);

    public void Store(int left)
    {
        Left = left;
        CloudSaving.SetInt(saved, left);
    }

    public void Show()
    {
        var left = Math.Max(0, Left);
        enterNormal.Active = left > 1;
        enterAds.Active = left == 1;
        shut.Active = left == 0;
        notify.Active = left > 0;
        entries.Text = string.Create(CultureInfo.InvariantCulture, $"{(left > 1 ? "Times" : "Time")} Remaining: {left}");
        for (var i = 0; i < pips.Length; i++)
            pips[i].Colour = i < left ? Palette.Gold : Palette.Hex(0x4E3876);
    }
}
