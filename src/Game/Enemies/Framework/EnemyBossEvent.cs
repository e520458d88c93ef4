namespace Duskfable.Game;

/// <summary>Hands the moments of his movements to a boss. What he doesn't know, such as the parry that others reel from, leaves him unmoved.</summary>
public class EnemyBossEvent : MomentRelay
{
    public EnemyBase boss;

    private void Tell(string operation) => boss.Entity.Send(operation);

    public void Dash() => Tell("Dash");
    public void DashSmall() => Tell("DashSmall");
    public void Attack() => Tell("Attack");
    public void SpecialAttack() => Tell("SpecialAttack");
    public void EnableCollider() => Tell("OnColliderDamage");
    public void DisableCollider() => Tell("OffColliderDamage");
    public void SetLookTarget() => Tell("SetLookTarget");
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
