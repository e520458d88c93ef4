namespace Duskfable.Game;

/// <summary>A boss who draws his combos from a list, and shuffles it whenever he has come to its end.</summary>
public abstract class ShufflingBoss : ArenaBoss
{
    /// <summary>He chooses nothing while the hero is more than a unit farther; his plain blow reaches as far.</summary>
    public float attackRange;
    public List<CamChuySkill> skillList = [];

    protected override void Started()
    {
        base.Started();
        MyUtilities.Shuffle(skillList);
    }

    public override void BatDay() => Push();

    protected override void SetReach(bool canBeStruck) => BeSolid(canBeStruck);

    protected override void StrikePlainly() => StrikeAhead(attackRange, knocksDown: false);

    /// <summary>Nothing for an entry that he doesn't know: his list stays there.</summary>
    protected abstract BossSkill? Meant(CamChuySkill entry);

    /// <summary>The entry whose turn it is. One for which the hero is too far away waits for him.</summary>
    protected void BeginDrawn()
    {
        ShuffleAtEnd(skillList);
        if (skillList.Count > 0 && Meant(skillList[currentSkill]) is { } next && TryBegin(next))
            currentSkill++;
    }
}
