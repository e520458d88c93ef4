namespace Duskfable.Game;

/// <summary>A flask whose burst hurts everybody around.</summary>
public class ParabolaBulletBomb : ParabolaBullet
{
    public int bombMask = GameLayers.HurtBoxes;
    public float bombRadius = 2;

    protected override void Hurt(Collider touched) =>
        Harm.Around(Transform.Position.Flat(), bombRadius, damage, Transform.Position.Flat(), enemyBase, bombMask, isPoison: true);
}
