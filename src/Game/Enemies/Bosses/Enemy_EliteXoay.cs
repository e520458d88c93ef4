namespace Duskfable.Game;

/// <summary>
/// The elite with the spinning sword ("xoay", to spin). From afar she always goes through the same five skills; up close she cuts, and every
/// third time it is one of the others. Nothing hurts her while she turns.
/// </summary>
public class Enemy_EliteXoay : FencingBoss
{
    private const int CutsBeforeSpecial = 2;
    private const float HitPause = 0.5f;
    private const float Caught = 0.7f;
    private const float LongestRun = 3;
    private const float BeforeCombo = 0.5f;
    private const float Soft = 0.3f;

    private static readonly List<Collider> Touched = [];

    /// <summary>Cuts ("chém"), spins her sword ("xoay kiếm"), and runs at the hero to cut.</summary>
    public BossSkill ComboChem = new("Attack") { turnsAtDashSmall = true }, XoayKiem = new("Skill") { times = 3 }, DashChem = new("Dash");
    public BossSkill Sprint = new("Dash"), KiemBoomeRang = new("Boomerang") { times = 2 };

    public float meleeRange;
    /// <summary>Of her sprint, and of her run at the hero.</summary>
    public float skillDashSpeed;
    public Entity kiemBoomerangPrefab;
    public Transform boomerangGunHead;
    /// <summary>The middle of what spins ("xoay kiếm"), and how far it reaches; in a dash it reaches as far as the other.</summary>
    public Transform colliderXoayKiem;
    public float xoayKiemRaidus, dashSkillRadius;
    /// <summary>The layers on which it hurts.</summary>
    public int BossLayer = Targetlayer;
    public AudioClip[] dashAudio = [], chemAudio = [];
    public AudioClip xoayAudio;

    /// <summary>How far her blade reaches all round her, while she dashes.</summary>
    internal float spin;

    /// <summary>Nothing hurts her ("bất tử", immortal).</summary>
    internal bool isBatTu;
    internal float originDashSpeed;
    /// <summary>Close combos ("chém gần") since the last other skill.</summary>
    internal int maxChemGan;

    private BossSkill[] _special = [];
    /// <summary>Seconds until the hero, or a clone, can be hurt again.</summary>
    private float _hitsHero, _hitsClone;

    protected override void Created()
    {
        base.Created();
        Learn(ComboChem, strikes: () => Cut(meleeRange - 1, knocksDown: false), sounds: SoundCut);
        Learn(XoayKiem,
            repeats: () => { SetLookTarget(); Spin(xoayKiemRaidus); }, opens: SetBatTu, closes: SetHetBatTu, sounds: () => Sound(xoayAudio));
        Learn(Sprint, begins: () => { Spin(dashSkillRadius); steadyPace = skillDashSpeed; }, sounds: SoundDash);
        Learn(KiemBoomeRang, repeats: SetLookTarget, strikes: Ban1MuiTen, sounds: SoundCut);
        Learn(DashChem, begins: () => Spin(dashSkillRadius), course: RunHimDown, sounds: SoundDash, ends: () => Begin(ComboChem));
        _special = [XoayKiem, Sprint, KiemBoomeRang, DashChem];
    }

    protected override bool FreezesInCharge => true;

    /// <summary>Only pets, blasts and perfect dashes find a gap.</summary>
    protected override bool IsSafeFrom(HitKind kind) => isBatTu && kind is not (HitKind.Perfect or HitKind.Bite) || base.IsSafeFrom(kind);

    protected override void Started()
    {
        base.Started();
        originDashSpeed = dashSpeed;
    }

    // ---- the choice ----

    public override void ChargeToAttack()
    {
        if (!IsHeroWithin(attackDistance))
            return;
        KeuAttack();
        if (!IsHeroUpTo(meleeRange))
        {
            maxChemGan = 0;
            BeginNext(XoayKiem, Sprint, KiemBoomeRang, DashChem, KiemBoomeRang);
        }
        else if (maxChemGan < CutsBeforeSpecial)
        {
            maxChemGan++;
            Begin(ComboChem);
        }
        else
        {
            maxChemGan = 0;
            Begin(Picker.Any(_special));
        }
    }

    // ---- out of reach ----

    public void SetBatTu() => isBatTu = true;
    public void SetHetBatTu() => isBatTu = false;

    protected override void Expose()
    {
        base.Expose();
        SetHetBatTu();
    }

    // ---- all round her ----

    private void Spin(float radius)
    {
        spin = radius;
        _hitsHero = 0;
    }

    protected override void DropAttack()
    {
        base.DropAttack();
        spin = 0;
    }

    protected override void DashEnded()
    {
        steadyPace = null;
        if (Present != DashChem)
            spin = 0;
    }

    protected override void PhysicsStep()
    {
        base.PhysicsStep();
        if (dashTimer > 0 && currentHealth > 0 && spin > 0)
            HurtAround(spin);
    }

    private void HurtAround(float radius)
    {
        Touched.Clear();
        Physics.CircleAll(colliderXoayKiem.Position.Flat(), radius, Touched, BossLayer);
        foreach (var collider in Touched)
        {
            if (collider.Tag == GameTags.Player && _hitsHero <= 0)
            {
                Harm.Hero(enemyDamage, Transform.Position.Flat(), this, knocksDown: true);
                _hitsHero = HitPause;
            }
            else if (collider.Tag == GameTags.PlayerClone && _hitsClone <= 0)
            {
                Harm.Clone(collider);
                _hitsClone = HitPause;
            }
        }
    }

    // ---- at the hero ----

    /// <summary>Runs until she has reached him, and cuts. She gives up if he gets away, or she would run for ever.</summary>
    private IEnumerator<Wait> RunHimDown()
    {
        anim.Set(DashChem.movement);
        var end = Time.Now + LongestRun;
        yield return Wait.Until(() => spin == 0 || Time.Now >= end);
        spin = 0;
        yield return Wait.Seconds(BeforeCombo);
    }

    protected override void CoolDown(float delta)
    {
        base.CoolDown(delta);
        if (Present == DashChem && spin > 0 && dashTimer > 0)
            RunAtHero(skillDashSpeed * delta);
        _hitsHero -= delta;
        _hitsClone -= delta;
    }

    private void RunAtHero(float way)
    {
        var place = Transform.Position;
        var x = Hero.Transform.Position.X;
        Transform.Position = place with { X = place.X + Math.Clamp(x - place.X, -way, way) };
        if (MathF.Abs(x - Transform.Position.X) <= Caught)
            spin = dashTimer = 0;
    }

    /// <summary>Her sword flies out and comes home.</summary>
    public void Ban1MuiTen()
    {
        if (EnemyDead || matting)
            return;
        var thrown = Call(kiemBoomerangPrefab, Transform.Position);
        thrown.Transform.Position = boomerangGunHead.Position;
        var box = thrown.Need<EnemyColliderDamage>();
        box.isGoingRight = !LooksLeft;
        box.PlayAudio();
    }

    // ---- how it sounds ----

    private void SoundCut() => Sound(Picker.Any(chemAudio), Soft);
    private void SoundDash() => Sound(Picker.Any(dashAudio));

    /// <summary>On her feet again she is as quick as at first.</summary>
    public override void ResetBreakTu()
    {
        base.ResetBreakTu();
        dashSpeed = originDashSpeed;
    }
}
