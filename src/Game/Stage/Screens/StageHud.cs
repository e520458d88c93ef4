namespace Duskfable.Game;

/// <summary>Shows the level that is reached, and the hero's whole health.</summary>
public class StageHud : Component
{
    public MainEventsLog Stage;
    public Label wholeHealth, level;

    private int _whole = -1, _level = 1;

    /// <summary>A text is built anew only when its number changes.</summary>
    protected override void Frame()
    {
        var whole = Stage.Hero.WholeHp;
        if (whole != _whole)
        {
            _whole = whole;
            wholeHealth.Text = $"/{whole}";
        }
        var reached = Stage.currentTotalSkillCheck + 1;
        if (reached == _level)
            return;
        _level = reached;
        level.Text = reached.ToString();
    }
}
