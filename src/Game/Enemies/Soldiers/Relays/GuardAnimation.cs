namespace Duskfable.Game;

/// <summary>Hands the moments of their movements to the guards who have no relay of their own, by the names of their operations.</summary>
public class GuardAnimation : MomentRelay
{
    public Entity mainScript;

    public void Chem() => mainScript.Send("Chem", required: true);
    public void ChemSauLon() => mainScript.Send("ChemSauLon", required: true);
    public void Ban() => mainScript.Send("Ban", required: true);
    public void nap() => mainScript.Send("Nap");
    public void TuNo() => mainScript.Send("AttackNo", required: true);
}
