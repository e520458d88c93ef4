namespace Duskfable.Game;

/// <summary>Something on the way that acts when the hero comes, also when a dash has carried him past.</summary>
internal interface IWaitsForHero
{
    void HeroCame();
}
