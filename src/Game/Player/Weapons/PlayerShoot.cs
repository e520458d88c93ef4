namespace Duskfable.Game;

/// <summary>The hero's thrown weapon: one throw becomes a volley, and hits become blasts.</summary>
[Shell]
public partial class PlayerShoot : Component
{
    public static PlayerShoot instance;
    public static PlayerShoot Instance => instance;

    protected override void Created() => instance = this;

    public void Attack() { }
    public void Attack2(Vector3 attPoint) { }
    public void CalculateBoltAoe(Transform other) { }
    public void CalculateBoltSword(Transform other) { }
    public void CalculateDarkAoe(Transform t) { }
    public void CalculateBlastChilling(Transform t) { }
    public void CalculateBlastNormal(Transform t) { }
    public void Spawn5Sword(Vector3 p) { }
}
