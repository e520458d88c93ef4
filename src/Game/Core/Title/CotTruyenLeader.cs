namespace Duskfable.Game;

/// <summary>The music of the first story ("cốt truyện"). Its scene calls these operations at their moments.</summary>
public partial class CotTruyenLeader : MusicFader
{
    public AudioSource yah;

    public CotTruyenLeader() => ChangeDuration = 2;

    protected override void Frame() => Fade();

    public void ChuyenNhac(AudioClip clip)
    {
        Log.Info("day");
        FadeTo(clip);
    }

    /// <summary>Silence ("im").</summary>
    public void Im() => FadeTo(null);

    public void yehh() => yah.Play();

    /// <summary>On to the first stage ("vào chơi"). The story doesn't count as watched: that is for <see cref="LoadLevel"/> to say.</summary>
    public void VaoChoi() => Scene.Load("b1");
}
