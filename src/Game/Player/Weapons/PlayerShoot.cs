namespace Duskfable.Game;

/// <summary>The hero's thrown weapon.</summary>
[Shell]
public partial class PlayerShoot : Component
{
    public static PlayerShoot instance;
    public void Attack2(Vector3 attPoint) { }
}
