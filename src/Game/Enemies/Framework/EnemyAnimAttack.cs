namespace Duskfable.Game;

/// <summary>Stands beside an enemy's animator and hands the moments of its movements to the enemy, who must know them.</summary>
public class EnemyAnimAttack : MomentRelay
{
    public Entity mainScript;

    private void Tell(string operation) => mainScript.Send(operation, required: true);

    public void AttackOneHit() => Tell("Chem");
    public void ComboHit() => Tell("ComboHit");
    public void Ban1MuiTen() => Tell("Ban1MuiTen");
    public void Ban1MuiTenExtra() => Tell("BanMuiTenExtra");
    public void EnableShield() => Tell("EnableShield");
    public void SpamAoeNhoCut() => Tell("SpamAoeDoc");
    public void ChuiLenZombie() => Tell("EnableZombie");
    public void QuaiDashSmall() => Tell("QuaiDashSmall");
    public void QuaiDash() => Tell("QuaiDash");
    public void Dash() => Tell("Dash");
    public void EnableCollider() => Tell("EnableCollider");
    public void DisableCollider() => Tell("DisableCollider");
    public void SetBatTu() => Tell("SetBatTu");
    public void SetHetBatTu() => Tell("SetHetBatTu");
    public void EnableSmokeCentaur() => Tell("EnableKhoiCentaur");
    public void BatAudioWalk() => Tell("BatAudioWalk");
}
