namespace Duskfable.Game;

/// <summary>The sword boss: he slashes, leaps past whoever keeps away from him, foot first, and spins when somebody stands too close.</summary>
public class Boss1 : LegacyBoss
{
    private const int Slash = 0;
    private const int Pounce = 1;
    private const int Spin = 2;
    private const int BlastHits = 5;
    private const float Close = 2;
    private const float Away = 6;
    private const float SecondsBetweenPounces = 4;
    private const float ShortOfReach = 0.5f;
    private const float SpinSoundDelay = 0.5f;
    private const float SpringSpeed = 16;
    private const float SpringSeconds = 0.35f;

    public float KickSpeed = 9;
    /// <summary>Physics steps for which he flies.</summary>
    public int kickFameOrigin = 150;
    public bool kicking;
    /// <summary>Seconds until he may leap again.</summary>
    public float att1Cooldown;
    /// <summary>The foot, which knocks down whom it meets.</summary>
    public EnemyColliderDamage meleePos;
    /// <summary>The trace of a cut.</summary>
    public Entity ChemFxObj;
    /// <summary>All round him, while he spins.</summary>
    public Entity spinBox;
    public AudioClip[] ClipKiemCamDat = [];
    public AudioClip ClipKiemXoay;

    /// <summary>A leap makes his sword no longer.</summary>
    protected override float BladeReach => attackStyle == Pounce ? attackDistance[Slash] : base.BladeReach;

    public override void ChargeToAttack()
    {
        var away = MathF.Abs(Hero.Transform.Position.X - Transform.Position.X);
        attackStyle = away <= Close ? Spin : away > Away && Time.Now > att1Cooldown ? Pounce : Slash;
        if (attackStyle != Spin && !SeesHero(attackDistance[attackStyle] - ShortOfReach))
            return;
        if (attackStyle == Pounce)
            att1Cooldown = Time.Now + SecondsBetweenPounces;
        if (attackStyle == Spin)
            CallLater(nameof(KiemXoay), SpinSoundDelay);
        KeuAttack();
        Begin(UseStyle());
    }

    // ---- what his movements call ----

    public override void Chem()
    {
        if (attackStyle != Spin)
            base.Chem();
        else
            spinBox.Active = true;
    }

    public void ChemFx() => ChemFxObj.Active = true;

    public void Kick()
    {
        // With his sword out of the ground again he springs back, or past whoever has driven him to the wall.
        if (attackStyle == Spin)
        {
            var back = MathF.Abs((LooksLeft ? boOutR : boOutL).X - Transform.Position.X);
            Lunge(back > SpringSpeed * SpringSeconds ? -SpringSpeed : SpringSpeed, SpringSeconds);
            return;
        }
        kicking = true;
        meleePos.Entity.Active = true;
        Lunge(KickSpeed, kickFameOrigin * Time.StepDelta);
    }

    protected override void DashEnded() => ForgetSkills();

    protected override void ForgetSkills()
    {
        kicking = false;
        meleePos.SetDisable();
    }

    /// <summary>His sword stays in the ground ("kiếm cắm đất").</summary>
    public void KiemCamDat() => Sound(Picker.Any(ClipKiemCamDat));

    /// <summary>It turns ("xoay").</summary>
    public void KiemXoay() => Sound(ClipKiemXoay);

    /// <summary>A blast costs him as much as a blade. One that kills him tears at his body, and a later one leaves nothing of that.</summary>
    public override void Exp()
    {
        Take(BlastHits);
        if (currentHealth > 0)
            return;
        EffectController.Instance.ToeThit(Transform.Position.X, Transform.Position.Y);
        if (EnemyDead)
            DespawnDelay();
    }
}
