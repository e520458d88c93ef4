namespace Duskfable.Game;

/// <summary>Shows what was received since the last time. It was credited before: this is only the record of it.</summary>
public partial class ReceiveItemManager
{
    private const float SoundDelay = 0.5f;

    /// <summary>Set by the pop-up of the scene, if it has one.</summary>
    public ReceivePopup popup;

    public event Action? ReceivePopupClosed;

    /// <summary>A ticket was shown, so the satchel is sorted anew when the pop-up closes.</summary>
    public bool isSelectItem;

    public bool IsReceivePopupOpen => popup.Alive() is { panel.IsOpen: true };

    /// <summary>What comes while it is open joins the rest.</summary>
    public void OpenItemReceivePopUp()
    {
        if (popup.Alive() is not { } sheet)
            return;
        PlaySound(VFX_Music_UI.ClaimSuccess);
        ShowOn(sheet);
        MenuUIManager.Instance?.RefreshAllCurrency();
    }

    /// <summary>The amounts have changed while the board is open.</summary>
    private void ShowAgain()
    {
        if (IsReceivePopupOpen)
            ShowOn(popup);
    }

    private void ShowOn(ReceivePopup sheet)
    {
        sheet.Clear();
        ShowAll(sheet);
        sheet.Open();
        CloudSaving.FlushNextFrame();
    }

    /// <summary>Bound to the button. What comes while the sheet folds up opens it again, with nothing of the old on it.</summary>
    public void CloseItemReceivePopUp()
    {
        if (!IsReceivePopupOpen)
            return;
        PlaySound(VFX_Music_UI.ButtonClick);
        popup.Collect();
        popup.panel.Close();
        PlayPurses();
        Forget();
        if (isSelectItem)
            InventoryUI.Instance?.RefreshInventory();
        isSelectItem = false;
    }

    /// <summary>The pop-up has folded up.</summary>
    public void PopupClosed() => ReceivePopupClosed?.Invoke();

    private void Forget()
    {
        queueItemPopUp.Clear();
        artifactFragmentQueue.Clear();
        Array.Clear(randomMaterial);
        totalGoldReceive = totalGemReceive = totalEnergyReceive = totalKeyReceive = totalKeyRareReceive = totalAdsReceive = 0;
        isReceiveGold = isReceiveGem = isReceiveEnergy = isReceiveMaterial = false;
        IsDoubled = false;
    }

    /// <summary>The three share one voice, so the last one is heard.</summary>
    private void PlayPurses()
    {
        if (isReceiveGold)
            AudioManager.Instance?.PlayVFXUIDelay(VFX_Music_UI.VangHut, SoundDelay);
        if (isReceiveEnergy)
            AudioManager.Instance?.PlayVFXUIDelay(VFX_Music_UI.StaminaHut, SoundDelay);
        if (isReceiveGem)
            AudioManager.Instance?.PlayVFXUIDelay(VFX_Music_UI.GemHut, SoundDelay);
    }

    private static void PlaySound(VFX_Music_UI sound) => AudioManager.Instance?.PlayVFXMusicUI(sound);
}
