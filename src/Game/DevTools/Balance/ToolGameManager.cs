namespace Duskfable.Game;

/// <summary>The balancing panel: three pages of which one is open at a time, and two shortcuts for whoever tries things out.</summary>
public class ToolGameManager : Component
{
    public Entity toolPageObject, toolTalentPanel, toolStatsPanel;

    private Entity[] Pages => [toolPageObject, toolTalentPanel, toolStatsPanel];

    public void ToolStatButton() => Toggle(toolStatsPanel);
    public void ToolTalentButton() => Toggle(toolTalentPanel);
    public void ToolGameButton() => Toggle(toolPageObject);

    /// <summary>Full health ("hồi max máu").</summary>
    public void HoiMaxMauButton()
    {
        var hero = NinjaMovementScript.Instance;
        hero.currentHp = CharacterStatsInGame.Instance.GetMaxHP();
        hero.UpdateHealthBar();
    }

    /// <summary>One more life ("tăng mạng").</summary>
    public void TangMang() => NinjaMovementScript.Instance.AnMau(NinjaMovementScript.Instance.Transform.Position);

    private void Toggle(Entity chosen)
    {
        foreach (var page in Pages)
            page.Active = page == chosen && !page.Active;
    }
}
