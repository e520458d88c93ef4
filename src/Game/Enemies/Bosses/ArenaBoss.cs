namespace Duskfable.Game;

/// <summary>
/// What the arena bosses share: the entrance, the great bar that fills before they wake, dashes that end at the arena's border, one skill at
/// a time, the hooks of the charge, and a death that folds up. Which messages of its movements a boss answers he says himself, in a line
/// each (<c>public void NgaNgua() => Recoil();</c>): whoever doesn't know one must not react to it.
/// </summary>
public abstract class ArenaBoss : EnemyGround
{
    private const float BarStep = 0.04f, MostStep = 1;
    private const float RecoilSpeed = 15, RecoilSeconds = 0.4f, PushSpeed = 5, PushSeconds = 0.25f;
    private const float LiesSeconds = 2.4f, FoldSeconds = 0.45f, PauseWhenWeak = 0.6f;

    /// <summary>A dash moves him while there is time left; a negative speed goes backwards.</summary>
    public float dashTimer, currentSpeed;
    /// <summary>Where his choice of skills stands; what the numbers mean is the boss's own.</summary>
    public int currentSkill;
    /// <summary>How often the movement of the running skill has called "Attack".</summary>
    public int currentHit;
    /// <summary>The skill that was started last.</summary>
    public Routine? couroutine;
    public Transform attackPoint;
    public int bossMask = GameLayers.Sight;
    public Entity bossCollider;
    public Image skillChargeBar, thanhMauToBoss;
    public Entity SkillChargeBarObject;
    /// <summary>His cry when he appears ("xuất hiện").</summary>
    public AudioClip[] audioClipAppear = [];
    /// <summary>Before the bar begins to fill: he comes in, and his name is read.</summary>
    public float entranceSeconds;

    // ---- how a boss differs ----

    /// <summary>So far from the border his dashes end.</summary>
    protected virtual float Margin => 1.5f;

    /// <summary>Some freeze while they charge; the others go on moving.</summary>
    protected virtual bool FreezesInCharge => false;

    /// <summary>At the end of a charge most strike ("Execute").</summary>
    protected virtual bool StrikesAfterCharge => true;

    /// <summary>Some can be hurt as soon as their charge is broken, the others when they have got up again.</summary>
    protected virtual bool OpenWhenBroken => false;

    /// <summary>His body stays where it has fallen.</summary>
    protected virtual bool LiesThere => false;

    /// <summary>His own cool-downs, as long as he lives and isn't frozen.</summary>
    protected virtual void CoolDown(float delta) { }

    protected virtual void DashEnded() { }

    /// <summary>A charge begins: whatever skill was under way is forgotten, and its boxes are hidden.</summary>
    protected virtual void ForgetSkills() { }

    // ---- life ----

    protected override void Enabled()
    {
        base.Enabled();
        MySpriteOBJ.Transform.Scale = Vector3.One;
    }

    protected override void Started()
    {
        base.Started();
        foreach (var box in Entity.GetAllDown<EnemyColliderDamage>(withInactive: true))
            Arm(box);
        SetLookTargetBoss();
        Appear();
    }

    protected virtual void Appear() => Run(ComeIn());

    private IEnumerator<Wait> ComeIn()
    {
        // Every enemy stands frozen for a moment after it has appeared; he has an entrance to play.
        SetAnimatorSpeed(1);
        anim.Set("Appear");
        Cry(audioClipAppear);
        yield return Wait.Seconds(entranceSeconds);
        yield return Wait.For(Run(TangThanhMauCoroutine(thanhMauToBoss, BarStep, BeginFight)));
    }

    /// <summary>By now his arena is shut.</summary>
    private void BeginFight()
    {
        FindBoder();
        SetupTarget(Transform.Position.Flat());
        isEnemyWaitUpdate = false;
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

    // ---- each frame ----

    protected override void Frame()
    {
        base.Frame();
        if (isTuSkillChung)
        {
            tuTimer -= Time.Delta;
            skillChargeBar.Fill = 1 - tuTimer / thoiGianTuSkillCuaBoss;
        }
        if (currentHealth <= 0 || freezeTimer > 0 || timeAfterFreeze > 0)
            return;
        if (dashTimer > 0)
        {
            Dashes();
            dashTimer -= Time.Delta;
            if (dashTimer <= 0)
                DashEnded();
        }
        CoolDown(Time.Delta);
    }

    /// <summary>One frame of a dash. Only the border ahead holds him back.</summary>
    protected virtual void Dashes()
    {
        if (IsFree(LooksLeft ? boOutL : boOutR))
            MoveAlong(dir, DashPace);
    }

    /// <summary>He is still the margin away from a border.</summary>
    protected bool IsFree(Vector2 border) => SquareTo(border) >= Margin * Margin;

    protected void MoveAlong(Vector2 way, float speed) =>
        Transform.Position = (Transform.Position.Flat() + way * Math.Min(MostStep, speed * Time.Delta)).Deep();

    // ---- dashes ----

    /// <summary>How far the present dash still carries him.</summary>
    public float WayLeft => dashTimer > 0 ? dashTimer * DashPace : 0;

    /// <summary>Of his feet, while he leaps.</summary>
    public float HeightOverGround => MySpriteOBJ.Transform.Position.Y - boOutL.Y;

    protected virtual float DashPace => currentSpeed;

    protected virtual void StartDash(float speed, float seconds)
    {
        currentSpeed = speed;
        dashTimer = seconds;
    }

    /// <summary>Thrown back ("ngả ngửa"); forwards; and a push after the hero's parry.</summary>
    protected void Recoil() => StartDash(-RecoilSpeed, RecoilSeconds);
    protected void RecoilForwards() => StartDash(RecoilSpeed, RecoilSeconds);
    protected void Push() => StartDash(PushSpeed, PushSeconds);

    /// <summary>For a while nothing moves or meets him.</summary>
    protected void SetBody(BodyKind kind, bool solid)
    {
        myRigid!.Kind = kind;
        enemyCollider.Running = solid;
    }

    // ---- skills ----

    /// <summary>Squared, like all distances by which he chooses.</summary>
    protected float SquareToHero => SquareTo(player.Position.Flat());

    protected bool IsHeroWithin(float distance) => SquareToHero < distance * distance;

    private float SquareTo(Vector2 place) => MyUtilities.DistanceVector2(Transform.Position.Flat(), place);

    /// <summary>The second half of a fight is harder than the first.</summary>
    protected bool IsHalfBeaten => currentHealth < maxHealth / 2;

    /// <summary>A cool-down, which is shorter then.</summary>
    protected float Pause(float seconds) => IsHalfBeaten ? seconds * PauseWhenWeak : seconds;

    protected void Begin(IEnumerator<Wait> skill) => couroutine = Run(skill);

    /// <summary>A skill lasts its time; what happens in between, its movement calls.</summary>
    protected IEnumerator<Wait> Skill(string trigger, float seconds, Action? end = null)
    {
        currentHit = 0;
        attacking = true;
        anim.Set("isAttack", true);
        anim.Set(trigger);
        yield return Wait.Seconds(seconds);
        EndAttack();
        end?.Invoke();
    }

    /// <summary>The same, with a mark that is set while it runs: by that his movements' moments know what they serve.</summary>
    protected IEnumerator<Wait> Skill(string trigger, float seconds, Action<bool> mark, Action? end = null)
    {
        mark(true);
        return Skill(trigger, seconds, () =>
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

    /// <summary>Hurts whoever stands ahead, as far as that.</summary>
    protected void StrikeAhead(float reach, bool knocksDown)
    {
        hit = Physics.Ray(attackPoint.Position.Flat(), dir, reach, bossMask);
        if (hit.Collider is { Tag: GameTags.Player })
            Harm.Hero(enemyDamage, Transform.Position.Flat(), this, knocksDown);
        else if (hit.Collider is { Tag: GameTags.PlayerClone } clone)
            Harm.Clone(clone);
    }

    /// <summary>A box hurts in his name.</summary>
    protected EnemyColliderDamage Arm(EnemyColliderDamage box)
    {
        box.damage = enemyDamage;
        box.enemyBase = this;
        return box;
    }

    /// <summary>Calls something out of the pool that hurts in his name.</summary>
    protected Entity Call(Entity template, Vector3 place)
    {
        var thing = Pool.Spawn(template, place);
        Arm(thing.GetDown<EnemyColliderDamage>(withInactive: true)!);
        return thing;
    }

    /// <summary>Throws something in a high arc at the ground under the hero, or so far beside him.</summary>
    protected ParabolaBullet Toss(Entity template, Vector3 from, float beside, int groundMask)
    {
        const float deepest = 100;
        var hero = player.Position;
        var ground = Physics.Ray(hero.Flat(), new Vector2(0, -1), deepest, groundMask);
        var thrown = Pool.Spawn(template, from, Quaternion.Identity).Need<ParabolaBullet>();
        thrown.damage = enemyDamage;
        thrown.enemyBase = this;
        thrown.TestTot(from, new Vector3(hero.X + beside, ground.Found ? ground.Point.Y : hero.Y - 1, 0));
        thrown.Transform.LocalAngles = Facing;
        return thrown;
    }

    /// <summary>A thrust into the ground, from which a wave runs ahead.</summary>
    protected void LetWaveRun(Entity wave, Transform from, Entity thrust)
    {
        wave.Transform.Angles = LooksLeft ? LeftEulerAngles : RightEulerAngles;
        wave.Transform.Position = from.Position;
        wave.Active = thrust.Active = true;
        EffectController.Instance.RungDat(Shakes.Light);
    }

    /// <summary>What he lets fly hurts in his name, too.</summary>
    protected Entity Own(Entity shot)
    {
        var weapon = shot.Need<EnemyShot>();
        (weapon.damage, weapon.enemyBase) = (enemyDamage, this);
        return shot;
    }

    /// <summary>Turns the place from which he shoots, and the warning that hangs there.</summary>
    protected static void Aim(Transform muzzle, Vector3 goal)
    {
        var way = goal - muzzle.Position;
        muzzle.LocalAngles = new Vector3(0, 0, MathHelper.ToDegrees(MathF.Atan2(way.Y, MathF.Abs(way.X))));
    }

    /// <summary>Lets a shot fly ahead, so many degrees upwards.</summary>
    protected void Loose(Entity shot, Vector3 from, float angle) =>
        Own(Pool.Spawn(shot, from, Quaternion.Identity)).Transform.Angles = new Vector3(0, LooksLeft ? 180 : 0, angle);

    /// <summary>So far ahead of him, and so high above his root.</summary>
    protected Vector3 Ahead(float x, float y) => Transform.Position + new Vector3(LooksLeft ? -x : x, y, 0);

    /// <summary>A place on his ground; one at a border or behind it is moved so far inside.</summary>
    protected float Inside(float x, float by) => x <= boOutL.X ? boOutL.X + by : x >= boOutR.X ? boOutR.X - by : x;

    /// <summary>What faces right as it is drawn looks the way he does.</summary>
    protected Vector3 Facing => new(0, LooksLeft ? 180 : 0, 0);

    // ---- the great bar ----

    public override void TakeDamage(int damage)
    {
        base.TakeDamage(damage);
        ShowHealth();
    }

    public override void TakeDamageEffect(int damage, HudStyle style)
    {
        base.TakeDamageEffect(damage, style);
        ShowHealth();
    }

    private void ShowHealth() => thanhMauToBoss.Fill = (float)currentHealth / maxHealth;

    // ---- the charge ----

    public override void SetTuSkillBossChung()
    {
        base.SetTuSkillBossChung();
        dashTimer = 0;
        currentSpeed = 0;
        ForgetSkills();
        SkillChargeBarObject.Active = true;
    }

    public override void CallBackTuSkillBossChung()
    {
        base.CallBackTuSkillBossChung();
        dashTimer = 0;
        SkillChargeBarObject.Active = false;
    }

    public override void SetSkillTuObjectActive()
    {
        if (FreezesInCharge)
            base.SetSkillTuObjectActive();
        else
            skillTuObjects.Active = true;
    }

    public override void SetTriggerTuSkill()
    {
        if (StrikesAfterCharge)
            anim.Set("Execute");
    }

    public override void SetBreakTuDifferent()
    {
        if (OpenWhenBroken)
            SetColliderTuOn();
    }
}
