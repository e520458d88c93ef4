namespace Duskfable.Game;

public class LinhChemLienTucAnimation : SoldierAnimation<LinhChemLienTuc2>
{
    public AudioSource? audioS;
    /// <summary>His blade in the air ("xoẹt", swish).</summary>
    public AudioClip[] xoetClip = [];

    public void Chem() => mainScript.Chem();
    public void ChemLuonSauLon() => mainScript.ChemSauLon();

    public void Xoet()
    {
        if (xoetClip.Length > 0)
            audioS.Alive()?.PlayOnce(Picker.Any(xoetClip));
    }
}
