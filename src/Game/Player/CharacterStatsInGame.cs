namespace Duskfable.Game;

/// <summary>The hero's numbers in a running stage.</summary>
[Shell]
public partial class CharacterStatsInGame : Component
{
    public static CharacterStatsInGame Instance;

    public int playerDMG;
    public int maxHp;
    public float AttacKSpeed;
}
