namespace Duskfable.Game;

/// <summary>Announces the blast of the bomb that a soldier hugs, from the moment in which he lights it.</summary>
public class FuseOmen : Omen
{
    public BombInArms bomb;
    public Animator animator;

    protected override float Begin() => 0;
    protected override float Remaining() => bomb.noChua ? 0 : Math.Max(0, animator.Until(nameof(LinhOmBomAnimation.TuNo)));
}
