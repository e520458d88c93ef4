namespace Duskfable.Game;

/// <summary>A boss who draws his combos from a list, and shuffles it whenever he has come to its end.</summary>
public abstract class ShufflingBoss : ArenaBoss
{
    /// <summary>He chooses nothing while the hero is more than a unit farther; his plain blow reaches as far.</summary>
    public float attackRange;
    public List<CamChuySkill> skillList = [];
    public Body rigidBody2D;

    protected override void Started()
    {
        base.Started();
        rigidBody2D = myRigid!;
        MyUtilities.Shuffle(skillList);
    }

    /// <summary>The entry whose turn it is; it stays until <see cref="ArenaBoss.currentSkill"/> moves on.</summary>
    protected CamChuySkill Drawn()
    {
        ShuffleAtEnd(skillList);
        return skillList[currentSkill];
    }

    public void NgaNgua() => Recoil();
    public void NgaNguaSau() => RecoilForwards();
    public void BatDay() => Push();
    public void SetLookTarget() => SetLookTargetBoss();

    /// <summary>For a moment he is part of the ground: nothing moves or meets him.</summary>
    public void SwapCollider() => SetBody(BodyKind.Static, false);
    public void SwapBackCollider() => SetBody(BodyKind.Kinematic, true);
}
