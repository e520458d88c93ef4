namespace Duskfable.Game;

/// <summary>The buttons that raise the slot of the worn piece.</summary>
public partial class DisplayEquipment
{
    private const float Swollen = 1.5f;
    /// <summary>Of its width, a second.</summary>
    private const float SwellSpeed = 4.08f;
    private const float RestSeconds = 0.2f;

    /// <summary>An upgrade is being shown: no other one begins, and the sheet stays open.</summary>
    public bool upgradeCouroutine;
    /// <summary>How long the offer to raise it as far as possible stays, and what is left of that.</summary>
    public float maxUpgradeBienMatTime = 4, maxUpgradeButtonTimer;

    private static InventoryUI Page => InventoryUI.Instance;
    private static Item? Worn => CharacterStats.Instance.playerItems[Page.currentEquipmentChoose];

    protected override void Frame()
    {
        if (maxUpgradeButtonTimer <= 0)
            return;
        maxUpgradeButtonTimer -= Time.Delta;
        if (maxUpgradeButtonTimer <= 0)
            maxUpgradeButton.Active = false;
    }

    public void UpgradeButton()
    {
        if (Worn is not { } piece || !CanPay(piece))
            return;
        Play(VFX_Music_UI.LevelUpItem);
        if (!upgradeCouroutine)
            Run(UpgradeCouroutine(piece));
    }

    /// <summary>One level after the other, as long as the player can pay, also while the one before is still shown.</summary>
    public void MaxUpgradeButton()
    {
        Play(VFX_Music_UI.LevelUpItem);
        if (Worn is not { } piece || !CanPay(piece))
            return;
        var slot = (int)piece.type;
        var before = InventoryUI.Sums();
        while (Store.isAvailableUpgrade(Store.itemLevel[slot], slot))
            Page.UpgradeSelectedItem();
        FillDisplayPopUp(piece, true);
        CloudSaving.SaveInventory();
        Page.TellChange(piece, before);
        cheer.For(sheet.rose.Rect);
        maxUpgradeButton.Active = false;
    }

    /// <summary>Says what is missing, even at the highest level, which nothing can pay for.</summary>
    private static bool CanPay(Item piece)
    {
        int slot = (int)piece.type, next = Store.itemLevel[slot] + 1;
        if (CharacterStats.Instance.playerGold < Store.GetGoldCostUpgrade(next))
            NotifyMaterialManager.Instance?.SpawnNotification(NotifyMissingType.Gold);
        else if (Store.fragmentArray[slot] < Store.GetDeisgnCost(next))
            NotifyMaterialManager.Instance?.SpawnNotification(NotifyMissingType.Material);
        else
            return next < Store.maxLevelCapItem;
        return false;
    }

    private IEnumerator<Wait> UpgradeCouroutine(Item piece)
    {
        upgradeCouroutine = true;
        var before = InventoryUI.Sums();
        Page.UpgradeSelectedItem();
        Page.TellChange(piece, before);
        OfferMore((int)piece.type);
        FillDisplayPopUp(piece, true);
        cheer.For(sheet.rose.Rect);

        var number = mainStatText.Transform;
        for (var size = 1f; size < Swollen; size += SwellSpeed * Time.Delta)
        {
            number.Scale = new Vector3(size, size, 1);
            yield return Wait.Frame;
        }
        for (var size = Swollen; size > 1; size -= SwellSpeed * Time.Delta)
        {
            number.Scale = new Vector3(size, size, 1);
            yield return Wait.Frame;
        }
        number.Scale = Vector3.One;
        yield return Wait.Seconds(RestSeconds);
        upgradeCouroutine = false;
    }

    private void OfferMore(int slot)
    {
        var level = Store.itemLevel[slot];
        maxUpgradeButton.Active = Store.isAvailableMaxUpgrade(level, slot) && Store.fragmentArray[slot] >= Store.GetDeisgnCost(level + 1);
        if (maxUpgradeButton.Active)
            maxUpgradeButtonTimer = maxUpgradeBienMatTime;
    }

    private static void Play(VFX_Music_UI sound) => AudioManager.Instance?.PlayVFXMusicUI(sound);
}
