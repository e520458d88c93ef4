namespace Duskfable.Game;

/// <summary>The sheet on the home page that names the next stage and leads into it.</summary>
public class Tonight : Component
{
    public CampaignManager road;
    public Label title, line;

    protected override void Enabled()
    {
        var stage = road.Newest;
        title.Text = road.campaign.stages[stage].name;
        line.Text = $"Stage {stage + 1}. {road.campaign.stages[stage].line}";
    }

    public void Play() => road.PlayNewest();
}
