namespace Duskfable.Game;

/// <summary>The music of the first story ("cốt truyện"). Its scene calls these operations at their moments.</summary>
public partial class CotTruyenLeader : MusicFader
{
    public AudioSource yah;

    public CotTruyenLeader() => ChangeDuration = 2;

    protected override void Frame() => Fade();

    public void ChuyenNhac(AudioClip clip) => FadeTo(clip);

    /// <summary>Silence ("im").</summary>
    public void Im() => FadeTo(null);

    public void yehh() => yah.Play();
}
