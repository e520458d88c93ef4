namespace Duskfable.Game;

/// <summary>Shows on the paper of the screen how it stands with the stage and the hero.</summary>
public class StageHud : Component
{
    public MainEventsLog stage;
    public Ring experience;
    public RoundControl attack, dash, shape;
    public Label wholeHealth, level;

    private int _whole = -1, _level = 1;

    protected override void Frame()
    {
        experience.Fill = stage.ExperienceShare;
        attack.Ready = 1 - stage.colF;
        dash.Ready = 1 - stage.colD;
        shape.Ready = stage.NinjaMovScript.isTransing ? stage.colT2 : 1 - stage.colT;
        ShowNumbers();
    }

    /// <summary>A text is built anew only when its number changes.</summary>
    private void ShowNumbers()
    {
        var whole = stage.NinjaMovScript.WholeHp;
        if (whole != _whole)
        {
            _whole = whole;
            wholeHealth.Text = $"/{whole}";
        }
        var reached = stage.currentTotalSkillCheck + 1;
        if (reached == _level)
            return;
        _level = reached;
        level.Text = reached.ToString();
    }
}
