namespace Duskfable.Game.Older;

/// <summary>Tells of one thing at a time: stars, skill points or artifacts.</summary>
public class TogglePanel : Component
{
    /// <summary>What is said of each; may be missing.</summary>
    public Entity? star, skillPoint, artifact;

    public void ShowToggleStar() => Only(star);
    public void ShowToggleSkillPoint() => Only(skillPoint);
    public void ShowToggleATF() => Only(artifact);

    private void Only(Entity? toggle)
    {
        ShowAndHide.Switch([star, skillPoint, artifact], false);
        ShowAndHide.Switch([toggle], true);
    }
}
