namespace Duskfable.Game;

/// <summary>One reward on the road of levels: locked, ahead, waiting, or taken and sealed.</summary>
public class TrackReward : Component
{
    private const float TakenAlpha = 0.45f;

    public ReceiveItemSlot slot;
    public Group looks;
    public Entity lockImage, notifyImage, light, receive;

    public void Fill(RewardData reward) => ReceiveItemManager.Instance.FillInFull(slot, reward.itemID, reward.amount);

    /// <summary>Tells what it is, and also those that the board with rewards never shows.</summary>
    public void Tell()
    {
        BoardItemType? board = slot.itemUniversalID switch
        {
            ItemUniversalID.ITEM_EPIC => BoardItemType.Random_Epic_Equipment,
            ItemUniversalID.ITEM_RARE => BoardItemType.Random_Rare_Equipment,
            ItemUniversalID.ADS => BoardItemType.Ads,
            ItemUniversalID.ARTIFACT_FRAGMENT_EPIC => BoardItemType.Random_Artifact_Fragment_Tim,
            ItemUniversalID.ARTIFACT_FRAGMENT_LEGEND => BoardItemType.Random_Artifact_Fragment_Vang,
            ItemUniversalID.ARTIFACT_FRAGMENT_UNIQUE => BoardItemType.Random_Artifact_Fragment_Do,
            _ => null,
        };
        if (board is { } kind)
            ItemDescriberManager.Instance?.SetBoard(Transform, kind);
        else
            slot.OpenItemPreview();
    }

    public void Show(RewardTrack track, int index, int reached)
    {
        var waits = track.IsWaiting(index, reached);
        lockImage.Active = !track.isOwned || index >= reached;
        notifyImage.Active = light.Active = waits;
        receive.Active = track.received[index];
        looks.Alpha = track.received[index] ? TakenAlpha : 1;
    }
}
