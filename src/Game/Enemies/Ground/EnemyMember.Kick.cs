namespace Duskfable.Game;

/// <summary>The samurai's flying kick, which throws down whoever it meets.</summary>
public abstract partial class EnemyMember
{
    private const float KickReach = 0.7f;
    private const float SecondsBetweenFalls = 1;

    private static readonly Predicate<Collider> IsHero = static collider => collider.Tag == GameTags.Player;

    /// <summary>The time when a boot last threw the hero down.</summary>
    internal float timeToKickPlayer;

    /// <summary>A step of its flight, as far as its ground goes.</summary>
    protected void FlyOn(float speed)
    {
        var way = Math.Min(speed * Time.StepDelta, RoomAhead - StopMargin);
        if (way > 0)
            Transform.Position += new Vector3(dir.X * way, 0, 0);
    }

    protected void Boot(Transform foot)
    {
        if (Time.Now <= timeToKickPlayer + SecondsBetweenFalls || Physics.Circle(foot.Position.Flat(), KickReach, Targetlayer, IsHero) == null)
            return;
        timeToKickPlayer = Time.Now;
        Hero.NgaNguaManh(Transform.Position);
    }
}
