namespace Duskfable.Game;

/// <summary>The axe thrower: its axe flies out and comes back.</summary>
public class Enemy_DeNemRiu : EnemyMember
{
    public Entity muiTen;
    public Transform GunHead, attackPoint;
    public float visionMelee = 2.5f, attackDuration = 2, attackDuration2 = 1.4f, delayAttackWeapon = 0.5f;
    public AudioClip[] audioClipAttack = [], audioClipGetHit = [], audioClipDie = [];

    public override void ChargeToAttack()
    {
        if (!SeesTarget(attackDistance - 0.5f))
            return;
        if (DistanceToTarget <= visionMelee)
            StartAttack("Attack2", attackDuration2);
        else
            StartAttack("Attack", attackDuration + delayAttackWeapon);
    }

    // ---- moments of its movements ----

    public void Chem() => StrikeAhead(attackPoint, visionMelee);

    public void Ban1MuiTen()
    {
        if (EnemyDead || matting)
            return;
        var axe = Shoot<RiuXoayBullet>(muiTen, GunHead);
        (axe.throwDistance, axe.isGoingRight) = (attackDistance + 1, !LooksLeft);
        EffectController.Instance.BanTen();
    }

    // ---- its own voice ----

    public override void KeuAtt() => Cry(audioClipAttack, ref keuTime, 5);
    public override void Keu1Tieng() => Cry(audioClipGetHit, ref keuHitTime, 3);

    public override void KeuGiayChet()
    {
        var always = 0f;
        Cry(audioClipDie, ref always, 0);
    }

    private static void Cry(AudioClip[] clips, ref float silentUntil, float seconds)
    {
        if (Time.Now <= silentUntil || clips.Length == 0)
            return;
        silentUntil = Time.Now + seconds;
        AudioManager.Instance.Alive()?.PlayVFXInGame(Picker.Any(clips));
    }
}
