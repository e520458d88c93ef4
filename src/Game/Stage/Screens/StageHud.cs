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
        if (stage.NinjaMovScript.WholeHp is var whole && whole != _whole)
            wholeHealth.Text = $"/{_whole = whole}";
        if (stage.currentTotalSkillCheck + 1 is var reached && reached != _level)
            level.Text = $"{_level = reached}";
    }
}
