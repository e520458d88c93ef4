namespace Duskfable.Game;

/// <summary>The sheet on the home page that names the next stage and leads into it.</summary>
public class Tonight : Component
{
    public CampaignManager road;
    public Label title, line;

    protected override void Enabled()
    {
        var stage = road.Newest;
        var told = road.campaign.stages[stage];
        title.Text = told.name;
        line.Text = $"Level {stage + 1}. {(told.afterwards.Length > 0 && road.HasWon(stage) ? told.afterwards : told.line)}";
    }

    public void Play() => road.PlayNewest();
}
