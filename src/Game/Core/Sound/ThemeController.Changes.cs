namespace Duskfable.Game;

/// <summary>What zones, bosses and their ends do to the music. A stage of frost keeps its storm.</summary>
public partial class ThemeController
{
    private const float SecondsBetweenChanges = 1;

    public bool dangBoss, dangSuperBoss;
    /// <summary>The music does not rotate again before this time.</summary>
    public float ti = -1;

    /// <summary>Fades to a clip on the source that is silent now.</summary>
    public void ChuyenNhac(AudioClip? clip)
    {
        if (clip == null)
            return;

        Log.Info("Chuyen nhac");
        FadeTo(clip);
    }

    public void ChuyenNhacTheoDiaChi(AssetReference<AudioClip>? reference)
    {
        if (Library == null)
        {
            Log.Warn("Không có AudioAdressableManager trong scene, không đổi được nhạc.");
            return;
        }

        Library.LoadMusic(reference, clip =>
        {
            if (this != null)
                ChuyenNhac(clip);
        });
    }

    /// <summary>Nothing plays any more.</summary>
    public void Hush() => FadeTo(null);

    /// <summary>On to the next track.</summary>
    public void ThemeChange()
    {
        if (Time.Now <= ti)
            return;
        ti = Time.Now + SecondsBetweenChanges;
        if (BaoTuyet)
            return;

        theme = Wrap(SoundSettings.Theme);
        if (Library != null)
            ReturnTo(Library.GetMusicReference(theme));
        AdvanceTheme();
        chuyennhacroi = true;
    }

    /// <summary>A piece of the zone's own.</summary>
    public void ThemeChangeClipRieng(AssetReference<AudioClip> reference)
    {
        if (BaoTuyet)
            return;
        chuyennhacroi = true;
        ReturnTo(reference);
    }

    public void ThemeChangeBoss()
    {
        if (BaoTuyet || dangBoss)
            return;
        if (Library == null)
            Log.Warn("Không có AudioAdressableManager trong scene, không phát được nhạc boss.");
        else if (Library.GetRandomBossReference() is not { } track)
            Log.Warn("Danh sách nhạc boss trong AudioAdressableManager đang trống.");
        else
            StartBoss(track);
    }

    public void ThemeChangeSuperBoss()
    {
        if (BaoTuyet || dangSuperBoss)
            return;
        if (Library == null)
            Log.Warn("Không có AudioAdressableManager trong scene, không phát được nhạc super boss.");
        else if (Library.GetRandomSuperBossReference() is not { } track)
            Log.Warn("Danh sách nhạc super boss trong AudioAdressableManager đang trống.");
        else
        {
            dangSuperBoss = true;
            StartBoss(track);
        }
    }

    /// <summary>The boss is dead: back to the stage's own track.</summary>
    public void KetThucBoss()
    {
        if (!dangBoss)
            return;
        dangBoss = dangSuperBoss = false;
        if (nhacNen != null)
            ChuyenNhacTheoDiaChi(nhacNen);
    }

    private void StartBoss(AssetReference<AudioClip> track)
    {
        dangBoss = chuyennhacroi = true;
        ChuyenNhacTheoDiaChi(track);
    }

    /// <summary>During a boss fight the new track only waits for its end.</summary>
    private void ReturnTo(AssetReference<AudioClip>? track)
    {
        nhacNen = track;
        if (!dangBoss)
            ChuyenNhacTheoDiaChi(track);
    }
}
