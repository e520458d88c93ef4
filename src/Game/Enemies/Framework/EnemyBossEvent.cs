namespace Duskfable.Game;

/// <summary>Hands the moments of his movements to a boss, who must know them.</summary>
public class EnemyBossEvent : MomentRelay
{
    public EnemyBase boss;

    private void Tell(string operation) => boss.Entity.Send(operation, required: true);

    public void Dash() => Tell("Dash");
    public void DashSmall() => Tell("DashSmall");
    public void Attack() => Tell("Attack");
    public void SpecialAttack() => Tell("SpecialAttack");
    public void EnableCollider() => Tell("OnColliderDamage");
    public void DisableCollider() => Tell("OffColliderDamage");
    public void SwapCollider() => Tell("SwapCollider");
    public void SwapBackCollider() => Tell("SwapBackCollider");
    public void SetBatTu() => Tell("SetBatTu");
    public void SetLookTarget() => Tell("SetLookTarget");
    public void SetEnemyTargetPos() => Tell("SetEnemyTargetPos");
    public void FireBullet() => Tell("FireBullet");
    public void SummonChong() => Tell("SummonChong");
    public void SummonChongX5() => Tell("SummonChongX5");
    public void SummonDanBell() => Tell("SummonDanBell");
    public void CeberusSetLua() => Tell("CeberusSetLua");
    public void CeberusGoiLua() => Tell("GoiLua");
    public void ChoJump() => Tell("Jump");
    public void NgaNgua() => Tell("NgaNgua");
    public void NgaNguaSau() => Tell("NgaNguaSau");
    public void BatRa() => Tell("BatDay");
    public void SkillTuDash() => Tell("SkillTuDash");
    public void LenKhien() => Tell("LenKhienLuonVaNgay");
    public void BatAudio() => Tell("BatAudioAnim");

    public void SetSkillTuActive() => boss.SetSkillTuObjectActive();

    public void AttackOneShotDie()
    {
        RungManh();
        Tell("AttackOneShotDie");
    }
}
