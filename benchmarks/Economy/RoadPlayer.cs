using System.Globalization;
using Duskfable.Content;
using Duskfable.Desktop;
using Duskfable.Game;

namespace Duskfable.Benchmarks;

/// <summary>
/// One save from the title to the last light: the pilot plays the stages, and between them somebody of these habits does in the menu what
/// can be done there. Each run starts the game anew. What he had before each stage is kept.
/// </summary>
internal sealed class RoadPlayer
{
    /// <summary>His folder's part with the game's save.</summary>
    public const string Save = "save";

    /// <summary>After so long in one stage, or so many tries at it, nobody would go on.</summary>
    private const int MostSeconds = 600, MostTries = 10;
    private const float SoonEnough = 60;
    /// <summary>Until a board has unfolded and told all.</summary>
    private const float BoardSeconds = 4;
    private static readonly TimeSpan BetweenVisits = TimeSpan.FromHours(4);
    private static readonly DateTimeOffset FirstMorning = new(2026, 12, 1, 8, 0, 0, TimeSpan.Zero);

    private readonly Habits _habits;
    private readonly string _folder, _save;
    private readonly Visit _visit;
    private readonly RoadDiary _diary;

    public RoadPlayer(Habits habits, string folder)
    {
        (_habits, _folder, _save) = (habits, folder, Path.Combine(folder, Save));
        Directory.CreateDirectory(_save);
        _diary = RoadDiary.Read(_save) ?? new RoadDiary { Now = FirstMorning };
        _visit = new Visit(habits) { Spent = _diary.Spent };
        Log.Listener = Listen;
        foreach (var (thing, use) in _diary.Uses)
            _visit.Uses.Add(thing, use);
    }

    private int Day => _diary.Tries.Count / _habits.Runs + 1;
    private int RunOfDay => _diary.Tries.Count % _habits.Runs;
    /// <summary>With which runs of a day he opens the game.</summary>
    private IEnumerable<int> VisitStarts => Enumerable.Range(0, _habits.Visits).Select(visit => _habits.Runs * visit / _habits.Visits);
    private bool BeginsVisit => VisitStarts.Contains(RunOfDay);

    /// <summary>Takes the save that he had before a stage.</summary>
    public static void GoBack(string folder, int stage)
    {
        var (save, then) = (Path.Combine(folder, Save), Before(folder, stage));
        if (!Directory.Exists(then))
            throw new DirectoryNotFoundException($"{then}: this road has not come to stage {stage} yet");
        Directory.Delete(save, recursive: true);
        Copy(then, save);
    }

    public void Play()
    {
        while (_diary.Next <= Journey.Stages)
        {
            var stage = _diary.Next;
            if (!_diary.Tries.Exists(run => run.Stage == stage))
                Copy(_save, Before(_folder, stage));
            PlayRun();
            Console.WriteLine(Tell(_diary.Tries[^1]));
            if (_diary.Tries.Count(run => run.Stage == stage) < MostTries || _diary.Next > stage)
                continue;
            Console.WriteLine($"stuck before the gate of {stage}");
            return;
        }
    }

    // ---- a run: title, menu, stage, menu ----

    private void PlayRun()
    {
        var begins = BeginsVisit;
        if (begins)
            _diary.Now = FirstMorning.AddDays(Day - 1) + BetweenVisits * VisitStarts.Count(run => run < RunOfDay);
        var start = _diary.Now;
        Clock.Source = () => start.AddSeconds(Time.RealNowExact);

        using (var game = new Host(new HostOptions { Scene = TitleScene.Name, SaveFolder = _save, Seed = _diary.Tries.Count + 1 }))
        {
            var pilot = new Pilot(game);
            Until(game, () => IsInMenu || IsInStage, pilot.Steer);
            game.Advance(0.3f);
            if (IsInMenu && begins)
                Look(game, takesAll: true);
            for (; IsInMenu && CharacterStats.Instance.playerEnergy < CampaignManager.COST_CAMPAIGN_ENERGY; game.Advance(60))
                _visit.Use("minutes of waiting for stamina");
            // The first stage comes before the menu.
            var hero = Arrival.At(_diary.Next, Day, _visit.Spent);
            Until(game, () => IsInStage, pilot.Steer);
            _diary.Tries.Add(PlayStage(game, pilot, hero));
            // He sees the menu for the first time, or is about to go. Behind the last stage the tale ends.
            if (IsInMenu)
                Look(game, takesAll: _diary.Tries.Count == 1 || BeginsVisit);
            game.Pause(true);
            _diary.Now = Clock.Now;
        }
        _diary.Spent = _visit.Spent;
        foreach (var (thing, use) in _visit.Uses)
            _diary.Uses[thing] = use;
        _diary.Write(_save);
    }

    private static StageTry PlayStage(Host game, Pilot pilot, Arrival hero)
    {
        var (stage, energy) = (int.Parse(Scene.Name[1..], CultureInfo.InvariantCulture), CharacterStats.Instance.playerEnergy);
        var start = Time.RealNow;
        while (!Pilot.Done && !Pilot.IsLost && Time.RealNow - start < MostSeconds)
        {
            pilot.Steer();
            game.Step();
        }
        var seconds = (int)(Time.RealNow - start);
        var isWon = Pilot.Done;
        var log = MainEventsLog.Instance;
        var where = isWon || Pilot.IsLost ? pilot.FellAt : [.. pilot.FellAt, Pilot.Whereabouts];
        var run = new StageTry(stage, hero, energy, isWon, seconds, pilot.Hits, pilot.FellAt.Count, (log?.totalCoin ?? 0, log?.totalDM ?? 0), string.Join(" · ", where));
        if (Scene.Name != LastStoryScene.Name)
            GoHome(game);
        return run;
    }

    private static bool IsInMenu => Scene.Name == SelectScene.Name;
    private static bool IsInStage => MainEventsLog.Instance is not null;

    private static void GoHome(Host game)
    {
        var log = MainEventsLog.Instance;
        if (!Pilot.Done && !Pilot.IsLost)
            log.Pause();
        game.Advance(BoardSeconds);
        if (log.HoiSinhCanvas.Active)
            Press(game, nameof(log.nothanks));
        Press(game, log.GameOverCanvas.Active ? nameof(log.BackToMainNoAds2Lose) : nameof(log.BackToMain));
        Until(game, () => IsInMenu);
    }

    private static void Press(Host game, string button)
    {
        Until(game, () => Array.Exists(Scene.All<Button>(), thing => thing.Name == button && thing.Answers));
        game.Click(button);
        game.Advance(1);
    }

    private static void Until(Host game, Func<bool> isThere, Action? act = null)
    {
        for (var start = Time.RealNow; !isThere(); game.Step())
        {
            if (Time.RealNow - start > SoonEnough)
                throw new TimeoutException($"{Scene.Name} leads nowhere; what answers there: {string.Join(", ", Scene.All<Button>().Where(thing => thing.Answers).Select(thing => thing.Name))}");
            act?.Invoke();
        }
    }

    // ---- the menu ----

    private void Look(Host game, bool takesAll)
    {
        _visit.When = $"day {Day}, stage {_diary.Next}";
        FollowGuide(game);
        if (takesAll)
            _visit.TakeWhatWaits(game);
        _visit.Spend(game);
        DailyRewardManager.Instance.dailyPanelPopUp.Close();
        CloudSaving.SaveCharacters();
        game.Advance(1);
    }

    /// <summary>Somebody shows him round, and he presses what the hand points at.</summary>
    private static void FollowGuide(Host game)
    {
        const float patience = 7;
        var guide = Scene.First<TutorialManager>()!;
        if (guide.TutorialCase == TutorialCase.None)
            return;
        for (var last = Time.RealNow; Time.RealNow - last < patience; game.Advance(0.2f))
        {
            if (!guide.page.Active)
                continue;
            game.Click("PressThis");
            last = Time.RealNow;
        }
    }

    // ---- what is kept ----

    private void Listen(LogLine line)
    {
        if (line.Level != LogLevel.Error)
            return;
        Console.Error.WriteLine($"{_visit.When}: {line}");
        _diary.Errors.Add($"{_visit.When}: {line}");
    }

    private static string Before(string folder, int stage) => Path.Combine(folder, $"before-{stage}");

    private static void Copy(string from, string to)
    {
        if (Directory.Exists(to))
            Directory.Delete(to, recursive: true);
        Directory.CreateDirectory(to);
        foreach (var file in Directory.GetFiles(from, "*", SearchOption.AllDirectories))
        {
            var copy = Path.Combine(to, Path.GetRelativePath(from, file));
            Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
            File.Copy(file, copy);
        }
    }

    private static string Tell(StageTry run) => string.Create(CultureInfo.InvariantCulture,
        $"{run.Hero.Day,3} {run.Stage,3} {(run.IsWon ? "won " : "LOST")} {run.Seconds,4} s  {run.Hero.Attack,4},{run.Hero.Health,-5} {run.Hero.Against:0.00}  {run.Lives} lives {run.Hits,3} hits  gold {run.Hero.Gold,6} +{run.Found.Gold,5}  gems {run.Hero.Gems,4} +{run.Found.Gems,2}  metal {run.Hero.Metal,4}  levels {run.Hero.Slots:0.0}  worn {run.Hero.Worn:0.0}  wishes {run.Hero.Wishes}  {run.Where}");
}
