namespace Duskfable.Game;

/// <summary>The noises of a stage's things: doors, collapsing houses, rumbling ground and launched shots.</summary>
public partial class AudioPlus : SoundBoard
{
    public static AudioPlus Instance { get => field.Alive()!; private set; }

    // ---- sources that take turns: rumbles, stomps and launches ----
    public AudioSource[] RungAudioSource = [], UychAudioSource = [], DanSpamAudioSource = [];
    public AudioSource DapCuaAudioSource, CuaKeyAudioSource, SapNhaAudioSouurce, DatutAudioSource;

    public AudioClip[] Rung01Clip = [], Rung02Clip = [], Rung03Clip = [], Rung04Clip = [], Rung05Clip = [];
    public AudioClip[] DapDatClip = [], DatutClip = [];
    public AudioClip CuaKeyLenClip, CuaKeyLenXongClip, SapCuaClip, DanBang_Clip, DanDoc_Clip, DanLua_Clip;

    // ---- whose turn it is ----
    public int Rs, Us, spamtg;

    protected override void Created() => Instance = this;

    // ---- doors ----

    public void DapCua() => PlayOwn(DapCuaAudioSource);
    public void CuaKeyLen(float x, float y) => PlayAt(CuaKeyAudioSource, new Vector3(x, y, 0), CuaKeyLenClip);
    public void CuaKeyLenXong() => Play(CuaKeyAudioSource, CuaKeyLenXongClip);
    public void CuaAutoSap(float x, float y) => PlayAt(CuaKeyAudioSource, new Vector3(x, y, 0), SapCuaClip);

    // ---- houses and ground ----

    public void SapNha() => PlayOwn(SapNhaAudioSouurce);
    public void SapXong() => StopOwn(SapNhaAudioSouurce);

    public void DaTut(Vector3 pos)
    {
        if (DatutClip.Length > 0)
            PlayAt(DatutAudioSource, pos, Picker.Any(DatutClip));
    }

    /// <summary>One of the five rumbles, 0 to 4.</summary>
    public void AudioDatRung(int i)
    {
        var source = Next(RungAudioSource, ref Rs);
        PlayAny(source, i switch
        {
            0 => Rung01Clip,
            1 => Rung02Clip,
            2 => Rung03Clip,
            3 => Rung04Clip,
            4 => Rung05Clip,
            _ => [],
        });
    }

    public void AudioDapDat() => PlayAny(Next(UychAudioSource, ref Us), DapDatClip);

    // ---- shots ----

    public void BanDanBang(Vector3 pos) => PlayAt(Next(DanSpamAudioSource, ref spamtg), pos, DanBang_Clip);
    public void BanDanDoc(Vector3 pos) => PlayAt(Next(DanSpamAudioSource, ref spamtg), pos, DanDoc_Clip);
    public void BanDanLua(Vector3 pos) => PlayAt(Next(DanSpamAudioSource, ref spamtg), pos, DanLua_Clip);
    /// <summary>Passes over the source whose turn it is.</summary>
    public void CaculaSource() => Next(DanSpamAudioSource, ref spamtg);

    private static void PlayAt(AudioSource source, Vector3 place, AudioClip? clip)
    {
        if (source == null)
            return;
        source.Transform.Position = place;
        Play(source, clip);
    }

    private static AudioSource Next(AudioSource[] sources, ref int turn)
    {
        if (sources.Length == 0)
            return null!;
        var source = sources[turn];
        turn = (turn + 1) % sources.Length;
        return source;
    }
}
