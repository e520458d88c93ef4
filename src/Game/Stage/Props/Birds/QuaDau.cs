namespace Duskfable.Game;

/// <summary>Crows sit down ("quạ đậu") when the hero comes by here.</summary>
public class QuaDau : HeroTrigger
{
    public LandingSpots _landingSpotController;

    protected override void Entered() => _landingSpotController.LandAll();
}
