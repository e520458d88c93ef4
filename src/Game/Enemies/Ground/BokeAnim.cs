namespace Duskfable.Game;

/// <summary>Hands the moments of his movements to the gunner.</summary>
public class BokeAnim : Component
{
    public EnemyBoke main;

    public void ban1MuiTen() => main.Ban1MuiTen();
    public void ReadyToFire() => main.ReadyToFire();
    public void FireOneShot() => main.FireOneShot();
}
