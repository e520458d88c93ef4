namespace Duskfable.Game;

/// <summary>Crows ("quạ") fly up ("bay") when the hero comes, and do not settle while he stays.</summary>
public class QuaBay : Component
{
    private const float Gap = 1;

    public LandingSpots _landingSpotController;
    internal float xuyxuy;

    protected override void TriggerEnter(Collider other)
    {
        if (other.Tag == GameTags.Player)
            _landingSpotController.ScareAll();
    }

    protected override void TriggerStay(Collider other)
    {
        if (other.Tag != GameTags.Player || Time.Now <= xuyxuy)
            return;
        xuyxuy = Time.Now + Gap;
        _landingSpotController.ScareAll();
    }
}
