namespace Duskfable.Game;

/// <summary>What an artifact is called, and how it looks.</summary>
[Shell]
public partial class ArtifactInfo
{
    public string name = "", saveName = "";
    public int fragmentsRequired = 100;
    public Sprite artifactSprite;
    public ArtifactRarity rarity;
    public string SaveId => (string.IsNullOrWhiteSpace(saveName) ? name : saveName).Trim();
}
