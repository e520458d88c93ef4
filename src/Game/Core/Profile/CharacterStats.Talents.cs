namespace Duskfable.Game;

/// <summary>The values of the talents, by their names.</summary>
public partial class CharacterStats
{
    public float GetTalent(Talent talent) => talent switch
    {
        Talent.TangATK => talentATK,
        Talent.TangHP => talentHP,
        Talent.GiamCoolDownBienHinh => talentGiamCoolDownBienHinh,
        Talent.ReduceDMG => talentReduceDMG,
        Talent.TangCrit => talentCrit,
        Talent.TangCritDMG => talentCritDMG,
        Talent.TangHoiMauCucMau => talentHoiCucMau,
        Talent.TangNeTranh => talentNeTranh,
        Talent.GiamCoolDownDash => talentGiamCoolDownDash,
        Talent.TangSatThuongNguyenTo => talentTangDMGNguyenTo,
        Talent.TangPatrolReward => talentPatrolRewardVang,
        _ => talentIncreaseEquipment,
    };

    public void SetTalent(Talent talent, float value)
    {
        switch (talent)
        {
            case Talent.TangATK: talentATK = (int)value; break;
            case Talent.TangHP: talentHP = (int)value; break;
            case Talent.GiamCoolDownBienHinh: talentGiamCoolDownBienHinh = value; break;
            case Talent.ReduceDMG: talentReduceDMG = value; break;
            case Talent.TangCrit: talentCrit = value; break;
            case Talent.TangCritDMG: talentCritDMG = value; break;
            case Talent.TangHoiMauCucMau: talentHoiCucMau = value; break;
            case Talent.TangNeTranh: talentNeTranh = value; break;
            case Talent.GiamCoolDownDash: talentGiamCoolDownDash = value; break;
            case Talent.TangSatThuongNguyenTo: talentTangDMGNguyenTo = value; break;
            case Talent.TangPatrolReward: talentPatrolRewardVang = (int)value; break;
            case Talent.TangTrangBiPhanTram: talentIncreaseEquipment = value; break;
        }
    }
}
