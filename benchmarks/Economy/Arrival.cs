using Duskfable.Game;

namespace Duskfable.Benchmarks;

/// <summary>A hero who comes to a stage for the first time.</summary>
/// <param name="Against">His strength against what the stage is made for.</param>
/// <param name="Slots">The mean level of his slots.</param>
/// <param name="Worn">How rare his gear is, from 0 for common pieces to 5, on average.</param>
/// <param name="Earned">All the gold that he ever got.</param>
/// <param name="Metal">Upgrade material of all kinds.</param>
internal sealed record Arrival(int Day, int Attack, int Health, (float Blow, float Lasts) Force, float Against,
    double Slots, double Worn, int Wishes, int Artifacts, int Earned, int Gold, int Gems, int Metal)
{
    public static int ArtifactsOwned => Assets.All<ArtifactData>().Count(ArtifactProgress.IsUnlocked);

    /// <summary>The hero as he is now, after so much gold was spent.</summary>
    public static Arrival At(int stage, int day, int spent)
    {
        var (hero, store) = (CharacterStats.Instance, InventoryManager.Instance);
        var worn = hero.playerItems.OfType<Item>().Select(item => (int)item.rare).DefaultIfEmpty().Average();
        return new Arrival(day, hero.GetPlayerDMGFullStats(), hero.GetHPFullStats(), Journey.Force, Journey.Strength(stage),
            store.itemLevel.Average(), worn, Scene.First<TalentManager>()?.totalUpgradeCount ?? 0, ArtifactsOwned,
            hero.playerGold + spent, hero.playerGold, hero.playerDiamond, store.fragmentArray.Sum());
    }
}
