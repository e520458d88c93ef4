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
    public void QuaiJump() => Tell("QuaiJump");
    public void SkillTuDash() => Tell("SkillTuDash");
    public void EnableCollider() => Tell("EnableCollider");
    public void DisableCollider() => Tell("DisableCollider");
    public void SetBatTu() => Tell("SetBatTu");
    public void SetHetBatTu() => Tell("SetHetBatTu");
    public void EnableSmokeCentaur() => Tell("EnableKhoiCentaur");
    public void NgaNgua() => Tell("NgaNgua");
    public void NgaNguaSau() => Tell("NgaNguaSau");
    public void BatRa() => Tell("BatDay");
    public void SkillCreatePrefab() => Tell("SkillCreatePrefab");
    public void BatEffect() => Tell("BatEffect");
    public void BatAudioWalk() => Tell("BatAudioWalk");

    public void SetSkillTuActive()
    {
        mainScript.Need<EnemyBase>().SetSkillTuObjectActive();
        Log.Info("set tu skill active", this);
    }

    public void AttackOneShotDie()
    {
        RungManh();
        Tell("AttackOneShotDie");
    }

    /// <summary>Bursts in green ("nổ độc xanh"), and what it stands on is gone.</summary>
    public void NoDocXanh()
    {
        EffectController.Instance.BoomXanhNo(Transform.Position.X, Transform.Position.Y);
        Pool.Despawn(Entity.Parent!);
    }
}
