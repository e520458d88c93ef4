namespace Duskfable.Game;

/// <summary>An artifact on its shelf: a shadow until all its fragments are found, with a bar for those that are.</summary>
public class ArtifactSlot : Component
{
    public ArtifactData artifactData;
    public Image artifactIcon;
    public Entity frameSelect;
    /// <summary>Lies behind one that is owned.</summary>
    public Entity light;
    public Image fragmentProgressFill;
    /// <summary>The colours of its shadow: while nothing was found, and after that.</summary>
    public Material unknown, begun;

    public int fragmentCount;
    public bool isUnlocked;

    public int RequiredFragments => Math.Max(1, artifactData?.artifactInfo?.fragmentsRequired ?? ArtifactProgress.DefaultRequiredFragments);

    protected override void Created() => Need<Button>().Clicked.Add(() => ArtifactManager.Instance.Alive()?.ArtifactButton(this));

    public void SetProgress(int value)
    {
        fragmentCount = Math.Clamp(value, 0, RequiredFragments);
        isUnlocked = fragmentCount >= RequiredFragments;
        Paint(artifactIcon);
        light.Active = isUnlocked;
        fragmentProgressFill.Fill = (float)fragmentCount / RequiredFragments;
        fragmentProgressFill.Entity.Parent!.Active = !isUnlocked && fragmentCount > 0;
    }

    /// <summary>In its colours, or as a shadow.</summary>
    public void Paint(Image icon)
    {
        icon.Sprite = artifactData.artifactInfo!.artifactSprite;
        icon.Colour = isUnlocked ? Color.White : Color.Black;
        icon.Material = isUnlocked ? null : fragmentCount > 0 ? begun : unknown;
    }
}
