namespace Duskfable.Game;

/// <summary>What the cards of this run have switched on.</summary>
[Shell]
public partial class AbilityManager : Component
{
    public static AbilityManager Instance;
    public bool isSwordFire, isSwordBolt, isSwordDark, isSwordFreeze, isSwordPoison;
}
