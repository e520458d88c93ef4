namespace Duskfable.Game;

/// <summary>The wheel ("bánh xe"): it curls up, rolls past the hero, and has to stand up again.</summary>
public class Enemy_BanhXe : EnemyMember
{
    private const float LeastRoom = 3;
    private const float RollOut = 2.5f;
    private const float Overshoot = 3;
    private const float CurlSeconds = 0.25f;
    private const float RiseSeconds = 1;
    private const float RollCoolDown = 1.5f;
    private const float CloseRange = 3;
    private const float RestSeconds = 2;
    private const float SecondsBetweenBlows = 1;
    /// <summary>Curled up it is so many times as high as it stands.</summary>
    private const float Rolled = 1.4f;

    public float banhXeSpeed = 9;
    /// <summary>Its body while it rolls; unset, it goes by its height.</summary>
    public Vector2 wheelSize;
    /// <summary>A blow doesn't turn it. Its first roll ends that for good.</summary>
    public bool isCharge;

    internal float colliderAttackTimer, hoaXeTimer;

    private BoxCollider _body;
    private Vector2 _upright;

    protected override void Created()
    {
        base.Created();
        _body = Need<BoxCollider>();
        _upright = _body.Size;
        if (wheelSize == Vector2.Zero)
            wheelSize = new Vector2(Rolled * _upright.Y);
    }

    /// <summary>These run in ice, too.</summary>
    protected override void Frame()
    {
        base.Frame();
        colliderAttackTimer -= Time.Delta;
        hoaXeTimer -= Time.Delta;
    }

    public override void ChargeToAttack()
    {
        if (SeesTarget(attackDistance - 0.5f) && (hoaXeTimer <= 0 || DistanceToTarget <= CloseRange))
            Run(HoaXe());
    }

    private IEnumerator<Wait> HoaXe()
    {
        attacking = true;
        anim.Set("isAttack", true);
        anim.Set("isHoaXe", true);
        anim.Set("HoaXe");
        Reshape(wheelSize);
        LookAt(Hero.Transform.Position);
        if (RoomAhead <= LeastRoom)
            Face(LooksLeft ? Right : Left);
        var goal = Transform.Position.X + dir.X * (attackDistance + Overshoot);
        yield return Wait.Seconds(CurlSeconds);

        while (MathF.Abs(goal - Transform.Position.X) > RollOut && RoomAhead > RollOut)
        {
            if (!IsHeldUp)
                Transform.Position += new Vector3(dir.X * banhXeSpeed * Time.Delta, 0, 0);
            yield return Wait.Frame;
        }
        anim.Set("Dash");
        anim.Set("isHoaXe", false);
        Reshape(_upright);
        yield return Wait.Seconds(RiseSeconds);

        EndAttack();
        isCharge = false;
        hoaXeTimer = RollCoolDown;
        timeMaster = Time.Now + RestSeconds;
        LookAt(Hero.Transform.Position);
    }

    /// <summary>Its lower edge stays on the ground.</summary>
    private void Reshape(Vector2 size)
    {
        _body.Size = size;
        _body.Offset = new Vector2(0, (size.Y - _upright.Y) / 2);
    }

    protected override void TriggerStay(Collider other)
    {
        if (!attacking || stunning || colliderAttackTimer > 0 || other.Tag != GameTags.Soul)
            return;
        colliderAttackTimer = SecondsBetweenBlows;
        Harm.Hero(enemyDamage, Transform.Position.Flat(), this, knocksDown: true);
    }

    public override void HitBack()
    {
        if (!isCharge)
            base.HitBack();
    }

    protected override void DropAttack()
    {
        base.DropAttack();
        animator.Set("isHoaXe", false);
        Reshape(_upright);
    }
}
