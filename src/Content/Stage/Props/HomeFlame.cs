namespace Duskfable.Content;

/// <summary>A stolen flame burns here, at home, until its thief calls it again.</summary>
public sealed class HomeFlame : Component
{
    private const float LookSeconds = 0.25f;

    private readonly Entity _flame = new Entity("flame").Hidden()
        .With(ThingKit.Stream(ParticleLooks.Embers, 14), ThingKit.Sound("checkpoint", 0.5f))
        .Holding(ThingKit.Picture("light", order: WorldOrder.Front, folder: "people"));
    private OrochiSoul? _thief;
    private bool _hunts;
    private SpriteRenderer _pool = null!;

    protected override void Created() => Entity.Holding(_flame);

    protected override void Started()
    {
        _pool = Nightfall.Pool(Transform.Position);
        _pool.Entity.Active = false;
        CallEvery(nameof(Look), 0, LookSeconds);
    }

    public void Look()
    {
        _thief = _thief.Alive() ?? Scene.First<OrochiSoul>();
        var hunts = _thief is { EnemyDead: false };
        if (hunts == _hunts)
            return;
        _hunts = hunts;
        _flame.Active = _pool.Entity.Active = !hunts;
        if (!hunts)
            _flame.Need<AudioSource>().Play();
    }
}
