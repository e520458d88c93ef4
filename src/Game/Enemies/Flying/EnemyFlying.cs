namespace Duskfable.Game;

/// <summary>What flying enemies share: how they look for somebody, turn, move and die at once.</summary>
public abstract class EnemyFlying : EnemyBase
{
    private const float SideMargin = 0.2f;
    /// <summary>A blade throws a flyer back for so long.</summary>
    private const float ReelSeconds = 0.3f;
    /// <summary>The speed with which a blade throws a flyer back at first.</summary>
    private const float ReelSpeed = 7;

    /// <summary>Whoever comes to somebody it has lost stays so far to his side.</summary>
    private const float BesideDistance = 6;

    private static readonly List<Collider> Seen = [];

    public float flySpeed = 3, visionDistance = 10;
    /// <summary>It looks the other way.</summary>
    public bool isFlip;
    internal const int playerLayer = GameLayers.HurtBoxes;
    public AudioSource? audioSource;
    /// <summary>The cry at its attack.</summary>
    public AudioClip? cry;
    /// <summary>The hero or clone that it chases.</summary>
    public Transform? target;

    /// <summary>Its figure is drawn looking left, or to the other side, and mirrored.</summary>
    public override bool LooksRight => Transform.Scale.X < 0 != isFlip;

    private float _reels;

    protected override void Enabled()
    {
        base.Enabled();
        target = null;
        _reels = 0;
    }

    protected override void Frame()
    {
        base.Frame();
        if (spawnIdleTimer >= 0)
            return;
        if (currentHealth <= 0)
            BatDie();
        else if (isFreeze || timeAfterFreeze > 0)
            return;
        else if (_reels > 0)
            Tumble();
        else
            Fly();
    }

    protected override void Reel(bool isDash) => _reels = ReelSeconds;

    /// <summary>Away from the hero, up to a wall.</summary>
    private void Tumble()
    {
        var way = new Vector2(Hero.Facing * ReelSpeed * _reels / ReelSeconds * Time.Delta, 0);
        if (!Physics.Ray(Transform.Position.Flat(), way, 1, platformLayer).Found)
            Transform.Position += way.Deep();
        _reels -= Time.Delta;
    }

    /// <summary>How far it sees.</summary>
    protected virtual float Vision => visionDistance;

    /// <summary>One frame of its flight.</summary>
    protected abstract void Fly();

    /// <summary>A clone before the hero, the nearest first; him only while he can be told from others.</summary>
    protected bool FindEnemy()
    {
        Physics.CircleAll(Transform.Position.Flat(), Vision, Seen, playerLayer);
        var nearest = float.MaxValue;
        Transform? found = null;
        foreach (var collider in Seen)
        {
            // What only hides the hero is nobody.
            if (collider.Tag is not (GameTags.Soul or GameTags.PlayerClone))
                continue;
            var distance = MyUtilities.DistanceVector2(collider.Transform.Position.Flat(), Transform.Position.Flat());
            if (distance > nearest || collider.Tag == GameTags.Soul && !IsHeroVisible)
                continue;
            found = collider.Transform;
            if (collider.Tag == GameTags.PlayerClone)
                nearest = distance;
        }
        target = found ?? target;
        return found is not null;
    }

    protected void Cry() => audioSource.Alive()?.PlayOnce(cry);

    protected static bool IsHeroVisible => !Hero.isTransing && !Hero.isCloning;

    protected float DistanceTo(Transform place) => Vector2.Distance(Transform.Position.Flat(), place.Position.Flat());

    /// <summary>Above the ground on this side of a place, from where it sees whoever is there.</summary>
    protected float Beside(Vector2 place) => place.X + MathF.Sign(Transform.Position.X - place.X) * BesideDistance;

    protected void FlyTo(Vector3 goal, float speed) => Transform.Position = Transform.Approach(Transform.Position, goal with { Z = 0 }, speed * Time.Delta);

    protected void FlipUpdate(float towards)
    {
        // Right above somebody it keeps its side.
        if (MathF.Abs(towards - Transform.Position.X) < SideMargin)
            return;
        var scale = Transform.Scale;
        var mirrored = towards > Transform.Position.X != isFlip;
        Transform.Scale = scale with { X = mirrored ? -MathF.Abs(scale.X) : MathF.Abs(scale.X) };
    }

    public virtual void BatDie()
    {
        Die();
        Stage.effController.ToeThit(Transform.Position.X, Transform.Position.Y);
        Pool.Despawn(Entity);
    }
}
