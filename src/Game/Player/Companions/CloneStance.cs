namespace Duskfable.Game;

/// <summary>
/// On a clone's figure: shows it at arm's length from the enemy it fights, for it may have appeared right where he stands, and several
/// clones one behind the other.
/// </summary>
public class CloneStance : Component
{
    private const float ArmsLength = 1.1f;
    private const float RoomForEach = 0.4f;
    private const float FightingDistance = 2.6f;
    /// <summary>Units a second.</summary>
    private const float StepSpeed = 6;

    public HeroCloneMelee clone;

    /// <summary>How far the figure stands beside the clone's own place, and from its enemy.</summary>
    private float _aside, _distance;

    protected override void Enabled()
    {
        _aside = 0;
        _distance = ArmsLength + RoomForEach * PrefabManager.Instance.currentTotalCloneInScreen;
    }

    protected override void LateFrame()
    {
        var step = StepSpeed * Time.Delta;
        _aside += Math.Clamp(Wanted() - _aside, -step, step);
        Transform.LocalPosition = Transform.LocalPosition with { X = clone.FacesLeft ? -_aside : _aside };
    }

    private float Wanted()
    {
        var place = clone.Transform.Position.X;
        if (!clone.isCanSeeEnemy || clone.target == null || MathF.Abs(clone.target.Position.X - place) > FightingDistance)
            return 0;
        var stance = clone.target.Position.X + (clone.FacesLeft ? _distance : -_distance);
        // The stance must not lead off the ground.
        return MathF.Min(MathF.Max(stance, clone.boOutL.X), clone.boOutR.X) - place;
    }
}
