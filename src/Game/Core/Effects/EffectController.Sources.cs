namespace Duskfable.Game;

/// <summary>The sources that the sounds share, and the shaking of the camera.</summary>
public partial class EffectController
{
    /// <summary>World units.</summary>
    private const float ConstantShake = 0.12f;

    /// <summary>The hub's own source.</summary>
    public AudioSource AudioS;
    public AudioSource AudioS2, AudioS3;
    /// <summary>A source for effects that come one at a time.</summary>
    public AudioSource audioSRieng;
    public AudioSource AudioSThungGo, AudioSDM, AudioSCP, AudioSTrapGau, AudioSBanTen;
    /// <summary>Sources that take turns.</summary>
    public AudioSource[] ausTudo = [];
    /// <summary>The second sound of the green explosion.</summary>
    public AudioSource atoet;
    public AudioSource tienRoiAudioSource;
    /// <summary>Whose turn it is among <see cref="ausTudo"/>.</summary>
    public int tudoInt;

    public CameraRig? shakeCam;

    /// <summary>Plays on the next free source ("tự do").</summary>
    public void PlayTudo(AudioClip? clip)
    {
        if (clip == null || ausTudo.Length == 0)
            return;

        Play(ausTudo[tudoInt], clip);
        tudoInt = (tudoInt + 1) % ausTudo.Length;
    }

    /// <summary>Shakes the camera ("rung đất") by one of its presets, 0 to 7.</summary>
    public void RungDat(int n) => shakeCam.Alive()?.Shake(n);

    public void RungLienTuc() => shakeCam.Alive()?.StartShake(ConstantShake);
    public void StopRungLienTuc() => shakeCam.Alive()?.StopShake();
}
