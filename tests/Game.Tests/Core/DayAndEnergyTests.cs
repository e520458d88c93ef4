using System.Globalization;

namespace Duskfable.Game.Tests.Core;

public sealed class DayAndEnergyTests : ContentTests
{
    public override void Dispose()
    {
        Clock.Source = null;
        Host.Current?.Dispose();
        base.Dispose();
    }

    /// <summary>Dates of December 2026; the 21st is a Monday.</summary>
    [Theory]
    [InlineData("22 10:00", "22 23:59", false, false)]
    [InlineData("22 23:59", "23 00:01", true, false)]
    [InlineData("20 23:59", "21 00:01", true, true)]
    [InlineData("15 12:00", "22 12:00", true, true)]
    [InlineData("21 12:00", "27 12:00", true, false)]
    [InlineData("21 00:10", "20 23:50", true, true)]
    [InlineData("29 12:00", "20 12:00", true, true)]
    public void A_new_day_or_week_resets_its_flags(string before, string after, bool day, bool week)
    {
        SetClock(before);
        using (new TitleGame(Saves).Ready())
        {
            CloudSaving.SetBool("isDailyShopReset", true);
            CloudSaving.SetBool("isWeeklyQuestReset", true);
        }

        SetClock(after);
        new TitleGame(Saves).Ready();
        Assert.Equal((!day, !week), (CloudSaving.GetBool("isDailyShopReset"), CloudSaving.GetBool("isWeeklyQuestReset")));
    }

    [Fact]
    public void A_day_that_begins_in_the_background_is_told_on_return()
    {
        SetClock("22 23:00");
        var game = new TitleGame(Saves).Ready();
        var days = 0;
        CloudSaving.OnDayChanged += () => days++;

        game.Host.Pause(true);
        game.Host.Pause(false);
        game.Host.Advance(1);
        Assert.Equal(0, days);

        game.Host.Pause(true);
        SetClock("23 01:00");
        game.Host.Pause(false);
        game.Host.Advance(1);
        Assert.Equal(1, days);
    }

    [Theory]
    [InlineData(45, 150, 47, 30)]
    [InlineData(45, 3600, 50, 60)]
    [InlineData(50, 3610, 50, 50)]
    [InlineData(45, -500, 45, 60)]
    public void Energy_grows_while_the_game_is_closed(int energy, int seconds, int expected, float timer)
    {
        SetClock("22 12:00");
        var game = new TitleGame(Saves).Ready();
        var profile = CharacterStats.Instance;
        profile.playerEnergy = energy;
        CloudSaving.Instance.staminaTime = GameTime.Now.AddSeconds(-seconds);

        CloudSaving.CheckStaminaTime();
        Assert.Equal(expected, profile.playerEnergy);
        Assert.Equal(timer, profile.energyTimer, 0.5f);
    }

    [Fact]
    public void Energy_grows_while_the_device_sleeps_with_the_game_open_and_while_the_game_stands_still()
    {
        SetClock("22 12:00");
        var game = new TitleGame(Saves).Ready();
        var profile = CharacterStats.Instance;
        profile.IncreaseEnergy(-profile.playerEnergy);

        game.Host.Frame(20 * 60);
        Assert.Equal(20, profile.playerEnergy);
        Time.Scale = 0;
        game.Host.Advance(5 * 60);
        Assert.Equal(25, profile.playerEnergy);
        game.Host.Frame(8 * 3600);
        Assert.Equal((CharacterStats.MAX_ENERGY, CharacterStats.ENERGY_REGEN_SECONDS), (profile.playerEnergy, profile.energyTimer));
    }

    [Fact]
    public void Minutes_before_a_late_sign_in_are_not_counted_twice()
    {
        SetClock("22 12:00");
        using (new TitleGame(Saves).Ready())
            CharacterStats.Instance.IncreaseEnergy(10 - CharacterStats.Instance.playerEnergy);

        var game = new TitleGame(Saves, prepare: _ => TitleGame.SignIn.Available = false);
        game.Host.Frame(10 * 60);
        SetClock("22 12:10");
        TitleGame.SignIn.Available = true;
        CloudSaving.Instance.LogInButton();
        game.Ready();
        Assert.Equal(20, CharacterStats.Instance.playerEnergy);
    }

    [Fact]
    public void A_point_that_grows_while_the_clock_is_asked_again_is_not_counted_twice()
    {
        SetClock("22 12:00");
        var game = new TitleGame(Saves).Ready();
        CharacterStats.Instance.IncreaseEnergy(10 - CharacterStats.Instance.playerEnergy);
        game.Host.Advance(58);
        game.Host.Pause(true);
        TitleGame.Web.Delay = 3;
        SetClock("22 12:01:02");
        game.Host.Pause(false);
        game.Host.Advance(10);
        Assert.Equal(11, CharacterStats.Instance.playerEnergy);
    }

    /// <summary>In these nights the clocks of Berlin go from 2 to 3, and from 3 back to 2.</summary>
    [Theory]
    [InlineData("2026-03-29T00:49:55Z")]
    [InlineData("2026-10-25T00:49:55Z")]
    public void Twenty_minutes_give_twenty_points_while_the_clocks_are_changed(string before)
    {
        LiveIn("Europe/Berlin");
        try
        {
            var now = DateTimeOffset.Parse(before, CultureInfo.InvariantCulture);
            Clock.Source = () => now;
            using (new TitleGame(Saves).Ready())
                CharacterStats.Instance.IncreaseEnergy(10 - CharacterStats.Instance.playerEnergy);
            // He looks in when the point that grows began before the change.
            now += TimeSpan.FromSeconds(610);
            using (new TitleGame(Saves).Ready())
                now += TimeSpan.FromSeconds(610);
            new TitleGame(Saves).Ready();
            Assert.Equal(30, CharacterStats.Instance.playerEnergy);
        }
        finally
        {
            LiveIn(null);
        }

        static void LiveIn(string? zone)
        {
            Environment.SetEnvironmentVariable("TZ", zone);
            TimeZoneInfo.ClearCachedData();
        }
    }

    /// <summary>He spends some before the clock has answered, and closes the game from the taskbar.</summary>
    [Fact]
    public void What_grows_while_the_game_is_minimised_is_never_lost()
    {
        SetClock("22 12:00");
        var game = new TitleGame(Saves).Ready();
        CharacterStats.Instance.IncreaseEnergy(10 - CharacterStats.Instance.playerEnergy);
        Minimise(game.Host, 10);
        TitleGame.Web.Delay = 3;
        SetClock("22 12:10");
        game.Host.Pause(false);
        game.Host.Step();
        CharacterStats.Instance.ConsumeStamina(5);
        game.Host.Advance(5);
        Assert.Equal(15, CharacterStats.Instance.playerEnergy);

        Minimise(game.Host, 10);
        game.Dispose();
        SetClock("22 12:20:10");
        new TitleGame(Saves).Ready();
        Assert.Equal(25, CharacterStats.Instance.playerEnergy);

        static void Minimise(Host host, int minutes)
        {
            host.Pause(true);
            host.Frame(minutes * 60);
        }
    }

    [Fact]
    public void The_same_minutes_are_not_counted_twice_after_a_crash()
    {
        SetClock("22 12:00");
        var install = Path.Combine(Saves, "a");
        var server = Path.Combine(Saves, "server");
        using (var game = new TitleGame(install, server).Ready())
            CharacterStats.Instance.IncreaseEnergy(10 - CharacterStats.Instance.playerEnergy);

        SetClock("22 12:10");
        var second = new TitleGame(install, server).Ready();
        Assert.Equal(20, CharacterStats.Instance.playerEnergy);
        second.Host.Advance(2);

        new TitleGame(TitleGame.CopyAfterDeath(install), server).Ready();
        Assert.Equal(20, CharacterStats.Instance.playerEnergy);
    }

    /// <summary>What has grown and since when the next point grows belong together, whoever saves the purse.</summary>
    [Fact]
    public void What_grew_while_he_played_is_not_counted_again_after_a_crash_nor_in_a_new_game()
    {
        SetClock("22 12:00");
        string install = Path.Combine(Saves, "a"), server = Path.Combine(Saves, "server");
        var game = new TitleGame(install, server).Ready();
        CharacterStats.Instance.IncreaseEnergy(10 - CharacterStats.Instance.playerEnergy);
        game.Host.Advance(130);
        CloudSaving.SaveCharacters();
        game.Host.Advance(2);

        (install, server) = (TitleGame.CopyAfterDeath(install), TitleGame.CopyAfterDeath(server));
        SetClock("22 12:02:15");
        game = new TitleGame(install, server).Ready();
        Assert.Equal(12, CharacterStats.Instance.playerEnergy);

        game.Host.Advance(600);
        CloudSaving.Instance.ResetPlayer();
        game.Host.Step();
        Scene.Add(new Entity("Profile").With(new CharacterStats()));
        game.Host.Step();
        Assert.Equal(30, CharacterStats.Instance.playerEnergy);
    }

    [Fact]
    public void The_web_clock_counts_half_the_round_trip_and_goes_on_by_itself()
    {
        SetClock("18 10:42:06");
        var game = new TitleGame(Saves, prepare: _ => TitleGame.Web.Delay = 2);
        game.Host.Advance(4);
        SetClock("01 00:00"); // the device's clock has no say any more
        var told = GameTime.UtcNow;
        game.Host.Advance(30);

        Assert.Equal(30, (GameTime.UtcNow - told).TotalSeconds, 3);
        Assert.Equal(DateTime.Parse("2026-12-18 10:42:07", CultureInfo.InvariantCulture).AddSeconds(32), GameTime.UtcNow, TimeSpan.FromSeconds(1.1));
    }

    [Fact]
    public void A_page_that_does_not_answer_is_passed_over()
    {
        new TitleGame(Saves, prepare: _ => GameTime.TIME_URLS = ["local:nowhere", "local:clock"]).Ready();
        Assert.True(GameTime.IsSynced);
    }

    private static void SetClock(string time)
    {
        var now = DateTimeOffset.ParseExact("2026-12-" + time, ["yyyy-MM-dd HH:mm", "yyyy-MM-dd HH:mm:ss"],
            CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal);
        Clock.Source = () => now;
    }
}
