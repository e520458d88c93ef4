namespace Duskfable.Game;

/// <summary>Lives, death and the offer of a revive.</summary>
public partial class MainEventsLog
{
    public void KhoiTaiHPIcon() { }
    public void AddHpIcon() { }
    public void RemoveHealthIcon() { }
    public void PlayerDied(string kind) { }
    public void ComeBackCP() { }
    public void HetMang() { }
    public void chuahoisinh() { }
    public void liveGold() { }
    public void liveDm() { }
    public void liveAds() { }
    public void XemAdHoiSinh(bool completed) { }
    public void hoisinh() { }
    public void hoisinh1mang() { }
    public void nothanks() { }
    public void hoisinhroi() { }
    public void TingTingG() { }
    public void TingTingDM() { }
    public void BackToMainNoAds2Lose() { }
    public void EnterCheckPoint() { }
}
