namespace Duskfable.Game;

/// <summary>
/// The thunder boss: five or three axe blows from up close or in a run, blades that spin in the air, and a fall that splits the ground.
/// After a skill from afar he needs a while for the next.
/// </summary>
public class Enemy_Rajin : ArenaBoss
{
    private const float Closeness = 1;
    private const float KickReach = 4.8f;
    private const float ReachAfterKick = 6.6f;
    /// <summary>The last blow of the first combo is also the first of the second.</summary>
    private const int Shared = 3;
    private const float SplitAhead = 2;
    private const float SplitDepth = 5;
    private const float Deep = 0.65f;
    private const int LastOfFive = 4;

    public BossSkill Combo2 = new("Combo2") { turnsAtDash = true };
    public BossSkill Combo3 = new("Combo3");
    /// <summary>After this or <see cref="Skill2"/> both need its pause.</summary>
    public BossSkill Combo5 = new("Combo5") { turnsAtDashSmall = true, pause = 4 };
    public BossSkill Skill2 = new("Skill2");

    public Entity[] XoayParticle = [];
    /// <summary>The boxes of his blows, and for each blow where its box is and how it is turned: the four after the kick, and then two more.</summary>
    public Entity[] slash = [];
    public Vector3[] positions = [], angles = [];
    /// <summary>Splits the ground; its height in the scene is the split's.</summary>
    public Entity spikes2;
    /// <summary>Round him, while he whirls in the air, and the point that it goes with.</summary>
    public Entity attackCircle, rootx;
    public float attackRange;
    public AudioClip xoayRiuAudio, danhVaoDat, xoaytrenKhong, danhVaoDat2, chongChuy, kickAudio;
    public AudioClip[] audioCombo2 = [];

    /// <summary>In the present three blows he has been heard planting his axe.</summary>
    private bool _isPlanted;

    protected override void Created()
    {
        base.Created();
        Learn(Combo2, strikes: KickAndChop, sounds: SoundFive);
        Learn(Combo3, strikes: () => XoayParticle[currentHit].Active = true, sounds: () => Sound(xoayRiuAudio, 0.7f));
        Learn(Combo5, begins: () => _isPlanted = false, strikes: () => Chop(currentHit, currentHit + Shared), sounds: SoundThree, ends: Rest);
        Learn(Skill2, strikes: WhirlAndSplit, sounds: SoundFall, ends: Rest);
    }

    protected override void LateFrame() => attackCircle.Transform.Position = rootx.Transform.Position;

    // ---- the choice ----

    public override void ChargeToAttack()
    {
        if (IsHeroWithin(attackRange + Closeness))
            Choose(Combo2, Combo3);
        else if (IsHeroWithin(attackDistance) && Combo5.wait <= 0)
            Choose(Combo5, Skill2);
    }

    private void Choose(BossSkill first, BossSkill second)
    {
        KeuAttack();
        Begin(OneOf(first, second));
    }

    private void Rest() => Combo5.wait = Skill2.wait = Pause(Combo5.pause);

    public override void BatDay() => Push();

    // ---- his axe ----

    private void KickAndChop()
    {
        if (currentHit > 0)
        {
            Chop(currentHit - 1, currentHit - 1);
            return;
        }
        StrikeAhead(KickReach, knocksDown: false);
        attackRange = ReachAfterKick;
    }

    private void Chop(int box, int blow)
    {
        Place(slash[box], positions, angles, blow);
        slash[box].Active = true;
    }

    private void WhirlAndSplit()
    {
        attackCircle.Active = currentHit == 0;
        if (currentHit > 0)
            Call(spikes2, Ahead(SplitAhead, 0) with { Y = spikes2.Transform.Position.Y, Z = SplitDepth });
    }

    // ---- how it sounds ----

    private void SoundFive()
    {
        Log.Info(currentHit.ToString(), this);
        if (currentHit == 0)
            Sound(kickAudio);
        else if (currentHit == LastOfFive)
            Sound(danhVaoDat, pitch: Deep);
        else
            Sound(Picker.Any(audioCombo2), 0.4f);
    }

    private void SoundThree()
    {
        if (currentHit > 0)
            Sound(Picker.Any(audioCombo2), 0.6f);
        else if (_isPlanted)
            Sound(danhVaoDat, pitch: Deep);
        else
            Sound(chongChuy);
        _isPlanted |= currentHit == 0;
    }

    private void SoundFall()
    {
        if (currentHit == 0)
            Sound(xoaytrenKhong);
        else
            Sound(danhVaoDat2, pitch: Deep);
    }
}
