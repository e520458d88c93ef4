namespace Duskfable.Game;

/// <summary>A flying kick, which throws down whoever it meets.</summary>
public abstract partial class Striker
{
    private const float KickReach = 0.7f;
    private const float SecondsBetweenFalls = 1;
    /// <summary>Whoever is higher over him is flown under.</summary>
    private const float Upright = 1.8f;

    private static readonly Predicate<Collider> IsHero = static collider => collider.Tag == GameTags.Player;

    /// <summary>Its kick ends before the hero, who can't give way in a corner; others carry it past him.</summary>
    public bool kicksUpToHim;
    /// <summary>The time when a boot last threw the hero down.</summary>
    internal float timeToKickPlayer;

    /// <summary>A step of its flight, as far as its ground goes.</summary>
    protected void FlyOn(float speed)
    {
        var way = Math.Min(speed * Time.StepDelta, RoomAhead - StopMargin);
        var toHero = Hero.Transform.Position.Flat() - Transform.Position.Flat();
        if (kicksUpToHim && toHero.X * dir.X > 0 && MathF.Abs(toHero.Y) < Upright)
            way = Math.Min(way, toHero.X * dir.X - KickReach);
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
