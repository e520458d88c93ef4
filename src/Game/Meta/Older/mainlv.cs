namespace Duskfable.Game.Older;

/// <summary>The sounds of the first chooser.</summary>
#pragma warning disable CS8981 // stages know it by this name
public class mainlv : Component
#pragma warning restore CS8981
{
    /// <summary>Locked stages can be played.</summary>
    public bool gm;

    public void ClickNomal() => Clicks.Play(VFX_Music_UI.ButtonClick);
    public void ClickBuy() => Clicks.Play(VFX_Music_UI.ClickBuy);
    public void ClickLevelSellect() => Clicks.Play(VFX_Music_UI.ClickSelect);
    public void ClickLevelSellectFalse() => Clicks.Play(VFX_Music_UI.ClickFail);
    public void ClickPlayButton() => Clicks.Play(VFX_Music_UI.PlayCampaign);
}
