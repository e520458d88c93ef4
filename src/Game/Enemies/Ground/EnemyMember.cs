namespace Duskfable.Game;

/// <summary>
/// What the kinds of ground enemies share: hit boxes that know their owner, lunges, and the ways to strike. A kind adds when it attacks
/// (<see cref="EnemyGround.ChargeToAttack"/>) and what its movements' moments do.
/// </summary>
public abstract partial class EnemyMember : EnemyGround
{
    private const float MostStep = 1;
    private const float PointBlank = 0.5f;
    private const float ArmsLength = 0.9f;
    private const float HalfHero = 0.5f;

    /// <summary>What is left of a lunge.</summary>
    internal float dashTimer;

    /// <summary>Its lunges end before the hero, where its blade reaches him; others carry it through him.</summary>
    protected bool lungesUpToHim;

    private float _lungeSpeed;
    private EnemyColliderDamage[] _hitBoxes = [];

    /// <summary>A lunge stops so far from the edge ahead.</summary>
    protected virtual float StopMargin => 1.5f;

    // ---- life ----

    protected override void Started()
    {
        base.Started();
        _hitBoxes = Entity.GetAllDown<EnemyColliderDamage>(withInactive: true);
        ArmHitBoxes();
    }

    protected override void Enabled()
    {
        base.Enabled();
        ArmHitBoxes();
    }

    /// <summary>Arms its hit boxes in each life anew: the stage decides how strong it is.</summary>
    private void ArmHitBoxes()
    {
        foreach (var box in _hitBoxes)
        {
            box.damage = enemyDamage;
            box.enemyBase = this;
        }
    }

    public override void DieDifferent()
    {
        base.DieDifferent();
        DropAttack();
    }

    protected override void Disabled()
    {
        base.Disabled();
        DropAttack();
    }

    /// <summary>Nothing of an attack outlives whoever began it, or goes on in the next life.</summary>
    protected virtual void DropAttack()
    {
        dashTimer = 0;
        attacking = false;
        animator.Set("isAttack", false);
        foreach (var box in _hitBoxes)
            box.Entity.Active = false;
    }

    protected override void Reel(bool isDash)
    {
        base.Reel(isDash);
        dashTimer = 0;
    }

    // ---- each frame ----

    protected override void Frame()
    {
        base.Frame();
        if (currentHealth <= 0 || freezeTimer > 0 || timeAfterFreeze > 0)
            return;
        CoolDown(Time.Delta);
        if (dashTimer <= 0)
            return;
        dashTimer -= Time.Delta;
        if (RoomAhead >= StopMargin && !(lungesUpToHim && IsFaceToFace))
            Transform.Position += new Vector3(dir.X * Math.Min(MostStep, _lungeSpeed * Time.Delta), 0, 0);
    }

    private bool IsFaceToFace =>
        (Hero.Transform.Position.X - Transform.Position.X) * dir.X is var ahead and >= 0 && ahead < enemyCollider.Bounds.Size.X / 2 + HalfHero;

    /// <summary>Its own times run while it can act.</summary>
    protected virtual void CoolDown(float delta) { }

    protected void Lunge(float seconds, float speed)
    {
        dashTimer = seconds;
        _lungeSpeed = speed;
    }

    // ---- running somebody down ----

    /// <summary>Whoever has left its ground, clings to a wall, is down or out of sight is run down no longer.</summary>
    protected bool HasEscaped(Transform? prey)
    {
        if (prey.Alive() is null || prey!.Position.X < boOutL.X || prey.Position.X > boOutR.X)
            return true;
        return prey.Tag == GameTags.Player
            ? Hero.WallTouch || Hero.currentHp <= 0 || Hero.isTransing
            : !prey.Entity.ActiveInScene;
    }

    /// <summary>It comes up to arm's length, and doesn't step into whom it chases.</summary>
    public override void Charge()
    {
        var place = Transform.Position;
        base.Charge();
        if (MathF.Abs(target.X - Transform.Position.X) >= ArmsLength)
            return;
        Transform.Position = Transform.Position with { X = place.X };
        anim.Set("Idle", true);
    }

    // ---- attacking ----

    protected bool SeesTarget(float reach)
    {
        hit = Physics.Ray(startPoint.Position.Flat(), dir, reach, Targetlayer);
        return HitsHeroOrClone;
    }

    protected float DistanceToTarget => Vector2.Distance(Transform.Position.Flat(), hit.Transform!.Position.Flat());

    /// <summary>Strikes whoever is as close as that, and throws at others.</summary>
    protected void StrikeOrThrow(float closeness, float strikeSeconds, float throwSeconds)
    {
        if (!SeesTarget(attackDistance - 0.5f))
            return;
        if (DistanceToTarget <= closeness)
            StartAttack("Attack2", strikeSeconds);
        else
            StartAttack("Attack", throwSeconds);
    }

    /// <summary>An attack of fixed length; the blow comes from the movement.</summary>
    protected IEnumerator<Wait> Attack(string movement, float seconds)
    {
        attacking = true;
        anim.Set("isAttack", true);
        anim.Set(movement);
        yield return Wait.Seconds(seconds);
        EndAttack();
    }

    protected void LookAt(Vector3 place)
    {
        if (place.X != Transform.Position.X)
            Face(place.X < Transform.Position.X ? Left : Right);
    }

    // ---- ways to strike ----

    /// <summary>Whoever stands ahead of a point.</summary>
    protected void StrikeAhead(Transform from, float reach, bool knocksDown = false, int? mask = null)
    {
        hit = Physics.Ray(from.Position.Flat(), dir, reach, mask ?? Targetlayer);
        if (hit.Collider is { Tag: GameTags.Player or GameTags.Soul })
            Harm.Hero(enemyDamage, Transform.Position.Flat(), this, knocksDown);
        else if (hit.Collider is { Tag: GameTags.PlayerClone } clone)
            Harm.Clone(clone);
    }

    /// <summary>A blow that does not look whom it meets: near a clone, too, it is the hero who feels it.</summary>
    protected void StrikeBlindly(Transform around, float radius, int mask, bool knocksDown = false)
    {
        if (Physics.Circle(around.Position.Flat(), radius, mask) != null)
            Harm.Hero(enemyDamage, Transform.Position.Flat(), this, knocksDown);
    }

    /// <summary>Lets something fly the way it looks, turned upwards by some degrees.</summary>
    protected T Shoot<T>(Entity template, Transform muzzle, float angle = 0) where T : EnemyShot
    {
        // The shot begins at the archer: nobody is safe between him and the bow.
        var from = muzzle.Position;
        if (MathF.Abs(Hero.Transform.Position.X - Transform.Position.X) < MathF.Abs(from.X - Transform.Position.X) + PointBlank)
            from.X = Transform.Position.X;
        var shot = Pool.Spawn(template, from, Quaternion.Identity).Need<T>();
        shot.Transform.Angles = new Vector3(0, LooksLeft ? 180 : 0, angle);
        shot.damage = enemyDamage;
        shot.enemyBase = this;
        return shot;
    }

    /// <summary>Lets the light of its figure go out, so much a second.</summary>
    protected IEnumerator<Wait> Fade(Material look, string light, System.Numerics.Vector4 colour, float speed)
    {
        for (var strength = 1f; strength > 0; strength -= speed * Time.Delta)
        {
            renderer.Material = look;
            look.Set(light, colour * strength);
            yield return Wait.Frame;
        }
    }

    /// <summary>The archers' shot; no dazed or dead one looses it.</summary>
    protected void ShootArrow(Entity template, Transform muzzle)
    {
        if (EnemyDead || matting)
            return;
        Shoot<SpamDanMuiTen>(template, muzzle);
        anim.Set("Attacking", true);
        EffectController.Instance.BanTen();
    }

    protected static void Show(Entity? thing, bool shown) => Optional.Set(thing, shown);
}
