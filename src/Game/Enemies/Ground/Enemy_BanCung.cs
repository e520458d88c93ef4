namespace Duskfable.Game;

/// <summary>The archer.</summary>
public class Enemy_BanCung : EnemyMember
{
    public Entity muiTen;
    public Transform GunHead;

    public void Ban1MuiTen() => BanMuiTen();

    public void BanMuiTen()
    {
        if (EnemyDead || matting)
            return;
        Shoot<SpamDanMuiTen>(muiTen, GunHead);
        anim.Set("Attacking", true);
        EffectController.Instance.BanTen();
    }
}
