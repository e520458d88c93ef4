using System.Globalization;

namespace Duskfable.Game;

/// <summary>What a new day or week resets, and the energy that grew while the player was away.</summary>
public partial class CloudSaving
{
    /// <summary>The time when the next energy point began to grow.</summary>
    public DateTime staminaTime;

    /// <summary>A new day has begun while the game was in the background.</summary>
    public static event Action? OnDayChanged;

    /// <summary>Resets the flags when the last login was on another day or in another week.</summary>
    public static bool CheckWeekAndDailyReset() => DayResets.Check();

    /// <summary>The Monday on or before a date.</summary>
    public static DateTime GetWeekStart(DateTime date) => DayResets.WeekOf(date);

    /// <summary>The week of the year, from Monday; the first one has at least four days.</summary>
    public static int GetWeek(DateTime date) =>
        CultureInfo.CurrentCulture.Calendar.GetWeekOfYear(date, CalendarWeekRule.FirstFourDayWeek, DayOfWeek.Monday);

    /// <summary>Notices a new day in a running game.</summary>
    public static bool CheckDayChanged()
    {
        if (Instance == null || !Instance.isInit || !GameTime.IsSynced)
            return false;

        var changed = CheckWeekAndDailyReset();
        DayResets.RememberLogin();
        if (changed)
        {
            Log.Info("[CloudSaving] Sang ngay moi -> da reset co ngay/tuan.");
            RequestSync();
        }
        return changed;
    }

    /// <summary>Saves how far the next energy point has grown.</summary>
    public static void SaveStaminaState()
    {
        var time = GameTime.Now;
        var profile = CharacterStats.Instance;
        if (profile != null)
        {
            profile.RegenerateEnergy();
            var elapsed = CharacterStats.ENERGY_REGEN_SECONDS - profile.energyTimer;
            if (elapsed > 0 && profile.playerEnergy < CharacterStats.MAX_ENERGY)
                time = GameTime.Before(elapsed);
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
        var seconds = Math.Max(0, (long)Math.Round(GameTime.SecondsSince(Instance.staminaTime)));
        profile.energyTimer = secondsAPoint - seconds % secondsAPoint;
        Instance.staminaTime = GameTime.Before(seconds % secondsAPoint);

        if (profile.playerEnergy < CharacterStats.MAX_ENERGY)
        {
            profile.playerEnergy = (int)Math.Min(CharacterStats.MAX_ENERGY, profile.playerEnergy + seconds / secondsAPoint);
            SetInt(PLAYER_ENERGY, profile.playerEnergy);
            if (MenuUIManager.Instance != null)
                MenuUIManager.Instance.RefreshEnergyMenu();
        }

        // Or a crash would have the same minutes counted again.
        if (GameTime.IsSynced)
            SaveStaminaState();
    }
}
