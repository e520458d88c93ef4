namespace Duskfable.Game.TopDownShooter;

/// <summary>The hero of an older prototype that is seen from above.</summary>
[Shell]
public partial class PlayerScript : Component
{
    public static PlayerScript? instance;
}
