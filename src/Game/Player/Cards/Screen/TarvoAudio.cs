/*
 * Plays short card sounds through a fixed ring of audio sources made in Created. The named methods
 * pass a clip, a share of the volume and whether the pitch may vary to Play, which takes the
 * sources strictly in turn. A sound still running is therefore cut off when the ring comes round
 * to its source again.
 */
namespace Duskfable.Game;

/// <summary>The sounds of cards, on a few voices that take turns.</summary>
public class TarvoAudio : Component
{
    public float volume = 0.8f;
    /// <summary>The largest change of pitch of a sound that is heard often.</summary>
    public float pitchJitter = 0.05f;
    public int voices = 8;
    public AudioClip? cardEnter, cardFlip, rerollSpin, select, dismiss, button, reveal;

    private AudioSource[] _pool = [];
    private int _next;

    protected override void Created()
    {
        _pool = new AudioSource[Math.Max(1, voices)];
        for (var i = 0; i < _pool.Length; i++)
            _pool[i] = Entity.Add<AudioSource>();
    }

    public void PlayCardEnter() => Play(cardEnter, 0.6f, true);
    public void PlayTarvo() => Play(cardFlip, 0.45f, true);
    public void PlayRerollSpin() => Play(rerollSpin, 0.4f, true);
    public void PlaySelect() => Play(select, 1, false);
    public void PlayDismiss() => Play(dismiss, 0.6f, true);
    public void PlayButton() => Play(button, 1, false);
    public void PlayReveal() => Play(reveal, 0.9f, false);

    public void Play(AudioClip? clip, float volumeScale, bool jitter)
    {
        // The pool is empty until Created has run, and the modulo below needs a length above zero.
        if (clip is null || _pool.Length == 0)
            return;
        var voice = _pool[_next];
        _next = (_next + 1) % _pool.Length;
        voice.Stop();
        voice.Clip = clip;
        voice.Volume = volume * volumeScale;
        // With a jitter of 0.05 the pitch falls between 0.95 and 1.05.
        voice.Pitch = jitter ? 1 + Rng.Float(-pitchJitter, pitchJitter) : 1;
        voice.Play();
    }
}
