using static Duskfable.Game.Optional;

namespace Duskfable.Game;

/// <summary>Sounds of the stage, and hooks that their callers keep.</summary>
public partial class MainEventsLog
{
    private const int CryChance = 90;
    private const float CrySeconds = 3;

    public float timeToEnemyXien;
    /// <summary>The two shock sources take turns.</summary>
    public bool g1;

    public void EnemyXienKK() => Cry(AudioClip_EnemyXienkk);
    public void EnemyXienKG() => Cry(AudioClip_EnemyXienkg);
    public void EnemyChem() => PlayAny(AudioSource_EnemyChem, AudioClip_EnemyChem);
    public void EnemyChemK() => PlayAny(AudioSource_EnemyChem, AudioClip_EnemyChemK);
    public void DienGiat(Vector3 p) => SetGiat(p);

    public void SetGiat(Vector3 p)
    {
        var source = g1 ? AudioSource_SetGiat1 : AudioSource_SetGiat2;
        g1 = !g1;
        if (source == null)
            return;
        source.Transform.Position = p;
        PlayAny(source, AudioClip_Set);
    }

    private void Cry(AudioClip[] clips)
    {
        if (Time.Now <= timeToEnemyXien || Rng.Int(0, 100) >= CryChance)
            return;
        PlayAny(AudioSource_EnemyXien, clips);
        timeToEnemyXien = Time.Now + CrySeconds;
    }

    private static void PlayAny(AudioSource? source, AudioClip[] clips)
    {
        if (clips.Length > 0)
            Play(source, Picker.Any(clips));
    }

    private static void Play(AudioSource? source, AudioClip? clip)
    {
        if (source == null || clip == null)
            return;
        source.Clip = clip;
        source.Play();
    }

    private static void Play(AudioSource? source)
    {
        if (source != null)
            source.Play();
    }

    public void CritHUD(Vector3 p) { }
    public void EnemyDeath() { }

    public void HienAtfWarning()
    {
        if (A3)
            Show(AtfWarning);
    }
}
