using System.Globalization;

namespace Duskfable.Game;

/// <summary>The lit strip below the satchel: what the chosen piece would change, and the buttons to look at it and to wear it.</summary>
public partial class InventoryUI
{
    public Entity chosenStrip;
    public Image chosenFrame, chosenIcon, chosenStat;
    public Label chosenName, chosenKind, statNow, statThen;
    /// <summary>The signs of attack and health.</summary>
    public Sprite attackIcon, healthIcon;

    public void Look()
    {
        if (_chosen is not { IsTicket: false } piece)
            return;
        DisplayEquipment.Instance.OpenEquipmentEquip();
        DisplayEquipment.Instance.FillDisplayPopUp(piece, false);
    }

    internal Sprite StatIconOf(Item piece) => piece.GivesAttack ? attackIcon : healthIcon;

    /// <summary>The buttons wait for a piece that can be worn.</summary>
    private void ShowChosen()
    {
        chosenStrip.Active = !isForgeMode && _chosen is { IsTicket: false };
        if (!chosenStrip.Active)
            return;
        var piece = _chosen!;
        var info = Store.StyleOf(piece).itemInfo;
        chosenFrame.Sprite = iconRaritySprArr[(int)piece.rare];
        chosenIcon.Sprite = info.icon;
        chosenName.Text = info.name;
        chosenKind.Text = $"{DisplayEquipment.NameOf(piece.rare)} {DisplayEquipment.PieceNames[(int)piece.type]}";
        chosenKind.Colour = Palette.Deep(piece.rare);

        int then = Store.GetItemMainStat(piece), now = Hero.playerItems[(int)piece.type] is { } worn ? Store.GetItemMainStat(worn) : 0;
        chosenStat.Sprite = StatIconOf(piece);
        statNow.Text = now.ToString(CultureInfo.InvariantCulture);
        statThen.Text = then.ToString(CultureInfo.InvariantCulture);
        statThen.Colour = then >= now ? Palette.Gain : Palette.Red;
    }
}
