namespace Duskfable.Game;

/// <summary>The sword boss: he slashes, leaps past whoever keeps away from him, foot first, and spins when somebody stands too close.</summary>
public class Boss1 : LegacyBoss
{
    private const int BlastHits = 5;
    private const float Close = 2;
    private const float Away = 6;
    private const float SecondsBetweenPounces = 4;
    private const float ShortOfReach = 0.5f;
    private const float SpinSoundDelay = 0.93f;
    private const float SpringSpeed = 16;
    private const float SpringSeconds = 0.35f;

    public BossSkill Slash = new("Attack0"), Pounce = new("Attack1"), Spin = new("Attack2");

    /// <summary>The foot, which knocks down whom it meets.</summary>
    public Entity meleePos;
    /// <summary>All round him, while he spins.</summary>
    public Entity spinBox;
    public AudioClip[] ClipKiemCamDat = [];
    public AudioClip ClipKiemXoay;

    protected override int BlastCost => BlastHits;

    protected override void Created()
    {
        base.Created();
        Learn(Slash, strikes: () => Cut(Slash.reach + 1));
        Learn(Pounce, begins: () => Pounce.wait = SecondsBetweenPounces, dashes: () => meleePos.Active = true);
        Learn(Spin,
            begins: () => CallLater(nameof(KiemXoay), SpinSoundDelay), strikes: () => spinBox.Active = true, dashes: SpringBack,
            sounds: () => Sound(Picker.Any(ClipKiemCamDat)));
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

    /// <summary>With his sword out of the ground again he springs back, or past whoever has driven him to the wall.</summary>
    private void SpringBack()
    {
        var back = MathF.Abs((LooksLeft ? boOutR : boOutL).X - Transform.Position.X);
        Lunge(back > SpringSpeed * SpringSeconds ? -SpringSpeed : SpringSpeed, SpringSeconds);
    }

    /// <summary>At the wall his foot comes down: whoever has leapt over it lands there.</summary>
    protected override void GoOn()
    {
        base.GoOn();
        if (!HasRoom)
            dashTimer = 0;
    }

    protected override void DashEnded() => meleePos.Active = false;

    /// <summary>His sword turns ("xoay").</summary>
    public void KiemXoay() => Sound(ClipKiemXoay);
}
