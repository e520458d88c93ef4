namespace Duskfable.Game;

/// <summary>His second life: all but beaten he sheds his feathers, is whole again, and has three other skills.</summary>
public partial class Enemy_BossZeus
{
    private const int ShareOfPhaseTwo = 10;
    private const int SkillsInTurn = 3;

    /// <summary>He sheds his feathers; nothing hurts him then.</summary>
    public BossSkill TuLac = new("Rung");

    /// <summary>He doesn't fall lower than this in his first life.</summary>
    internal int hpThreadsHold;
    internal bool isPhaseTwo;
    public Entity tuVFX, tuVFX2;
    public ParticleSystem[] tuVFXSystem = [];
    public Material vang;

    private bool IsMoulting => Present == TuLac;
    internal override bool Ignores => base.Ignores || IsMoulting;

    protected override bool Lets(HitKind kind, int damage, HudStyle style = HudStyle.Trang) =>
        base.Lets(kind, damage, style) && !Swallows(damage, style);

    /// <summary>What luck and equipment have made of a blow.</summary>
    public override void TakeDamage(int damage)
    {
        if (!Swallows(damage, HudStyle.Trang))
            base.TakeDamage(damage);
    }

    /// <summary>What equipment adds to an element comes on top: that must not kill him in his first phase, either.</summary>
    public override void TakeDamageEffect(int damage, HudStyle style)
    {
        base.TakeDamageEffect(damage, style);
        if (isPhaseTwo || currentHealth > hpThreadsHold)
            return;
        currentHealth = hpThreadsHold + 1;
        BeginAnew();
    }

    /// <summary>The blow that would all but beat him takes nothing: it only makes him shed his feathers. Until that is over he feels none.</summary>
    private bool Swallows(int damage, HudStyle style)
    {
        if (IsMoulting)
            return true;
        if (damage == 0 || isPhaseTwo || isTuSkillChung || currentHealth - Counted(damage) > hpThreadsHold)
            return false;
        hbar.Alive()?.ShowHpBar();
        ShowNumber(style, damage);
        BeginAnew();
        return true;
    }

    private void BeginAnew()
    {
        BreakOff();
        LetFeathersFall(true);
        Begin(TuLac);
    }

    /// <summary>Ice may have held back the end of his movement.</summary>
    private void BeWhole()
    {
        LetFeathersFall(false);
        currentHealth = maxHealth;
        currentSkill = Rng.Int(0, SkillsInTurn);
        isPhaseTwo = true;
        TurnGold();
        SetLookTarget();
    }

    /// <summary>He trembles, the last feathers fall, he bursts, and stands there in gold.</summary>
    private void Shed()
    {
        switch (currentHit)
        {
            case 0:
                tuVFX.Active = true;
                break;
            case 1:
                LetFeathersFall(false);
                break;
            case 2:
                tuVFX2.Active = true;
                EffectController.Instance.RungDat(Shakes.Strong);
                break;
            default:
                TurnGold();
                break;
        }
    }

    private void LetFeathersFall(bool fall)
    {
        foreach (var feathers in tuVFXSystem)
            feathers.Loop = fall;
    }

    /// <summary>Also what ice and blows give him back. As long as ice holds him one sees the ice.</summary>
    private void TurnGold()
    {
        material = vang;
        if (!isFreeze)
            renderer.Material = vang;
    }
}
