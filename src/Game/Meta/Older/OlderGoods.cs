namespace Duskfable.Game.Older;

/// <summary>What these menus have to offer, as designers list it.</summary>
public class OlderGoods
{
    public ArtifactWare[] artifacts = [];
    /// <summary>By the number in their names: "T0" is the first.</summary>
    public ShapeWare[] shapes = [];
    public SkillInfo[] skills = [];
    /// <summary>Gold for each level of a skill.</summary>
    public int[] skillCost = [];
    /// <summary>The prices of each level of the first skills.</summary>
    public int[] coinPrice = [], dmPrice = [];
}
