namespace Duskfable.Content;

/// <summary>Short films for a reward are offered to those who know the game, not in the first stages.</summary>
internal static class FilmOffers
{
    private const int StagesWithout = 5;

    public static bool In(MainEventsLog stage) => stage.IsDungeon || int.Parse(stage.currentLevel) > StagesWithout;
}
