namespace Duskfable.Game;

/// <summary>A soldier who doesn't forget: he runs to and fro through the hero, and goes on for a while when he has lost sight of him.</summary>
public abstract class Pursuer : Soldier
{
    /// <summary>He runs on for so many seconds after he has lost the hero.</summary>
    public float timeChayTiep = 2;
    internal float timeToRest;

    protected Pursuer()
    {
        borderPush = 1;
        chasesClimbers = true;
        isSteady = true;
        fallsToSmash = true;
        NeverPauses();
    }

    protected override void Enabled()
    {
        base.Enabled();
        timeToRest = 0;
    }

    public override void HitBack()
    {
        if (!BVed)
            Keu1Tieng();
        base.HitBack();
    }

    protected override void Think()
    {
        if (canSeePlayer && Time.Now <= timeToRest && (IsHeroGone || !IsHere(Hero.Transform.Position.Flat())))
            Charge();
        else
            base.Think();
    }

    protected override bool HasLostHero(bool hasClones)
    {
        if (Physics.Line(Eye, Hero.Transform.Position.Flat(), PlatformLayer).Found)
            return Time.Now > timeToRest;
        timeToRest = Time.Now + timeChayTiep;
        return false;
    }
}
