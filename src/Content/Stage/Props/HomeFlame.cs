namespace Duskfable.Content;

/// <summary>A stolen flame burns here, at home, until its thief calls it again.</summary>
public sealed class HomeFlame : Component
{
    private readonly Entity _flame = new Entity("flame").Hidden()
        .With(ThingKit.Stream(ParticleLooks.Embers, 14), ThingKit.Sound("checkpoint", 0.5f))
        .Holding(ThingKit.Picture("light", order: WorldOrder.Front, folder: "people"));
    private bool _hunts;
    private SpriteRenderer _pool = null!;

    protected override void Created() => Entity.Holding(_flame);

    protected override void Started()
    {
        _pool = Nightfall.Pool(Transform.Position);
        _pool.Entity.Active = false;
    }

    protected override void Frame()
    {
        var hunts = Array.Exists(Scene.All<OrochiSoul>(), soul => !soul.EnemyDead);
        if (hunts == _hunts)
            return;
        _hunts = hunts;
        _flame.Active = _pool.Entity.Active = !hunts;
        if (!hunts)
            _flame.Need<AudioSource>().Play();
    }
}
