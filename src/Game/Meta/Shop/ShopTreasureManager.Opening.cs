namespace Duskfable.Game;

/// <summary>A chest opens on the screen, and then the rewards are shown.</summary>
public partial class ShopTreasureManager
{
    public OpeningChest skeletonGraphicBlueChest, skeletonGraphicEpicChest;
    /// <summary>Seconds from the start of an opening to the rewards.</summary>
    public float animCloseTime = 1.3f;
    /// <summary>Nothing else can be pressed meanwhile.</summary>
    public Entity blockClickButton;

    public void BlueChestPlayAnim() => Play(skeletonGraphicBlueChest, nameof(OnBlueChestAnimationComplete));
    public void EpicChestPlayAnim() => Play(skeletonGraphicEpicChest, nameof(OnEpicChestAnimationComplete));
    public void OnBlueChestAnimationComplete() => Finish(skeletonGraphicBlueChest);
    public void OnEpicChestAnimationComplete() => Finish(skeletonGraphicEpicChest);

    private void Play(OpeningChest chest, string finish)
    {
        AudioManager.Instance.Alive()?.PlayVFXMusicUI(VFX_Music_UI.OpenChest);
        blockClickButton.Active = true;
        chest.Play();
        CallLater(finish, animCloseTime);
    }

    private void Finish(OpeningChest chest)
    {
        chest.Close();
        blockClickButton.Active = false;
        Funnel.OpenItemReceivePopUp();
    }
}
