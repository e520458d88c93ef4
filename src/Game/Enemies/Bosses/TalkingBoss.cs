namespace Duskfable.Game;

/// <summary>
/// A boss with whom one talks. When he has lost he sits down: his after-fight figure takes his place, and a little later one may talk to him.
/// </summary>
public abstract class TalkingBoss : SpeakingBoss
{
    private const float BeforeTalk = 3;

    public Entity bossAfterFight;
    /// <summary>Whoever steps in talks to him.</summary>
    public BoxCollider bossDialogueCollider2D;
    /// <summary>What of the after-fight figure turns to the hero.</summary>
    public Transform bossAvaAfterFightTransform;
    /// <summary>How high that figure reaches, sitting.</summary>
    public float seatedHeight = 3.6f;

    protected override void Started()
    {
        base.Started();
        onDeath.Add(DeathBoss);
    }

    protected override void Destroyed()
    {
        base.Destroyed();
        onDeath.Clear();
    }

    public void DeathBoss()
    {
        bossAfterFight.Transform.Position = Transform.Position;
        bossAfterFight.Active = true;
        Entity.Active = false;
        if (Hero.Transform.Position.X != Transform.Position.X)
            bossAvaAfterFightTransform.Angles = Transform.Position.X > Hero.Transform.Position.X ? LeftEulerAngles : RightEulerAngles;
        Hero.An3Scroll();
        CallLater(nameof(EnableBoxDiagloue), BeforeTalk);
    }

    public void EnableBoxDiagloue() => bossDialogueCollider2D.Running = true;
}
