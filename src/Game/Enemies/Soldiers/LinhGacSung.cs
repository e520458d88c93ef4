namespace Duskfable.Game;

/// <summary>The guard with a gun ("súng"): his shot hits at once.</summary>
public class LinhGacSung : Soldier
{
    public Transform GunHead;
    public AudioSource? audios;
    public AudioClip? napdan, bandan;
    /// <summary>At the muzzle; it goes out by itself.</summary>
    public Entity? flash;

    protected override string BlowCause => "Ban";

    public LinhGacSung()
    {
        countsShots = true;
        hasSecondVoice = false;
        StandsItsGround();
    }

    public void Ban()
    {
        if (EnemyDead || matting)
            return;
        Effects.FireInTheGun(GunHead.Position.Flat(), dir);
        Show(flash, true);
        Play(bandan);
        Fire();
    }

    protected virtual void Fire() => Strike(attackDistance);

    /// <summary>The old guns take the same from everybody: no armour stops their bullets.</summary>
    protected override void Wound()
    {
        if (IsYoung)
            base.Wound();
        else
            Hero.NinjaBiBan();
    }

    /// <summary>Loads ("nạp").</summary>
    public void Nap() => Play(napdan);

    protected override void Shout() => Voices.KeuAttRanger(GetAudioSource(), thankinh);

    private void Play(AudioClip? clip)
    {
        if (clip != null)
            audios.Alive()?.PlayOnce(clip);
    }
}
