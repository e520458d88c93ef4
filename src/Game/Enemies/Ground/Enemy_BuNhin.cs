namespace Duskfable.Game;

/// <summary>The training dummy: it shoots in a steady rhythm, frozen or not, and takes each hit at its exact worth.</summary>
public class Enemy_BuNhin : EnemyMember
{
    public Entity muiTen;
    public Transform GunHead;
    [OnMap] public float timer;
    /// <summary>Seconds between two bolts.</summary>
    [OnMap] public float sinhRaMuiTenTime = 2;
    /// <summary>Who strikes it is healed.</summary>
    [OnMap] public bool isBuNhinHutMau;

    protected override void Frame()
    {
        base.Frame();
        if (timer > 0)
        {
            timer -= Time.Delta;
            return;
        }
        timer = sinhRaMuiTenTime;
        Own(Pool.Spawn(muiTen, GunHead.Position, Quaternion.Identity)).Transform.Angles = new Vector3(0, 180, 0);
    }

    public void Ban1MuiTen() => BanMuiTen();

    public void BanMuiTen()
    {
        if (EnemyDead || matting)
            return;
        Shoot<SpamDanMuiTenBuNhin>(muiTen, GunHead);
        EffectController.Instance.BanTen();
    }

    protected override float HeadshotBelow => 1;
    protected override bool IsCriticalAnyway(bool isMain) => false;
    protected override int ShownForKill(int taken) => taken;

    public override void Hit(int damage, Vector3 backHitPosition, bool isMainDMG, bool isChacChanCrit, bool isChetChemPri, bool isDashChet, bool isHit)
    {
        if (currentHealth <= 0 || isTuSkillChung)
            return;
        hitPosition = backHitPosition;
        isNoHeadShot = false;
        if (isBuNhinHutMau)
            Hero.NinjaLifeSteal(Stats.GietLinhHoiMauRate());
        var outcome = Receive(damage, isMainDMG, isChacChanCrit, isChetChem || isDashChetCheck, Profile.perfectRate);
        ShowHit(outcome);
        if (outcome.Style == HudStyle.Crit)
            Log.Info($"CRIT DMG: {outcome.Taken} . CRIT RATE: {(int)CriticalRate}%", this);
    }
}
