namespace Duskfable.Game;

/// <summary>His skills: how he chooses and goes through them, and what their movements call.</summary>
public abstract partial class ArenaBoss
{
    private const float RecoilSpeed = 15;
    private const float RecoilSeconds = 0.4f;
    private const float PushSpeed = 5;
    private const float PushSeconds = 0.25f;

    /// <summary>The lunge with which he strikes after his charge: how fast, and for how long.</summary>
    public (float Speed, float Seconds) lastLunge;

    /// <summary>Half beaten he needs only this share of his cool-downs.</summary>
    public float pauseWhenWeak = 1;

    private readonly List<BossSkill> _skills = [];
    private Routine? _routine;

    /// <summary>The skill that runs. Without one the moments of his movements serve nothing.</summary>
    internal BossSkill? Present { get; set; }

    /// <summary>His place in the order of his skills.</summary>
    internal int currentSkill;

    /// <summary>
    /// Adds a skill to what he can do: what happens as it begins, each time before the movement and when it is over, and at the movement's
    /// moments "Attack", "Dash", "DashSmall", "EnableCollider", "DisableCollider" and "BatAudio". A course of its own takes the place of
    /// showing the movement so many times.
    /// </summary>
    protected void Learn(
        BossSkill skill, Action? begins = null, Action? repeats = null, Action? ends = null, Action? strikes = null, Action? dashes = null,
        Action? steps = null, Action? opens = null, Action? closes = null, Action? sounds = null, Func<IEnumerator<Wait>>? course = null)
    {
        _skills.Add(skill);
        (skill.begins, skill.repeats, skill.ends, skill.course) = (begins, repeats, ends, course);
        (skill.strikes, skill.dashes, skill.steps, skill.opens, skill.closes, skill.sounds) = (strikes, dashes, steps, opens, closes, sounds);
    }

    protected override void CoolDown(float delta)
    {
        foreach (var skill in _skills)
            skill.wait -= delta;
    }

    protected override void DropAttack()
    {
        base.DropAttack();
        Present = null;
        Expose();
    }

    // ---- the choice ----

    /// <summary>Begins it if he can do it again and the hero is near enough.</summary>
    protected bool TryBegin(BossSkill skill)
    {
        if (skill.wait > 0 || !IsHeroWithin(skill.reach))
            return false;
        Begin(skill);
        return true;
    }

    /// <summary>Goes through his skills in this order. One for which the hero is too far away waits for him.</summary>
    protected void BeginNext(params ReadOnlySpan<BossSkill> order)
    {
        if (TryBegin(order[currentSkill % order.Length]))
            currentSkill++;
    }

    /// <summary>Who has no order of his own shuffles his skills whenever he has come to the end of them.</summary>
    protected void ShuffleAtEnd<T>(IList<T> skills)
    {
        if (currentSkill < skills.Count)
            return;
        MyUtilities.Shuffle(skills);
        currentSkill = 0;
    }

    /// <summary>Now the one, now the other; 0 stands for the first.</summary>
    protected void BeginInTurn(ref int next, BossSkill first, BossSkill second)
    {
        Begin(next == 0 ? first : second);
        next = 1 - next;
    }

    protected static BossSkill OneOf(BossSkill first, BossSkill second) => Rng.Int(0, 2) == 0 ? first : second;

    /// <summary>The second half of a fight is harder than the first.</summary>
    protected bool IsHalfBeaten => currentHealth < maxHealth / 2;

    /// <summary>A cool-down, which can be shorter then.</summary>
    protected float Pause(float seconds) => IsHalfBeaten ? seconds * pauseWhenWeak : seconds;

    // ---- one skill ----

    protected void Begin(BossSkill skill) => Begin(Use(skill));

    /// <summary>Whoever has fallen begins nothing more.</summary>
    protected void Begin(IEnumerator<Wait> skill)
    {
        if (currentHealth > 0)
            _routine = Run(skill);
    }

    /// <summary>For one that a movement calls: it takes the place of the one that runs. Whoever gathers power or has fallen hears nothing.</summary>
    protected void BeginAtOnce(BossSkill skill)
    {
        if (Ignores)
            return;
        BreakOff();
        Begin(skill);
    }

    /// <summary>Ends what he is doing, wherever he is in it.</summary>
    protected void BreakOff()
    {
        if (_routine is not null)
            Stop(_routine);
        DropAttack();
    }

    private IEnumerator<Wait> Use(BossSkill skill)
    {
        currentHit = 0;
        Present = skill;
        attacking = true;
        anim.Set("isAttack", true);
        skill.begins?.Invoke();
        for (var steps = skill.course?.Invoke() ?? Show(skill); steps.MoveNext();)
            yield return steps.Current;
        EndAttack();
        Present = null;
        Expose();
        Optional.Hide(skill.box);
        if (skill.pause > 0)
            skill.wait = Pause(skill.pause);
        skill.ends?.Invoke();
    }

    private IEnumerator<Wait> Show(BossSkill skill)
    {
        for (var left = skill.times; left > 0; left--)
        {
            skill.repeats?.Invoke();
            anim.Set(skill.movement);
            yield return Wait.Seconds(skill.seconds);
        }
    }

    // ---- what his movements call ----

    public void Attack()
    {
        if (Present is null)
            StrikePlainly();
        else
            Present.strikes?.Invoke();
        currentHit++;
    }

    /// <summary>A blow outside all skills.</summary>
    protected virtual void StrikePlainly() { }

    public void Dash()
    {
        if (Present is not { } skill)
            return;
        if (skill.turnsAtDash && TurnsNow)
            SetLookTargetBoss();
        Go(skill.dash, skill.stopsAtHero);
        skill.dashes?.Invoke();
    }

    /// <summary>Not every dash of a skill that turns him to the hero needs to do so.</summary>
    protected virtual bool TurnsNow => true;

    public virtual void DashSmall()
    {
        if (Present is not { } skill)
            return;
        if (skill.turnsAtDashSmall)
            SetLookTargetBoss();
        Go(skill.dashSmall, skill.stopsAtHero);
        skill.steps?.Invoke();
    }

    protected void Go((float Speed, float Seconds) way, bool stopsAtHero)
    {
        if (way.Seconds > 0)
            Lunge(way.Speed * (stopsAtHero ? LungeSide : 1), way.Seconds);
    }

    public virtual void OnColliderDamage()
    {
        Optional.Show(Present?.box);
        Present?.opens?.Invoke();
    }

    public virtual void OffColliderDamage()
    {
        Optional.Hide(Present?.box);
        Present?.closes?.Invoke();
    }

    /// <summary>Each blow is heard as it falls.</summary>
    public void BatAudioAnim() => Present?.sounds?.Invoke();

    public virtual void SetLookTarget() => SetLookTargetBoss();
    public virtual void SkillTuDash() => Go(lastLunge, stopsAtHero: false);

    // The same moments, as an enemy's relay names them.
    public virtual void Chem() => Attack();
    public void QuaiDash() => Dash();
    public void QuaiDashSmall() => DashSmall();
    public void EnableCollider() => OnColliderDamage();
    public void DisableCollider() => OffColliderDamage();
    public void BatAudioWalk() => BatAudioAnim();

    /// <summary>Thrown back ("ngả ngửa"), and forwards.</summary>
    public void NgaNgua() => Lunge(-RecoilSpeed, RecoilSeconds);
    public void NgaNguaSau() => Lunge(RecoilSpeed, RecoilSeconds);

    /// <summary>The hero's parry leaves most unmoved; those who answer it <see cref="Push"/> on.</summary>
    public virtual void BatDay() { }
    protected void Push() => Lunge(PushSpeed, PushSeconds);
}
