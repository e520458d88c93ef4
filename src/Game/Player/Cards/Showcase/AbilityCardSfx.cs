/*
 * Plays flips, landings and the choice through five audio sources on an entity of their own, made
 * in Created and destroyed with this component. The first four are shared out by PlayMotion, while
 * the last is kept for the choice, so that a run of flips cannot cut it off. Both ways end in
 * Play, which sets the source up afresh.
 */
namespace Duskfable.Game;

/// <summary>The sounds of the showcase: four voices for moving cards, one for the choice.</summary>
public class AbilityCardSfx : Component
{
    private const int MotionVoices = 4;
    private const float FlipPitch = 0.9f;
    private const float LandPitch = 0.94f;
    private const float SelectPitch = 0.9f;
    private const float Detuning = 0.025f;

    public AudioClip? flipClip, landClip, selectClip;
    public float masterVolume = 0.75f, flipVolume = 0.35f, landVolume = 0.42f, selectVolume = 0.5f;

    private readonly AudioSource[] _voices = new AudioSource[MotionVoices + 1];
    private Entity? _audioHost;
    private int _nextVoice;

    protected override void Created()
    {
        _audioHost = Scene.Add(new Entity("AbilityCardAudio (runtime)"));
        for (var i = 0; i < _voices.Length; i++)
            _voices[i] = _audioHost.Add<AudioSource>();
    }

    protected override void Disabled()
    {
        // Leaves out the last voice, so the sound of a choice may ring out after the cards are
        // disabled.
        for (var i = 0; i < MotionVoices; i++)
            _voices[i].Alive()?.Stop();
    }

    protected override void Destroyed() => _audioHost.Alive()?.Destroy();

    public void PlayFlip(int cardIndex) => PlayMotion(flipClip, flipVolume, FlipPitch + PitchOffset(cardIndex));
    public void PlayLand(int cardIndex) => PlayMotion(landClip, landVolume, LandPitch + PitchOffset(cardIndex));

    public void PlaySelect()
    {
        if (MayPlay(selectClip))
            Play(_voices[MotionVoices], selectClip!, selectVolume, SelectPitch);
    }

    /// <summary>Plays a sound on a voice that is free, or on the one whose turn it is.</summary>
    public void PlayMotion(AudioClip? clip, float volume, float pitch)
    {
        if (!MayPlay(clip))
            return;
        // Stands if all four are busy, and that voice is then cut off. Otherwise the search starts
        // here: with the turn at 2 and voices 2 and 3 playing, it takes 0, and the turn passes to
        // 1.
        var voice = _nextVoice;
        for (var i = 0; i < MotionVoices; i++)
        {
            var candidate = (_nextVoice + i) % MotionVoices;
            if (_voices[candidate].Playing)
                continue;
            voice = candidate;
            break;
        }
        _nextVoice = (voice + 1) % MotionVoices;
        Play(_voices[voice], clip!, volume, pitch);
    }

    /// <summary>Neighbours sound a little apart.</summary>
    public static float PitchOffset(int index) => (Math.Abs(index) % 3 - 1) * Detuning;

    private bool MayPlay(AudioClip? clip) => Entity.ActiveInScene && clip is not null && masterVolume > 0;

    private void Play(AudioSource voice, AudioClip clip, float volume, float pitch)
    {
        voice.Stop();
        voice.Clip = clip;
        // At the preset volumes a flip plays at 0.75 * 0.35 = 0.2625.
        voice.Volume = MathHelper.Clamp(masterVolume * volume, 0, 1);
        voice.Pitch = pitch;
        voice.Play();
    }
}
