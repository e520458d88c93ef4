/*
 * Redeems codes without the service, from lists that Started loads. ConfirmCodeButton looks up the
 * typed text, turns away unknown and used codes, and leaves the rest to Give, which records the
 * code as used and hands out the weapons. Redeem comes here for a known code or when it has no
 * service address.
 */
namespace Duskfable.Game;

/// <summary>Checks codes against a list on this device. Each gives its weapons once.</summary>
public class RedeemCodeManager : Component
{
    private const string REDEEM_CODE_REMOTE_CONFIG = "redeemCodes";
    private const string CODE_USED_REMOTE_CONFIG = "codesUsed";
    private const int MostPieces = 100;

    public TextField inputRedeemCode;
    public Label notiTestText;
    public Entity redeemPanel;

    /// <summary>The codes that come with the game.</summary>
    public List<RedeemCode> shipped = [];
    public List<RedeemCode> redeemCodes = [];
    public List<string> usedCode = [];

    /// <summary>
    /// False until Started has filled the list; Redeem asks this before it passes a code on.
    /// </summary>
    public bool HasCodes => redeemCodes.Count > 0;

    /// <summary>The codes that this device knows.</summary>
    public List<RedeemCode> Known => [.. shipped, .. CloudSaving.TryRead<List<RedeemCode>>(REDEEM_CODE_REMOTE_CONFIG) ?? []];

    protected override void Started()
    {
        redeemCodes = Known;
        usedCode = CloudSaving.TryRead<List<string>>(CODE_USED_REMOTE_CONFIG) ?? [];
    }

    public void ConfirmCodeButton()
    {
        Log.Info(inputRedeemCode.Text);
        // The match is exact, capitals included, and the first one counts, so a shipped code goes
        // before a saved one with the same text.
        if (redeemCodes.Find(known => known.code == inputRedeemCode.Text) is not { } code)
            notiTestText.Text = "This code is invalid, please type again";
        else if (usedCode.Contains(code.code))
            notiTestText.Text = "This code is already used";
        else
            Give(code);
    }

    public void CloseRedeemPanel() => redeemPanel.Active = false;

    private void Give(RedeemCode code)
    {
        // The code is on record before its gifts are queued. An item whose rarity is out of range
        // is skipped, and the code is used up all the same.
        usedCode.Add(code.code);
        CloudSaving.SetString(CODE_USED_REMOTE_CONFIG, Json.Write(usedCode));
        foreach (var item in code.items)
            if (item.type is >= 0 and <= (int)ITEM_RARITY.Epic)
                ReceiveItemManager.Instance.AddPieces(WeaponsOf(item), queueForPopup: true);
        ReceiveItemManager.Instance.OpenItemReceivePopUp();
        notiTestText.Text = "You have sucessfully redeem this codes";
        inputRedeemCode.Text = ""; // for the next one
    }

    /// <summary>
    /// An amount of 250 gives 100 weapons, and -3 gives none.
    /// </summary>
    private static IEnumerable<Item> WeaponsOf(ItemRedeem item) =>
        Enumerable.Range(0, Math.Clamp(item.amount, 0, MostPieces)).Select(_ => new Item(ITEM_TYPE.Weapon, (ITEM_RARITY)item.type, 0));
}
