namespace Duskfable.Game;

/// <summary>Experience, level-ups, and how strong they make the enemies.</summary>
public partial class MainEventsLog
{
    public void IncreaseEXP(int multiply) { }
    public void showBtnLvup() { }
    public void SkilSelectButton() { }
    public void ShowScrollButton() { }
    public void InitBaseStats() { }
    public void LenLevelQuai() { }
    public int GetHpCalculate(float enemyHpBase) => (int)enemyHpBase;
    public int GetDamageCalculate(float enemyDamageBase) => (int)enemyDamageBase;
    public int GetEvasionCalculate(float evasionBase) => (int)evasionBase;
}
