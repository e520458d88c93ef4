namespace Duskfable.Game;

/// <summary>
/// The witch ("phù thủy") strikes nobody, but while she stands nothing hurts those whom she covers. She walks without a rest, forgets whoever
/// dashes past her, and any weapon ends her.
/// </summary>
public class PhuThuy : Soldier
{
    private const float VanishesAfter = 1.5f;
    private const float GoneAfter = 2;

    /// <summary>The enemies whom she covers; some places may be empty.</summary>
    public Transform?[] BvTarget = [];
    /// <summary>What is left of her.</summary>
    public Entity diePar;
    /// <summary>Of her reel.</summary>
    public AudioClip napdan;

    public PhuThuy()
    {
        losesDashers = true;
        keepsPatrol = true;
        isTough = true;
        fallsToSmash = true;
        wonders = false;
        NeverPauses();
    }

    protected override void Started()
    {
        base.Started();
        TellHers(nameof(BaoVeAnh));
    }

    /// <summary>In her first life the others may not be there yet.</summary>
    protected override void Enabled()
    {
        base.Enabled();
        if (isInit)
            TellHers(nameof(BaoVeAnh));
    }

    private void TellHers(string message)
    {
        foreach (var one in BvTarget)
            one.Alive()?.Entity.Send(message);
    }

    public override void ChargeToAttack()
    {
        if (SeesTarget(attackDistance))
            StartAttack("Attack", attackingTime);
    }

    public override void AttackingUpdate() => LoseDasher();

    /// <summary>Her threads tighten, which does no harm; one only hears it.</summary>
    public void Ban() => Nap();

    public void Nap() => audioS.Alive()?.PlayOnce(napdan);

    /// <summary>She has no soldier's voice.</summary>
    protected override void Shout() => Cry(audioClipAttack);

    /// <summary>A blow only sends her the other way.</summary>
    public override void HitBack()
    {
        Keu1Tieng();
        TurnBack();
    }

    // ---- death ----

    public override void iDied()
    {
        if (isAlreadyDie)
            return;
        EndLife();
        LeaveBody(leavesBag: false);
        FallDown();
        TellHers(nameof(ThoiBaoVe));
        CallLater(nameof(Dissaphia), VanishesAfter);
        CallLater(nameof(DespawnDelay), GoneAfter);
    }

    /// <summary>She disappears, and it outlives her.</summary>
    public void Dissaphia() => Pool.Spawn(diePar, Transform.Position);
}
