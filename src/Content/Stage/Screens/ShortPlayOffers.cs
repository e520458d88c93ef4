namespace Duskfable.Content;

/// <summary>Short plays for a reward are offered to those who know the game, not in the first stages.</summary>
internal static class ShortPlayOffers
{
    private const int StagesWithout = 5;

    public static bool In(MainEventsLog stage) => stage.IsDungeon || int.Parse(stage.currentLevel) > StagesWithout;
}
