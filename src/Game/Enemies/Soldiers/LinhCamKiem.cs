namespace Duskfable.Game;

/// <summary>The plainest swordsman: he never rests, and forgets whoever dashes past him.</summary>
public class LinhCamKiem : Soldier
{
    public LinhCamKiem()
    {
        keepsPatrol = true;
        losesDashers = true;
        chasesClimbers = true;
        isTough = true;
        isSteady = true;
        fallsToSmash = true;
        wonders = false;
        leavesBag = false;
        corpseSeconds = 3;
        NeverPauses();
    }

    /// <summary>A blow sends him back the way he came.</summary>
    public override void HitBack() => TurnBack();

    public override void AttackingUpdate()
    {
        if (lostTarget && Hero.dashing && Hero.IsGrounded)
            Forget();
    }

    public override void Chem()
    {
        Stage.EnemyChemK();
        Strike(attackDistance);
    }

    // ---- he says nothing ----

    protected override void Shout() { }
    public override void KeuGiayChet() { }
}
