namespace Duskfable.Game;

/// <summary>Tells the boss when to shoot and to breathe fire, and lets that and the gate on the ground be heard and felt.</summary>
public class Boss3Animation : Component
{
    private const float BeforeScraping = 0.5f;

    public Boss3 mainScript;
    /// <summary>Dust and stones before the gate.</summary>
    public Entity datda;
    /// <summary>The gate on the stones, and the stones before it.</summary>
    public AudioSource audiodatda1, audiodatda2;
    public AudioSource audioPhunlua;
    public AudioClip[] phunluaclip = [];

    public void Ban()
    {
        ThoiCay();
        AudioPlus.Instance.BanDanLua(Transform.Position);
        mainScript.Ban();
    }

    public void Phun()
    {
        ThoiCay();
        audioPhunlua.PlayOnce(Picker.Any(phunluaclip));
        mainScript.PhunBom();
    }

    public void Ram()
    {
        EffectController.Instance.RungDat(0);
        AudioPlus.Instance.AudioDatRung(0);
    }

    public void Chet()
    {
        ThoiCay();
        Ram();
    }

    public void CayDuong() => CallLater(nameof(RungLienTuc), BeforeScraping);

    public void RungLienTuc()
    {
        EffectController.Instance.RungLienTuc();
        audiodatda1.Play();
        audiodatda2.Play();
        datda.Active = true;
    }

    public void ThoiCay()
    {
        CancelCalls(nameof(RungLienTuc));
        EffectController.Instance.StopRungLienTuc();
        audiodatda1.Stop();
        audiodatda2.Stop();
        datda.Active = false;
    }
}
