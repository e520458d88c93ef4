namespace Duskfable.Game;

/// <summary>Shows what was received since the last time.</summary>
public partial class ReceiveItemManager
{
    /// <summary>Set by the pop-up of the scene, if it has one.</summary>
    public ReceivePopup popup;

    public event Action? ReceivePopupClosed;

    public bool IsReceivePopupOpen => popup.Alive() is { panel.IsOpen: true };

    public void OpenItemReceivePopUp() => popup.Alive()?.Open(
        (ItemUniversalID.GOLD, totalGoldReceive), (ItemUniversalID.GEM, totalGemReceive), (ItemUniversalID.ENERGY, totalEnergyReceive),
        (ItemUniversalID.KEY, totalKeyReceive), (ItemUniversalID.KEY_RARE, totalKeyRareReceive));

    /// <summary>The pop-up has folded up.</summary>
    public void PopupClosed()
    {
        totalGoldReceive = totalGemReceive = totalEnergyReceive = totalKeyReceive = totalKeyRareReceive = 0;
        isReceiveGold = isReceiveGem = isReceiveEnergy = false;
        ReceivePopupClosed?.Invoke();
    }
}
