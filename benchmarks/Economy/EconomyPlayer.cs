using System.Globalization;
using Duskfable.Game;

namespace Duskfable.Benchmarks;

/// <summary>Somebody who takes everything that waits for him, wears his best, and always buys the cheapest thing that he can have.</summary>
internal sealed class EconomyPlayer(Habits habits)
{
    public const string Columns = " day  stage  attack      HP  against  levels  wishes  artifacts    gold a day   spent    left    gems  metal  bought";

    private const int StageEnergy = 5;
    private static readonly TimeSpan BetweenVisits = TimeSpan.FromHours(4), StageTime = TimeSpan.FromMinutes(5);

    /// <summary>The hero as he first came to each stage.</summary>
    public readonly Dictionary<int, Arrival> Arrivals = [];

    private readonly Visit _visit = new(habits);
    private int _day, _done, _spent, _sameStage, _still;
    private int _goldBefore, _longestSameStage, _longestStill;

    private static CharacterStats Hero => CharacterStats.Instance;

    public IEnumerable<string> Uses => _visit.Uses.Select(use => $"{use.Key}: {use.Value}");

    public string Sum => $"longest without a new stage: {_longestSameStage} days; without buying anything: {_longestStill} days";

    public void Live(Host game)
    {
        var before = _done;
        _day++;
        (_goldBefore, _visit.Bought, _visit.Spent) = (Hero.playerGold, 0, 0);
        for (var visit = 0; visit < habits.Visits; visit++)
        {
            Economy.Pass(game, BetweenVisits);
            // The first stage comes before the menu.
            if (_done == 0)
                PlayStage(game);
            _visit.When = $"day {_day}, stage {_done + 1}";
            _visit.TakeWhatWaits(game);
            _visit.Spend(game);
            for (var run = habits.Runs * visit / habits.Visits; run < habits.Runs * (visit + 1) / habits.Visits; run++)
            {
                PlayStage(game);
                _visit.When = $"day {_day}, stage {_done + 1}";
                _visit.Spend(game);
            }
            _visit.TakeWhatWaits(game);
            _visit.Spend(game);
        }
        CloudSaving.SaveCharacters();
        _spent += _visit.Spent;

        _sameStage = _done == before && _done < Journey.Stages ? _sameStage + 1 : 0;
        _still = _visit.Bought == 0 ? _still + 1 : 0;
        _longestSameStage = Math.Max(_longestSameStage, _sameStage);
        _longestStill = Math.Max(_longestStill, _still);
    }

    public string Tell(int day) => string.Create(CultureInfo.InvariantCulture,
        $"{day,4}  {_done,5}  {Hero.GetPlayerDMGFullStats(),6}  {Hero.GetHPFullStats(),6}  {Journey.Strength(Math.Min(_done + 1, Journey.Stages)),7:0.00}  "
        + $"{InventoryManager.Instance.itemLevel.Average(),6:0.0}  {Scene.First<TalentManager>()!.totalUpgradeCount,6}  "
        + $"{Arrival.ArtifactsOwned,9}  "
        + $"{Hero.playerGold - _goldBefore + _visit.Spent,12}  {_visit.Spent,6}  {Hero.playerGold,6}  {Hero.playerDiamond,6}  {InventoryManager.Instance.fragmentArray.Sum(),5}  {_visit.Bought,6}");

    private void PlayStage(Host game)
    {
        if (Hero.playerEnergy < StageEnergy)
        {
            _visit.Use("too hungry for a stage");
            return;
        }
        var stage = Math.Min(_done + 1, Journey.Stages);
        if (!Arrivals.ContainsKey(stage))
            Arrivals.Add(stage, Arrival.At(stage, _day, _spent + _visit.Spent));
        var won = Journey.Play(stage);
        Economy.Pass(game, StageTime);

        var missions = MissionManager.Instance;
        Hero.ConsumeStamina(StageEnergy);
        missions.IncreaseDailyEXPData(DailyQuestType.PlayCampaign, 1);
        missions.IncreaseWeeklyEXPData(WeeklyQuestType.PlayCampaign, 1);
        Journey.CountKills(Journey.Kills);
        if (!won)
            return;
        LevelRewardManager.Instance.IncreasePlayerEXP(LevelRewardManager.ExperienceOfStage);
        if (stage > _done)
            Journey.TakeHidden(stage);
        _done = Math.Max(_done, stage);
        CloudSaving.SetInt(CloudSaving.STAGE_PROGRESS, _done);
        CloudSaving.SetInt(CloudSaving.CHAPTER_PROGRESS, _done / 15);
        CloudSaving.SaveLevel(stage - 1, 0);
        InGameMailManager.Instance!.DeliverLetters();
    }
}
