namespace Duskfable.Game;

public class SamuraiAnimation : SoldierAnimation<Samurai2>
{
    public void ChemFx() => mainScript.ChemFx();
    public void Chem() => mainScript.Chem();
    public void Kick() => mainScript.Kick();
    public void LenKhien() => mainScript.LenKhienLuonVaNgay();
}
