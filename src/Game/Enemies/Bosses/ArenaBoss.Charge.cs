namespace Duskfable.Game;

/// <summary>The charge: he gathers power under a bar of its own, until he strikes or somebody breaks it.</summary>
public abstract partial class ArenaBoss
{
    public Image skillChargeBar;
    public Entity SkillChargeBarObject;

    /// <summary>A mere copy of him never charges.</summary>
    protected virtual bool Gathers => true;

    /// <summary>Some freeze while they charge; the others go on moving.</summary>
    protected virtual bool FreezesInCharge => false;

    /// <summary>At the end of a charge most strike ("Execute").</summary>
    protected virtual bool StrikesAfterCharge => true;

    /// <summary>Some can be hurt as soon as their charge is broken, the others when they have got up again.</summary>
    protected virtual bool OpenWhenBroken => false;

    private bool _hasGathered;

    /// <summary>Half beaten he gathers power, once. Like a skill it begins when no other is under way.</summary>
    public override void Charge()
    {
        if (!Gathers || _hasGathered || !IsHalfBeaten)
        {
            base.Charge();
            return;
        }
        _hasGathered = true;
        Begin(SkillTuChungCuaBoss());
    }

    private void ShowCharge()
    {
        tuTimer -= Time.Delta;
        skillChargeBar.Fill = 1 - tuTimer / thoiGianTuSkillCuaBoss;
    }

    public override void SetTuSkillBossChung()
    {
        base.SetTuSkillBossChung();
        DropAttack();
        HangCharge(left: IsHeroOnLeft);
        SkillChargeBarObject.Active = true;
    }

    /// <summary>What feeds it hangs on the hero's side; but nobody could reach it in a wall.</summary>
    private void HangCharge(bool left)
    {
        var charge = skillTuObjects!;
        charge.Transform.LocalAngles = new Vector3(0, left ? 0 : 180, 0);
        var x = charge.GetDown<DamageTriggerManager>(withInactive: true)!.Transform.Position.X;
        if (x <= boOutL.X || x >= boOutR.X)
            charge.Transform.LocalAngles = new Vector3(0, left ? 180 : 0, 0);
    }

    public override void CallBackTuSkillBossChung()
    {
        base.CallBackTuSkillBossChung();
        dashTimer = 0;
        Expose();
        SkillChargeBarObject.Active = false;
    }

    public override void SetSkillTuObjectActive()
    {
        if (FreezesInCharge)
            base.SetSkillTuObjectActive();
        else
            skillTuObjects!.Active = true;
    }

    public override void SetTriggerTuSkill()
    {
        if (StrikesAfterCharge)
            anim.Set("Execute");
    }

    public override void SetBreakTuDifferent()
    {
        if (OpenWhenBroken)
            SetColliderTuOn();
    }
}
