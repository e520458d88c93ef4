namespace Duskfable.Game.Older;

/// <summary>Tells for a moment what stars, skill points or artifacts are, one at a time.</summary>
public class TogglePanel : Component
{
    private const float Seconds = 3;

    /// <summary>What is said of each; may be missing.</summary>
    public Entity? star, skillPoint, artifact;

    public void ShowToggleStar() => Only(star);
    public void ShowToggleSkillPoint() => Only(skillPoint);
    public void ShowToggleATF() => Only(artifact);

    public void HideAll() => ShowAndHide.Switch([star, skillPoint, artifact], false);

    private void Only(Entity? toggle)
    {
        HideAll();
        ShowAndHide.Switch([toggle], true);
        CancelCalls();
        CallLater(nameof(HideAll), Seconds);
    }
}
