namespace Duskfable.Game;

/// <summary>
/// The talk with a beaten boss. He doesn't lie there but sits down: another figure takes his place, and a little later one may speak to it.
/// </summary>
public class AfterFight : Component
{
    private const float BeforeTalk = 3;

    public Entity bossAfterFight;
    /// <summary>Whoever steps in talks to him.</summary>
    public BoxCollider bossDialogueCollider2D;
    /// <summary>What of the after-fight figure turns to the hero.</summary>
    public Transform bossAvaAfterFightTransform;
    /// <summary>How high that figure reaches, sitting.</summary>
    public float seatedHeight;

    private ArenaBoss _boss;

    protected override void Created() => _boss = Need<ArenaBoss>();
    protected override void Started() => _boss.onDeath.Add(DeathBoss);
    protected override void Destroyed() => _boss.onDeath.Clear();

    public void DeathBoss()
    {
        var hero = NinjaMovementScript.Instance;
        bossAfterFight.Transform.Position = Transform.Position;
        bossAfterFight.Active = true;
        Entity.Active = false;
        if (hero.Transform.Position.X != Transform.Position.X)
            bossAvaAfterFightTransform.Angles = _boss.IsHeroOnLeft ? _boss.LeftEulerAngles : _boss.RightEulerAngles;
        hero.An3Scroll();
        CallLater(nameof(EnableBoxDiagloue), BeforeTalk);
    }

    public void EnableBoxDiagloue() => bossDialogueCollider2D.Running = true;
}
