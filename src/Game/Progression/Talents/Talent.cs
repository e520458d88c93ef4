namespace Duskfable.Game;

/// <summary>The lasting gifts, in the order of the save: attack, health, quicker transformation, armour and so on.</summary>
public enum Talent
{
    TangATK, TangHP, GiamCoolDownBienHinh, ReduceDMG, TangCrit, TangCritDMG, TangHoiMauCucMau, TangNeTranh, GiamCoolDownDash,
    TangSatThuongNguyenTo, TangPatrolReward, TangTrangBiPhanTram,
}
