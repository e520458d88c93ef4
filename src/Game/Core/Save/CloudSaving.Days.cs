using System.Globalization;

namespace Duskfable.Game;

/// <summary>What a new day or week resets, and the energy that grew while the player was away.</summary>
public partial class CloudSaving
{
    private static readonly string[] DailyFlags =
    [
        DAILY_REWARD_RESET, DAILY_QUEST_RESET, DAILY_SHOP_RESET, DAILY_SHOP_TREASURE_RESET, DAILY_SHOP_ENERGY_RESET,
        DAILY_QUICK_CLAIM_RESET, DAILY_EQUIPMENT_PACKAGE_RESET, DAILY_ARTIFACT_RESET, DAILY_PACKAGE_ONE_RESET, DAILY_PACKAGE_TWO_RESET,
        DAILY_PACKAGE_THREE_RESET, DAILY_PACKAGE_FOUR_RESET, DAILY_PACKAGE_FIVE_RESET, DAILY_DUNGEON_RESET,
    ];

    /// <summary>A clock may go back by so many days, as on a journey or when it is set right. Any further, and it was wrong before.</summary>
    private const int MostDaysBack = 2;

    /// <summary>The time when the next energy point began to grow.</summary>
    public DateTime staminaTime;

    /// <summary>A new day has begun while the game was in the background.</summary>
    public static event Action? OnDayChanged;

    /// <summary>Resets the flags when the last login was on another day or in another week.</summary>
    public static bool CheckWeekAndDailyReset()
    {
        var login = GetString(LAST_LOG_IN);
        if (login == null)
            return false;

        var readable = GameTime.TryParseSaved(login, out var last);
        if (readable && WentBack(last))
            return false;
        var newDay = !readable || last.Date != GameTime.Today;
        if (newDay)
            foreach (var flag in DailyFlags)
                SetBool(flag, false);

        if (readable && GetWeekStart(last) == GetWeekStart(GameTime.Now))
            return newDay;
        SetBool(WEEKLY_QUEST_RESET, false);
        return true;
    }

    /// <summary>Notices a new day in a running game.</summary>
    public static bool CheckDayChanged()
    {
        if (Instance == null || !Instance.isInit || !GameTime.IsSynced)
            return false;

        var changed = CheckWeekAndDailyReset();
        RememberLogin();
        if (changed)
        {
            Log.Info("[CloudSaving] Sang ngay moi -> da reset co ngay/tuan.");
            RequestSync();
        }
        return changed;
    }

    /// <summary>A day that comes a second time brings nothing new: the later one stays written down until it is over.</summary>
    private static void RememberLogin()
    {
        if (!GameTime.TryParseSaved(GetString(LAST_LOG_IN), out var last) || !WentBack(last))
            SetString(LAST_LOG_IN, GameTime.ToSaveString(GameTime.Now));
    }

    private static bool WentBack(DateTime last) => last.Date > GameTime.Today && last.Date <= GameTime.Today.AddDays(MostDaysBack);

    /// <summary>The Monday on or before a date.</summary>
    public static DateTime GetWeekStart(DateTime date) => date.Date.AddDays(-(((int)date.DayOfWeek + 6) % 7));

    public static int GetWeek(DateTime date) =>
        CultureInfo.CurrentCulture.Calendar.GetWeekOfYear(date, CalendarWeekRule.FirstFourDayWeek, DayOfWeek.Monday);

    /// <summary>Saves how far the next energy point has grown.</summary>
    public static void SaveStaminaState()
    {
        var time = GameTime.Now;
        var profile = CharacterStats.Instance;
        if (profile != null)
        {
            var elapsed = CharacterStats.ENERGY_REGEN_SECONDS - profile.energyTimer;
            if (elapsed > 0 && profile.playerEnergy < CharacterStats.MAX_ENERGY)
                time = time.AddSeconds(-elapsed);
            SetInt(PLAYER_ENERGY, profile.playerEnergy);
        }

        if (Instance != null)
            Instance.staminaTime = time;
        SetString(STAMINA_TIME, GameTime.ToSaveString(time));
    }

    /// <summary>Adds the energy that grew since <see cref="staminaTime"/>.</summary>
    public static void CheckStaminaTime()
    {
        const int secondsAPoint = (int)CharacterStats.ENERGY_REGEN_SECONDS;

        var profile = CharacterStats.Instance;
        var now = GameTime.Now;
        var seconds = Math.Max(0, (long)Math.Round((now - Instance.staminaTime).TotalSeconds));
        profile.energyTimer = secondsAPoint - seconds % secondsAPoint;
        Instance.staminaTime = now.AddSeconds(-(seconds % secondsAPoint));

        if (profile.playerEnergy < CharacterStats.MAX_ENERGY)
        {
            profile.playerEnergy = (int)Math.Min(CharacterStats.MAX_ENERGY, profile.playerEnergy + seconds / secondsAPoint);
            SetInt(PLAYER_ENERGY, profile.playerEnergy);
            if (MenuUIManager.instance != null)
                MenuUIManager.instance.RefreshEnergyMenu();
        }

        // Or a crash would have the same minutes counted again.
        if (GameTime.IsSynced)
            SaveStaminaState();
    }
}
