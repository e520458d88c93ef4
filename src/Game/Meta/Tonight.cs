namespace Duskfable.Game;

/// <summary>The sheet on the home page that names the next stage.</summary>
public class Tonight : Component
{
    public StageSelect road;
    public Label number, title;

    protected override void Enabled()
    {
        var stage = road.Newest;
        (number.Text, title.Text) = ($"Stage {stage + 1}", road.titles[stage]);
    }

    public void Play()
    {
        road.Choose(road.Newest);
        road.Play();
    }
}
