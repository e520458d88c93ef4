namespace Duskfable.Game;

/// <summary>A seed that explodes on whatever it touches, and poisons the hero.</summary>
public class HatCayDo : Component
{
    private const float LongestFlight = 5;

    public float ExplorRadius = 3;

    private bool _exploded;

    protected override void Started() => CallLater(nameof(Explor), LongestFlight);
    protected override void ContactBegin(Contact contact) => Explor();
    protected override void TriggerEnter(Collider other) => Explor();

    public void Explor()
    {
        if (_exploded)
            return;
        _exploded = true;
        var place = Transform.Position.Flat();
        Harm.Poison(place, ExplorRadius);
        EffectController.Instance.BoomXanhNo(place.X, place.Y);
        Entity.Destroy();
    }
}
