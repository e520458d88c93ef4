namespace Duskfable.Game;

/// <summary>
/// What the arena bosses share: the entrance, the great bar that fills before they wake, one skill at a time, the hooks of the charge, and a
/// death that folds up. Which messages of its movements a boss answers he says himself, in a line
/// each (<c>public void NgaNgua() => Recoil();</c>): whoever doesn't know one must not react to it.
/// </summary>
public abstract partial class ArenaBoss : Striker
{
    private const float BarStep = 0.04f;
    private const float RecoilSpeed = 15;
    private const float RecoilSeconds = 0.4f;
    private const float OneLeap = 3.8f;
    private const float HeadReach = 1.4f;
    private const float PushSpeed = 5;
    private const float PushSeconds = 0.25f;
    private const float LiesSeconds = 2.4f;
    private const float FoldSeconds = 0.45f;
    private const float PauseWhenWeak = 0.6f;

    /// <summary>The skill he has chosen; what the numbers mean is the boss's own.</summary>
    public int currentSkill;
    /// <summary>The skill that was started last.</summary>
    public Routine? couroutine;
    public Transform attackPoint;
    public Entity bossCollider;
    /// <summary>His cry when he appears ("xuất hiện").</summary>
    public AudioClip[] audioClipAppear = [];
    /// <summary>Seconds before his bar begins to fill, in which he comes in and his name is read.</summary>
    public float entranceSeconds;

    /// <summary>The fight has begun, and he knows where it ends.</summary>
    private bool _knowsArena;

    protected ArenaBoss() => hardMofeLife = 40;

    // ---- how a boss differs ----

    /// <summary>His body stays where it has fallen.</summary>
    protected virtual bool LiesThere => false;

    // ---- life ----

    protected override void Enabled()
    {
        _knowsArena = _hasGathered = false;
        base.Enabled();
        MySpriteOBJ.Transform.Scale = Vector3.One;
    }

    protected override void Started()
    {
        base.Started();
        SetLookTargetBoss();
        Appear();
    }

    protected virtual void Appear() => Run(ComeIn());

    private IEnumerator<Wait> ComeIn()
    {
        yield return Wait.For(Run(Present()));
        yield return Wait.For(Run(TangThanhMauCoroutine(thanhMauToBoss, BarStep, BeginFight)));
    }

    /// <summary>How he shows himself.</summary>
    protected virtual IEnumerator<Wait> Present()
    {
        // Every enemy stands frozen for a moment after it has appeared; he has an entrance to play.
        SetAnimatorSpeed(1);
        anim.Set("Appear");
        Cry(audioClipAppear);
        yield return Wait.Seconds(entranceSeconds);
    }

    /// <summary>By now his arena is shut.</summary>
    private void BeginFight()
    {
        FindBoder();
        _knowsArena = true;
        SetupTarget(Transform.Position.Flat());
        isEnemyWaitUpdate = false;
    }

    /// <summary>When somebody has fallen the gate lets him in again: the arena is no larger for that.</summary>
    public override void FindBoder()
    {
        if (!_knowsArena)
            base.FindBoder();
    }

    public override void DieDifferent()
    {
        base.DieDifferent();
        if (!LiesThere)
            Run(FoldUp());
    }

    private IEnumerator<Wait> FoldUp()
    {
        yield return Wait.Seconds(LiesSeconds);
        for (var left = FoldSeconds; left > 0; left -= Time.Delta)
        {
            MySpriteOBJ.Transform.Scale = new Vector3(1, left / FoldSeconds, 1);
            yield return Wait.Frame;
        }
        MySpriteOBJ.Transform.Scale = Vector3.Zero;
    }

    protected override void Frame()
    {
        base.Frame();
        if (isTuSkillChung)
            ShowCharge();
    }

    // ---- dashes ----

    /// <summary>Seen from his feet: the border is a point on the ground.</summary>
    protected override bool HasRoom => IsFree(LooksLeft ? boOutL : boOutR);

    protected bool IsFree(Vector2 border) => SquareTo(border) >= StopMargin * StopMargin;

    /// <summary>How far the present dash carries him in this time.</summary>
    public float WayWithin(float seconds) => Math.Clamp(dashTimer, 0, seconds) * DashPace;

    /// <summary>Of his feet, while he leaps.</summary>
    public float HeightOverGround => MySpriteOBJ.Transform.Position.Y - boOutL.Y;

    /// <summary>A lunge at the hero. He doesn't run past whoever stands at his feet.</summary>
    protected void StepAtHero(float speed, float seconds) => Lunge(speed * LungeSide, seconds);

    /// <summary>1 for a lunge forwards, 0 for none, -1 for a step back.</summary>
    public int LungeSide => MathF.Abs(Hero.Transform.Position.X - Transform.Position.X) >= enemyCollider.Bounds.Size.X / 2 ? 1 : StepsBack ? -1 : 0;

    /// <summary>Teeth and claws don't reach whoever stands beneath them: so these step back.</summary>
    protected virtual bool StepsBack => false;

    /// <summary>Dashes as the skill that runs says; where none does, he stays.</summary>
    protected void DashAs(params ReadOnlySpan<(bool Runs, float Speed, float Seconds)> skills)
    {
        foreach (var (runs, speed, seconds) in skills)
            if (runs)
            {
                StepAtHero(speed, seconds);
                return;
            }
    }

    /// <summary>Thrown back ("ngả ngửa"); forwards; and a push after the hero's parry.</summary>
    protected void Recoil() => Lunge(-RecoilSpeed, RecoilSeconds);
    protected void RecoilForwards() => Lunge(RecoilSpeed, RecoilSeconds);
    protected void Push() => Lunge(PushSpeed, PushSeconds);

    /// <summary>Makes him a body that nothing moves or meets, and back.</summary>
    protected void SetBody(BodyKind kind, bool solid)
    {
        myRigid!.Kind = kind;
        enemyCollider.Running = solid;
    }

    // ---- skills ----

    public bool IsHeroOnLeft => Hero.Transform.Position.X < Transform.Position.X;

    /// <summary>Higher than one leap, or where a blade reaches his head from above.</summary>
    public bool IsHeroOverhead => Hero.Transform.Position.Y > Transform.Position.Y + Math.Min(OneLeap, yOffSetHudHP - HeadReach);

    /// <summary>Squared, like all distances by which he chooses.</summary>
    protected float SquareToHero => SquareTo(Hero.Transform.Position.Flat());

    protected bool IsHeroWithin(float distance) => SquareToHero < distance * distance;

    private float SquareTo(Vector2 place) => MyUtilities.DistanceVector2(Transform.Position.Flat(), place);

    /// <summary>The second half of a fight is harder than the first.</summary>
    protected bool IsHalfBeaten => currentHealth < maxHealth / 2;

    /// <summary>A cool-down, which is shorter then.</summary>
    protected float Pause(float seconds) => IsHalfBeaten ? seconds * PauseWhenWeak : seconds;

    /// <summary>What he does several times he then does once more.</summary>
    protected int Often(int times) => IsHalfBeaten ? times + 1 : times;

    /// <summary>Who goes through a list of skills shuffles it whenever he has come to its end.</summary>
    protected void ShuffleAtEnd<T>(List<T> skills)
    {
        if (currentSkill < skills.Count)
            return;
        MyUtilities.Shuffle(skills);
        currentSkill = 0;
    }

    protected void Begin(IEnumerator<Wait> skill) => couroutine = Run(skill);

    /// <summary>An attack with a mark that is set while it runs: by that his movements' moments know what they serve.</summary>
    protected IEnumerator<Wait> Skill(string trigger, float seconds, Action<bool> mark, Action? end = null)
    {
        mark(true);
        return Attack(trigger, seconds, () =>
        {
            mark(false);
            end?.Invoke();
        });
    }

    /// <summary>The same movement several times in one skill.</summary>
    protected IEnumerator<Wait> Series(string trigger, int times, float seconds, Action? before = null, Action? end = null)
    {
        attacking = true;
        anim.Set("isAttack", true);
        for (var i = 0; i < times; i++)
        {
            before?.Invoke();
            anim.Set(trigger);
            yield return Wait.Seconds(seconds);
        }
        EndAttack();
        end?.Invoke();
    }
}
