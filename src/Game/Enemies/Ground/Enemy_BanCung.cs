namespace Duskfable.Game;

/// <summary>The archer.</summary>
public class Enemy_BanCung : EnemyMember
{
    public Entity muiTen;
    public Transform GunHead;

    public void Ban1MuiTen() => BanMuiTen();
    public void BanMuiTen() => ShootArrow(muiTen, GunHead);
}
