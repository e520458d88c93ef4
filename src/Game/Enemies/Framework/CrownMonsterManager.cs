namespace Duskfable.Game;

/// <summary>Which enemies of a stage wear a crown.</summary>
[Shell]
public partial class CrownMonsterManager : Component
{
    public static CrownMonsterManager instance;
    public int crownDamage;
}
