namespace Duskfable.Game.Older;

/// <summary>How many stars and artifacts the player has, of how many.</summary>
public class ShowStarAndAtf : Component
{
    public Label stars, artifacts;

    protected override void Enabled() => Show();

    public void Show()
    {
        stars.Text = $"{Stages.Stars}/{CampaignSize.Stages * Stages.MostStars}";
        artifacts.Text = $"{Stages.Found}/{Stages.Artifacts}";
    }
}
