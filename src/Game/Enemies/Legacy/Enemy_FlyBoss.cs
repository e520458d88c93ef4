namespace Duskfable.Game;

/// <summary>The flying boss: only whoever lands on her back beats her. She bursts into her brood, and with the last of her kind the stage ends.</summary>
public class Enemy_FlyBoss : EnemyStinger
{
    private const float BroodDistance = 2;
    private const float VictorySeconds = 10;

    private static readonly Vector3[] Sides = [new(-1, -1, 0), new(1, -1, 0), new(-1, 1, 0), new(1, 1, 0)];

    /// <summary>Four of these hatch round the hero.</summary>
    public Entity EnemyChildrent;

    public Enemy_FlyBoss() => AwakeDistance = 13;

    public override void iDied()
    {
        base.iDied();
        foreach (var side in Sides)
            Scene.Copy(EnemyChildrent, Hero.Transform.Position + side * BroodDistance);
        if (Array.Exists(Scene.All<Enemy_FlyBoss>(withInactive: true), queen => !queen.EnemyDead))
            return;
        // Her last brood does not take the victory away.
        Hero.tgbv = Time.Now + VictorySeconds;
        ThemeController.Instance.KetThucBoss();
        Hero.An3Scroll();
        MainEventsLog.Instance.EndEventBoss();
        MainEventsLog.Instance.FinishBoss();
    }
}
