namespace Duskfable.Game;

/// <summary>The archer in his turret ("bắn tên", to shoot arrows). His bow, once drawn, goes off even when he is dead, and nobody learns from his fall.</summary>
public class BanTen : Sniper
{
    public BanTen() => expMultiply = 0;

    protected override bool Fires => true;
}
