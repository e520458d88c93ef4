using System.Globalization;

namespace Duskfable.Game;

/// <summary>One mission in a list: what is asked for, how far it has come, and a button that takes its points or leads there.</summary>
public class MissionSlot : Component
{
    public PaperStrip strip;
    public Entity claimButton, goButton;
    public Label missionExpRewardText;

    private MissionScroll? _list;
    private MissionPeriod _period;
    private Mission _mission;

    public void Show(MissionScroll list, MissionPeriod period, Mission mission)
    {
        _list = list;
        _period = period;
        _mission = mission;
        var kind = period.kinds[mission.questType];
        var state = mission.done ? StripState.Done : period.IsReached(mission) ? StripState.Lit : StripState.Running;
        Write(kind.text, kind.line, kind.icon, state, period.progress[mission.questType], kind.requirement);
        missionExpRewardText.Text = $"+{kind.points.ToString(CultureInfo.InvariantCulture)}";
        missionExpRewardText.Colour = state switch { StripState.Lit => Palette.Gain, StripState.Running => Palette.Gold, _ => Palette.Disabled };
        claimButton.Active = state == StripState.Lit;
        goButton.Active = state == StripState.Running;
    }

    /// <summary>Something that is counted for ever; there is nothing to press.</summary>
    public void Show(Achivement achievement)
    {
        _list = null;
        var progress = AchivementManager.ProgressOf(achievement);
        var requirement = AchivementManager.RequirementOf(achievement, progress);
        Write($"{achievement.text} {requirement}", "", achievement.icon, progress >= requirement ? StripState.Done : StripState.Running, progress, requirement);
        missionExpRewardText.Text = "";
        claimButton.Active = goButton.Active = false;
    }

    public void MissionButton()
    {
        if (_list is null)
            return;
        if (claimButton.Active)
            MissionManagerUI.Instance.Celebrate(strip.picture);
        MissionManagerUI.Instance.MissionButton(_period, _mission);
        _list.UpdateVisible();
    }

    private void Write(string text, string line, Sprite icon, StripState state, int progress, int requirement)
    {
        strip.Show(state);
        strip.picture.Sprite = icon;
        (strip.title.Text, strip.text.Text) = (text, line);
        strip.Progress(progress, requirement);
    }
}
