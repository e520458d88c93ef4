namespace Duskfable.Game;

/// <summary>The sword boss: he slashes, leaps past whoever keeps away from him, foot first, and spins when somebody stands too close.</summary>
public class Boss1 : LegacyBoss
{
    private const int BlastHits = 5;
    private const float Close = 2;
    private const float Away = 6;
    private const float SecondsBetweenPounces = 4;
    private const float ShortOfReach = 0.5f;

    public BossSkill Slash = new("Attack0"), Pounce = new("Attack1"), Spin = new("Attack2") { reach = 2 };

    /// <summary>The foot, which throws down whom it meets.</summary>
    public Transform meleePos;
    /// <summary>What hurts there; without it he only throws people down.</summary>
    public Entity? kickBox;
    /// <summary>What hurts all round him while he spins; without it he strikes ahead.</summary>
    public Entity? spinBox;
    public AudioClip[] ClipKiemCamDat = [];
    public AudioClip ClipKiemXoay;
    /// <summary>Seconds from the beginning of a spin until his sword is heard.</summary>
    public float spinSoundDelay = 0.5f;

    private bool _kicks;

    protected override int BlastCost => BlastHits;

    protected override void Created()
    {
        base.Created();
        Learn(Slash, strikes: Chem);
        Learn(Pounce, begins: () => Pounce.wait = SecondsBetweenPounces, dashes: PutFootForward, ends: ForgetSkills);
        Learn(Spin, begins: () => CallLater(nameof(KiemXoay), spinSoundDelay), strikes: Chem, dashes: SpringBack, sounds: KiemCamDat);
    }

    public override void ChargeToAttack()
    {
        var away = MathF.Abs(Hero.Transform.Position.X - Transform.Position.X);
        var skill = away <= Close ? Spin : away > Away && Pounce.wait <= 0 ? Pounce : Slash;
        if (skill != Spin && !SeesTarget(skill.reach - ShortOfReach))
            return;
        KeuAttack();
        Begin(skill);
    }

    // ---- what his movements call ----

    public override void Chem()
    {
        if (Present == Spin && spinBox is not null)
            spinBox.Active = true;
        else
            base.Chem();
    }

    /// <summary>The trace of a cut.</summary>
    public void ChemFx() => Optional.Show(Slash.box);

    /// <summary>He flies, foot first.</summary>
    public void Kick() => Dash();

    private void PutFootForward()
    {
        _kicks = true;
        Optional.Show(kickBox);
    }

    /// <summary>With his sword out of the ground again he may spring back, or past whoever has driven him to the wall.</summary>
    private void SpringBack()
    {
        var back = MathF.Abs((LooksLeft ? boOutR : boOutL).X - Transform.Position.X);
        if (back <= -currentSpeed * dashTimer)
            currentSpeed = -currentSpeed;
    }

    /// <summary>His sword stays in the ground ("kiếm cắm đất").</summary>
    public void KiemCamDat() => Sound(Picker.Any(ClipKiemCamDat));

    /// <summary>It turns ("xoay").</summary>
    public void KiemXoay() => Sound(ClipKiemXoay);

    // ---- his kick ----

    public override void AttackingUpdate()
    {
        if (_kicks && kickBox is null)
            Boot(meleePos);
    }

    protected override void ForgetSkills() => _kicks = false;

    /// <summary>At the wall his foot comes down: whoever has leapt over it lands there.</summary>
    protected override void GoOn()
    {
        base.GoOn();
        if (!HasRoom)
            dashTimer = 0;
    }

    protected override void DashEnded() => Optional.Hide(kickBox);
}
