namespace Duskfable.Game;

/// <summary>The flying boss: only whoever lands on her back beats her. She bursts into her brood, and with the last of her kind the stage ends.</summary>
public class Enemy_FlyBoss : EnemyStinger
{
    private const float BroodDistance = 2;
    private const float VictorySeconds = 10;
    /// <summary>Whoever of her kind is left flies so much faster.</summary>
    private const float Anger = 1.2f;

    private static readonly Vector3[] Sides = [new(-1, -1, 0), new(1, -1, 0), new(-1, 1, 0), new(1, 1, 0)];

    /// <summary>Four of these hatch round the hero.</summary>
    public Entity EnemyChildrent;

    public Enemy_FlyBoss() => AwakeDistance = 13;

    public override void iDied()
    {
        base.iDied();
        foreach (var side in Sides)
            Scene.Copy(EnemyChildrent, Hero.Transform.Position + side * BroodDistance);
        var left = Array.FindAll(Scene.All<Enemy_FlyBoss>(withInactive: true), queen => !queen.EnemyDead);
        foreach (var queen in left)
            queen.speed *= Anger;
        if (left.Length > 0)
            return;
        // Her last brood does not take the victory away.
        Hero.tgbv = Time.Now + VictorySeconds;
        ThemeController.Instance.KetThucBoss();
        Hero.An3Scroll();
        MainEventsLog.Instance.EndEventBoss();
        MainEventsLog.Instance.FinishBoss();
    }
}
