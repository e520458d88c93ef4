namespace Duskfable.Game;

/// <summary>Shows on the paper of the screen how it stands with the stage and the hero.</summary>
public class StageHud : Component
{
    public MainEventsLog Stage;
    public Ring experience;
    public RoundControl attack, dash, shape;
    public Label wholeHealth, level;

    private int _whole = -1, _level = 1;

    protected override void Frame()
    {
        experience.Fill = Stage.ExperienceShare;
        attack.Ready = 1 - Stage.colF;
        dash.Ready = 1 - Stage.colD;
        shape.Ready = Stage.Hero.isTransing ? Stage.colT2 : 1 - Stage.colT;
        ShowNumbers();
    }

    /// <summary>A text is built anew only when its number changes.</summary>
    private void ShowNumbers()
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
