namespace Duskfable.Game;

/// <summary>
/// The controller of a stage and the owner of its screen: lives and revives, experience, pickups, the finish, the action button. It takes
/// control from the player and gives it back, and about seventy other components report to it.
/// </summary>
[Shell]
[Order(StartOrder.Stage)]
public partial class MainEventsLog : Component
{
    public const int MAX_LEVEL_CAMPAIGN = 60;

    public static MainEventsLog main;

    /// <summary>The one of this scene.</summary>
    public static MainEventsLog Instance => main != null ? main : main = Scene.First<MainEventsLog>()!;

    public void KhoiTao() { }
    public void GetInfoAtf() { }
    public void GetInfoUpgrage() { }

    // ---- intro ----

    public void FadeIn() { }
    public void FadeInDone() { }
    public void FadeInDonelv1(int i) { }
    public void ShowBuff() { }
    public void TapToContinue() { }
    public IEnumerator<Wait> StartSelectAb(float t) { yield break; }

    // ---- cool-downs ----

    public void DashCoolDownFill(float t) { }
    public void ChemCoolDownFill(float t) { }
    public void FiCoolDownFill(float t) { }
    public void Trans2CoolDownFill(float t) { }
    public void TransCoolDownFill(float t, int isBlack) { }
    public void UpdateValue1(float cool) { }
    public void UpdateValue2(float cool) { }
    public void UpdateValue3(float cool) { }
    public void UpdateValue4(float cool) { }
    public void BienHinh(int xuoi) { }
    public void ChangeTransButtonColor() { }
    public void RemoveSkillsButton() { }
    public void GetSkillsButton() { }

    // ---- control and pause ----

    public void RemoveControl() { }
    public void GetControl() { }
    public void StopPlayer() { }
    public void HideUI() { }
    public void disableMove() { }
    public void Pause() { }
    public void Resume() { }
    public void BackToSetting() { }
    public void Setting() { }
    public void Click_Sound_Play() { }
    public void BackToRebornBoard() { }
    public void Restart() { }
    public void RestartNoAd2() { }
    public void RestartAdsDungeon() { }
    public void BackToMain() { }
    public void BackToMainNoAds() { }
    public void BackToMainNoAds2() { }
    public void NextLevel() { }

    // ---- cold, sounds, hooks for callers ----

    public void SuoiAmIn() { }
    public void SuoiAmOut() { }
    public void BDLanh() { }
    public void TiengLua() { }
    public void EnemyXienKK() { }
    public void EnemyXienKG() { }
    public void EnemyChem() { }
    public void EnemyChemK() { }
    public void SetGiat(Vector3 p) { }
    public void DienGiat(Vector3 p) { }
    public void CritHUD(Vector3 p) { }
    public void CritHUDX(Vector3 p) { }
    public void EnemyDeath() { }
    public void playerTiepDat() { }
    public void AudioChange() { }
    public void DapCuaEffect() { }
    public void RollAbi() { }
    public void HienAtfWarning() { }
}
