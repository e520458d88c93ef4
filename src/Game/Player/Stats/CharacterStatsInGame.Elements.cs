namespace Duskfable.Game;

/// <summary>What the elements add to a hit.</summary>
public partial class CharacterStatsInGame
{
    public int GetIceDamage() => ElementDamage(AbilityManager.Instance.isUpgradeIce ? Profile.iceDamageUpgrade : Profile.iceDamageBullet,
        Profile.extraIceDamageBullet, TangSatThuongBuff.Bang);

    public int GetBoltDamage() => ElementDamage(AbilityManager.Instance.isUpgradeLighting ? Profile.setDamageUpgrade : Profile.setDamageBullet,
        Profile.extraSetDamageBullet, TangSatThuongBuff.Set);

    public int GetFireDamage() => ElementDamage(AbilityManager.Instance.isUpgradeFire ? Profile.fireDamageUpgrade : Profile.luaDamageBullet,
        Profile.extraLuaDamageBullet, TangSatThuongBuff.Lua);

    public int GetPoisonDamage() => ElementDamage(AbilityManager.Instance.isUpgradePoison ? Profile.docDamageUpgrade : Profile.docDamageBullet,
        Profile.extraDocDamageBullet, TangSatThuongBuff.Doc);

    public int GetDarkDamage() => ElementDamage(AbilityManager.Instance.isUpgradeDark ? Profile.darkDamageUpgrade : Profile.darkDamageBullet,
        Profile.extraDarkDamageBullet, TangSatThuongBuff.Dark);

    private int ElementDamage(float share, float worn, TangSatThuongBuff element)
    {
        var damage = (share + share * Artifacts.artifactElementalDMGCurrent + share * worn) * GetPlayerDamage();
        if (MapBuffManager.Instance.tangSatThuongBuff == element)
            damage += damage * MapBuffManager.Instance.satThuongBuffDamageExtra;
        return Floor(damage);
    }
}
