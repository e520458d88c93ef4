namespace Duskfable.Content;

/// <summary>What a map may say of a guide whose zone stands below it.</summary>
public sealed class MapGuide : Component
{
    /// <summary>The preference that remembers it, and 2 when it stays closed.</summary>
    public string nameGuild = "guide-panel";
    public int isActive;
    public HuongDan guide = null!;

    protected override void Created() => (guide.nameGuild, guide.isActive) = (nameGuild, isActive);
}
