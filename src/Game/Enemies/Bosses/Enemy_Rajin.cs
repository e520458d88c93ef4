namespace Duskfable.Game;

/// <summary>
/// The thunder boss: five or three axe blows from up close or in a run, blades that spin in the air, and a fall that splits the ground.
/// After a skill from afar he needs a while for the next.
/// </summary>
public class Enemy_Rajin : ArenaBoss
{
    private const float Closeness = 1;
    private const float KickReach = 4.8f;
    private const float AfterKick = 6.6f;
    private const float SplitAhead = 2;
    private const float Deep = 0.65f;
    private const int LastOfFive = 4;

    public BossSkill Five = new("Combo2") { stopsAtHero = true };
    public BossSkill Wheels = new("Combo3") { stopsAtHero = true };
    public BossSkill Three = new("Combo5") { stopsAtHero = true };
    public BossSkill Fall = new("Skill2") { stopsAtHero = true };

    public Entity[] XoayParticle = [];
    /// <summary>What each blow of the five and of the three hurts; the first of the five is a kick.</summary>
    public Entity[] ofFive = [], ofThree = [];
    /// <summary>Splits the ground; its height in the scene is the split's.</summary>
    public Entity spikes2;
    /// <summary>Round him, while he whirls in the air.</summary>
    public Entity attackCircle;
    public float attackRange;
    public AudioClip xoayRiuAudio, danhVaoDat, xoaytrenKhong, danhVaoDat2, chongChuy, kickAudio;
    public AudioClip[] audioCombo2 = [];

    protected override void Created()
    {
        base.Created();
        Learn(Five, strikes: KickAndChop, sounds: SoundFive);
        Learn(Wheels, strikes: () => XoayParticle[currentHit].Active = true, sounds: () => Sound(xoayRiuAudio, 0.7f));
        Learn(Three, strikes: () => ofThree[currentHit].Active = true, sounds: SoundThree, ends: Rest);
        Learn(Fall, strikes: WhirlAndSplit, sounds: SoundFall, ends: Rest);
    }

    // ---- the choice ----

    public override void ChargeToAttack()
    {
        if (IsHeroWithin(attackRange + Closeness))
            Choose(Five, Wheels);
        else if (IsHeroWithin(attackDistance) && Three.wait <= 0)
            Choose(Three, Fall);
    }

    private void Choose(BossSkill first, BossSkill second)
    {
        KeuAttack();
        Begin(OneOf(first, second));
    }

    private void Rest() => Three.wait = Fall.wait = Pause(Three.pause);

    public override void BatDay() => Push();

    // ---- his axe ----

    private void KickAndChop()
    {
        if (currentHit > 0)
        {
            ofFive[currentHit - 1].Active = true;
            return;
        }
        StrikeAhead(KickReach, knocksDown: false);
        attackRange = AfterKick;
    }

    private void WhirlAndSplit()
    {
        attackCircle.Active = currentHit == 0;
        if (currentHit > 0)
            Call(spikes2, Ahead(SplitAhead, 0) with { Y = spikes2.Transform.Position.Y });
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
        if (currentHit == 0)
            Sound(chongChuy);
        else
            Sound(Picker.Any(audioCombo2), 0.6f);
    }

    private void SoundFall()
    {
        if (currentHit == 0)
            Sound(xoaytrenKhong);
        else
            Sound(danhVaoDat2, pitch: Deep);
    }
}
