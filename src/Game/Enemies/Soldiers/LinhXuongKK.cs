namespace Duskfable.Game;

/// <summary>The skeleton with a lance: he knows no rest, and runs to and fro through whoever he sees. Only a dash shakes him off.</summary>
public class LinhXuongKK : Skeleton
{
    /// <summary>His shout at the first chase is still to come.</summary>
    internal bool speak = true;

    public LinhXuongKK()
    {
        borderPush = 1;
        losesDashers = true;
        isSteady = true;
        fallsToSmash = true;
        NeverPauses();
    }

    protected override void Enabled()
    {
        base.Enabled();
        speak = true;
    }

    public override void Charge()
    {
        if (speak)
            Stage.EnemyXienKK();
        speak = false;
        PaceAcross();
        TouchAhead();
    }
}
