namespace Duskfable.Game;

/// <summary>Shows on the paper of the screen what the stage's controller and the hero write into their plain gauges.</summary>
public class StageHud : Component
{
    public MainEventsLog stage;
    public PaperBar health;
    public Ring experience;
    public RoundControl attack, dash, shape;
    public RollingNumber gold, gems;
    public Label wholeHealth, level;

    private int _whole = -1, _level = 1;

    protected override void Frame()
    {
        health.Value = stage.NinjaMovScript.HpBar.Fill;
        experience.Fill = stage.sliderExp.Fill;
        attack.Ready = 1 - stage.FiCoolDown.Fill;
        dash.Ready = 1 - stage.DashCoolDown.Fill;
        shape.Ready = stage.NinjaMovScript.isTransing ? stage.Trans2CoolDown.Fill : 1 - stage.TransCoolDown.Fill;
        gold.Value = stage.coin;
        gems.Value = stage.dM;
        if (stage.NinjaMovScript.WholeHp is var whole && whole != _whole)
            wholeHealth.Text = $"/{_whole = whole}";
        if (stage.currentTotalSkillCheck + 1 is var reached && reached != _level)
            level.Text = $"{_level = reached}";
    }
}
