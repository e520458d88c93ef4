namespace Duskfable.Game;

/// <summary>What the kinds of ground enemies share besides their blows: how they run somebody down, and choose between blade and throw.</summary>
public abstract partial class EnemyMember : Striker
{
    private const float HalfHero = 0.5f;
    /// <summary>Whoever lies in wait is placed no higher over his ground.</summary>
    private const float MostAbove = 1.5f;

    /// <summary>It comes so near to whom it chases, and stands there.</summary>
    public float chaseGap;

    /// <summary>Its lunges end before the hero, where its blade reaches him; others carry it through him.</summary>
    public bool lungesUpToHim;

    /// <summary>Stones that fly up; they hang, switched off, where its heaviest blow comes down.</summary>
    public Entity? rockVFX;

    protected override bool HasRoom => base.HasRoom && !(lungesUpToHim && IsFaceToFace);

    private bool IsFaceToFace =>
        (Hero.Transform.Position.X - Transform.Position.X) * dir.X is var ahead and >= 0 && ahead < enemyCollider.Bounds.Size.X / 2 + HalfHero;

    // ---- running somebody down ----

    /// <summary>Ice or a blow keeps it from running on for a moment.</summary>
    protected bool IsHeldUp => isFreeze || stunning;

    /// <summary>Whoever has left its ground, clings to a wall, is down or out of sight is run down no longer.</summary>
    protected bool HasEscaped(Transform? prey)
    {
        if (prey.Alive() is null || prey!.Position.X < boOutL.X || prey.Position.X > boOutR.X)
            return true;
        return prey.Tag == GameTags.Player
            ? Hero.WallTouch || Hero.currentHp <= 0 || Hero.isTransing
            : !prey.Entity.ActiveInScene;
    }

    /// <summary>A frame of a run to and fro: past its prey it turns, and where there is no room for a run it stands.</summary>
    protected void RunToAndFro(Transform prey, float beyond, float margin, float speed)
    {
        var runs = RunPast(prey, beyond, margin, speed);
        if (!runs)
            LookAt(prey.Position);
        anim.Set("Idle", !runs && RoomAhead <= margin);
    }

    public override void Charge()
    {
        var place = Transform.Position;
        base.Charge();
        if (MathF.Abs(target.X - Transform.Position.X) >= chaseGap)
            return;
        Transform.Position = Transform.Position with { X = place.X };
        anim.Set("Idle", true);
    }

    public void SetLookTarget(Vector3 place) => LookAt(place);

    // ---- attacking ----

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

    // ---- ways to strike ----

    /// <summary>A blow that does not look whom it meets: near a clone, too, it is the hero who feels it.</summary>
    protected void StrikeBlindly(Transform around, float radius, int mask, bool knocksDown = false)
    {
        if (Physics.Circle(around.Position.Flat(), radius, mask, Harm.IsSomebody) != null)
            Harm.Hero(enemyDamage, Transform.Position.Flat(), this, knocksDown);
    }

    protected void RaiseStones()
    {
        if (rockVFX != null)
            Pool.Spawn(rockVFX, rockVFX.Transform.Position, rockVFX.Transform.Rotation);
    }

    /// <summary>Whoever lies doesn't fall: he is laid on the ground.</summary>
    protected IEnumerator<Wait> LieDown()
    {
        yield return Wait.Frame;
        var body = Need<BoxCollider>();
        var above = Transform.Position.Y + body.Offset.Y - body.Size.Y / 2 - GroundUnder(Transform.Position);
        if (above is > 0 and < MostAbove)
            Transform.Position -= new Vector3(0, above, 0);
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
