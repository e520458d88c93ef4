namespace Duskfable.Game;

/// <summary>The mage ("pháp sư") casts two bolts at once, one level and one rising.</summary>
public class Enemy_PhapSuNguoi : EnemyMember
{
    private const float Rise = 15;

    public Entity muiTen;
    public Transform GunHead, attackPoint;
    public float visionMelee = 2.5f, attackDuration = 2, attackDuration2 = 1.2f;
    public AudioSource? audioSource;
    public AudioClip[] danPhuThuy = [];

    public override void ChargeToAttack() => StrikeOrThrow(visionMelee, attackDuration2, attackDuration);

    // ---- moments of its movements ----

    public void PhapSuMeleeAttack() => StrikeAhead(attackPoint, visionMelee);

    public void Ban1MuiTen()
    {
        if (danPhuThuy.Length > 0)
            audioSource.Alive()?.PlayOnce(Picker.Any(danPhuThuy));
        BanMuiTen();
    }

    public void BanMuiTen()
    {
        if (EnemyDead || matting)
            return;
        Shoot<SpamDanMuiTen>(muiTen, GunHead, Rise);
        Shoot<SpamDanMuiTen>(muiTen, GunHead);
        anim.Set("Attacking", true);
        EffectController.Instance.BanTen();
    }
}
