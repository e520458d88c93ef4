namespace Duskfable.Game;

/// <summary>The health bar that floats over an enemy or the hero.</summary>
[Shell]
public partial class HealthBar : Component
{
    public RemoteIntHealth healthLink = new();
    public RectTransform HealthRect;
    public void ResetBar(int current, int max) { }
    public void UpdateBar(int hp) { }
    public void SetMaxHealth(int max) { }
    public void ShowHpBar() { }
}
