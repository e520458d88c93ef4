namespace Duskfable.Game;

/// <summary>The flying boss: only whoever lands on her back beats her. She bursts into her brood.</summary>
public class Enemy_FlyBoss : EnemyStinger
{
    private const float BroodDistance = 2;

    private static readonly Vector3[] Sides = [new(-1, -1, 0), new(1, -1, 0), new(-1, 1, 0), new(1, 1, 0)];

    /// <summary>Four of these hatch round the hero.</summary>
    public Entity EnemyChildrent;

    public Enemy_FlyBoss() => AwakeDistance = 13;

    public override void iDied()
    {
        base.iDied();
        foreach (var side in Sides)
            Scene.Copy(EnemyChildrent, Hero.Transform.Position + side * BroodDistance);
    }
}
