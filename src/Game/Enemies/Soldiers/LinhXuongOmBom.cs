namespace Duskfable.Game;

/// <summary>The skeleton who hugs a bomb. His blast throws nobody down, and nothing of him is left.</summary>
public class LinhXuongOmBom : Skeleton
{
    public BombInArms bomb;

    public LinhXuongOmBom() => isAlert = true;

    public void AttackNo() => bomb.Burst(throwsDown: false);

    public override void iDied()
    {
        if (isAlreadyDie)
            return;
        bomb.Drop();
        FallApart();
        Vanish();
    }
}
