namespace Duskfable.Game;

/// <summary>The archer whose arrows burst ("bắn nổ").</summary>
public class LinhBanNo : LinhGacCungTen
{
    public LinhBanNo() => LearnsAnew();

    public void Ban1MuiTen() => BanMuiTen();
    public void BanMuiTen() => Ban();

    public override void Ban()
    {
        if (EnemyDead || matting)
            return;
        Shoot<SpamDanMuiTenNo>(muiTen, GunHead).isQuaiVuongMien = isCrown;
        anim.Set("Attacking", true);
        Effects.BanTen();
    }
}
