namespace Duskfable.Game;

/// <summary>A plain swordsman who cuts from a crouch, without a sound. Luck never kills him at once.</summary>
public class LinhDash : LinhCamKiem
{
    private const int NoLuck = -1;

    protected override void Started()
    {
        base.Started();
        crit = NoLuck;
    }

    public override void Chem() => Strike(attackDistance);
}
