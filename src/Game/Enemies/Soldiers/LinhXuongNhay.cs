namespace Duskfable.Game;

/// <summary>The jumping skeleton who chatters on his way, and screams when he leaps.</summary>
public class LinhXuongNhay : XuongNhay
{
    private const float SecondsBetweenWords = 3;
    private const float SecondsAfterScream = 10;

    public AudioClip[] nhaiClip = [], nhayClip = [];
    internal float nhaitime;

    public LinhXuongNhay()
    {
        wonders = givesDashBack = true;
        countsShots = false;
    }

    protected override void PhysicsStep()
    {
        base.PhysicsStep();
        if (working && active && !canSeePlayer && !EnemyDead)
            Say(nhaiClip, SecondsBetweenWords);
    }

    protected override void Leap()
    {
        nhaitime = 0;
        Say(nhayClip, SecondsAfterScream);
        base.Leap();
    }

    public override void iDied()
    {
        if (!isAlreadyDie)
            Voices.KeuGiayChetXuong();
        base.iDied();
    }

    private void Say(AudioClip[] clips, float silence)
    {
        if (Time.Now <= nhaitime || clips.Length == 0)
            return;
        nhaitime = Time.Now + silence;
        audioS.Alive()?.PlayOnce(Picker.Any(clips));
    }
}
