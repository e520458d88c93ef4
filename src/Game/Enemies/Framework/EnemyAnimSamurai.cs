namespace Duskfable.Game;

/// <summary>Hands the moments of their movements to swordsmen, who need not know every one.</summary>
public class EnemyAnimSamurai : Component
{
    public Entity main_;

    public void ChemFx() => main_.Send("ChemFx");
    public void Chem() => main_.Send("Chem");
    public void Kick() => main_.Send("Kick");
    public void LenKhien() => main_.Send("LenKhienLuonVaNgay");
}
