namespace Duskfable.Game;

/// <summary>The skeleton with the axe: he lies as a heap of bones until somebody comes. He chops, or strikes the ground.</summary>
public class LinhXuongPho : Skeleton
{
    /// <summary>The head of his axe ("đầu búa").</summary>
    public Transform dauBua;

    public LinhXuongPho() => isAlert = true;

    public override void ChargeToAttack() => AttackInStyle();

    public override void Chem()
    {
        Stage.EnemyChemK();
        Strike(attackDistances[attStyle] + 1);
    }

    /// <summary>Into the ground ("bổ", to split).</summary>
    public void Bo()
    {
        Effects.ToeDat(dauBua.Position.X, dauBua.Position.Y);
        Strike(attackDistances[attStyle] + 1);
    }
}
