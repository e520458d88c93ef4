namespace Duskfable.Game;

/// <summary>A trap's bullet: it bursts on the hero and on walls, and flies through clones.</summary>
public class SpamDanDan : Component
{
    private const float LifeSeconds = 3;

    public float speed = 12;
    public int layer = GameLayers.Sight;
    public LineRenderer? trail;
    public Entity? explorParticle;

    private static readonly Predicate<Collider> IsMet = thing => thing.Tag != GameTags.Soul;

    private float _left;

    protected override void Enabled() => _left = LifeSeconds;

    protected override void Frame()
    {
        var way = speed * Time.Delta;
        if (Physics.Ray(Transform.Position.Flat(), Transform.Right.Flat(), way, layer, IsMet) is { Found: true } met && Meet(met))
            return;
        Transform.Position += Transform.Right * way;
        if (MyUtilities.RunsOut(ref _left))
            Pool.Despawn(Entity);
    }

    /// <summary>True when that was its end.</summary>
    private bool Meet(in Hit met)
    {
        switch (met.Collider!.Tag)
        {
            case GameTags.PlayerClone:
                Harm.Clone(met.Collider);
                EffectController.Instance.ToeMau(met.Point.X, met.Point.Y);
                return false;
            case GameTags.Player when !NinjaMovementScript.Instance.BVed:
                NinjaMovementScript.Instance.NinjaBiTrapDam(Transform.Position);
                break;
        }
        trail.Alive()?.Clear();
        if (explorParticle != null)
            Pool.Spawn(explorParticle, Transform.Position, Quaternion.Identity);
        Pool.Despawn(Entity);
        return true;
    }
}
