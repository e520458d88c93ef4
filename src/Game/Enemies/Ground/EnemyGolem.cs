namespace Duskfable.Game;

/// <summary>
/// Two heavy fighters. The golem calls a poison spike out of the ground under a distant hero and slams the ground near it; the swordsman
/// cuts three times, and the third cut knocks down.
/// </summary>
public class EnemyGolem : EnemyMember
{
    private const float SpikeAhead = 8;
    private const float SpikeBelow = 2.3f;
    private const float WallSearch = 100;
    private const int LastCut = 2;

    public bool isGolem;
    public float attackRange = 2.5f;
    /// <summary>The middle of a golem's blow around him, and what he calls out of the ground; a swordsman has neither.</summary>
    public Transform? attackPoint;
    public Entity? spikeDoc;
    internal const int playerMask = GameLayers.HurtBoxes;
    public float dashDuration = 0.3f, dashDurationSmall = 0.15f, dashSpeed = 8;
    public float attackDuration1 = 2.4f, attackDuration2 = 1.4f;
    /// <summary>Nearer to the border ahead it does not use its great attack.</summary>
    public float blockSkillDistance = 6;
    public EnemyColliderDamage[] slash = [];
    public Vector3[] angles = [];
    public float spikeSkillDuration = 1.6f, spikeRange = 5;
    /// <summary>His fist, which comes down as the spike comes up; a swordsman has none.</summary>
    public EnemyColliderDamage? colliderDamTay;
    internal const int wallLayer = GameLayers.Ground;
    public Transform wallPosition;
    public AudioSource? audioSource;
    public AudioClip[] chemClip = [];

    internal bool isSpecialAttack;

    private float _spikeLimit;

    protected override float StopMargin => 2.5f;

    protected override void Enabled()
    {
        base.Enabled();
        if (isGolem)
            _spikeLimit = Physics.Ray(wallPosition.Position.Flat(), Right, WallSearch, wallLayer).Found ? blockSkillDistance / 3 : blockSkillDistance;
    }

    private float DistanceToBorder => Vector2.Distance(Transform.Position.Flat(), LooksLeft ? boOutL : boOutR);

    public override void ChargeToAttack()
    {
        if (!SeesTarget(attackDistance - 0.5f))
            return;
        if (isGolem && Vector2.Distance(Transform.Position.Flat(), Hero.Transform.Position.Flat()) > spikeRange)
        {
            if (DistanceToBorder > _spikeLimit)
                Run(Attack("Attack", spikeSkillDuration));
            return;
        }
        isSpecialAttack = !isGolem && DistanceToBorder > blockSkillDistance;
        StartAttack(isSpecialAttack ? "Attack" : "Attack2", isSpecialAttack ? attackDuration1 : attackDuration2);
    }

    // ---- moments of its movements ----

    public void GolemAttack()
    {
        if (isGolem)
            CallSpike();
        else if (isSpecialAttack)
            Cut(currentHit++, knocksDown: null);
        else
            Cut(LastCut, knocksDown: false);
    }

    public void GolemSpecialAttack()
    {
        if (isGolem)
        {
            RaiseStones();
            Harm.Around(attackPoint!.Position.Flat(), attackRange, enemyDamage, Transform.Position.Flat(), this, playerMask);
        }
        else
            Cut(currentHit, knocksDown: currentHit++ == LastCut ? true : null);
    }

    private void Cut(int number, bool? knocksDown)
    {
        if (number >= slash.Length)
            return;
        var cut = slash[number];
        cut.Transform.LocalAngles = angles[number];
        cut.isNgaNgua = knocksDown ?? cut.isNgaNgua;
        cut.Entity.Active = true;
    }

    private void CallSpike()
    {
        Call(spikeDoc!, Ahead(SpikeAhead, -SpikeBelow) with { Z = 2 }).Transform.Angles = Facing;
        colliderDamTay!.Entity.Active = true;
    }

    public void GolemDash() => Lunge(dashSpeed, dashDuration);
    public void GolemDashSmall() => Lunge(dashSpeed, dashDurationSmall);

    public void BatAudio()
    {
        if (chemClip.Length > 0)
            audioSource.Alive()?.PlayOnce(Picker.Any(chemClip));
    }
}
