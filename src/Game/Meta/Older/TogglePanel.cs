namespace Duskfable.Game.Older;

/// <summary>Tells of one thing at a time: stars, skill points or artifacts.</summary>
public class TogglePanel : Component
{
    public Entity star, skillPoint, artifact;

    public void ShowToggleStar() => Only(star);
    public void ShowToggleSkillPoint() => Only(skillPoint);
    public void ShowToggleATF() => Only(artifact);

    private void Only(Entity toggle)
    {
        star.Active = skillPoint.Active = artifact.Active = false;
        toggle.Active = true;
    }
}
