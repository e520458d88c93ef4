using System.Globalization;
using Duskfable.Content;
using Duskfable.Game;

namespace Duskfable.Benchmarks;

/// <summary>The campaign's sixty stages. They are not played: how often they are lost, and what of their coins is found, is assumed here.</summary>
internal static class Journey
{
    public const int Stages = 60;
    /// <summary>As many fall in the stages that are built; "stages" counts them, and the coins.</summary>
    public const int Kills = 10;

    // What is found on the way; the big coins are mostly in jars.
    private const int SmallCoins = 30, BigCoins = 6, Gems = 3;
    private const float ShareWhenLost = 0.6f;
    /// <summary>How many of the hidden props, or of the gems in their places, somebody finds.</summary>
    private const float ShareOfHidden = 0.5f;

    // A soldier, before the curves.
    private const float SoldierHealth = 27, SoldierDamage = 9;
    /// <summary>How much the hero's strength changes the share of runs that is lost.</summary>
    private const float Steepness = 3;

    /// <summary>How hard each stage is meant to be, from 1 to 10.</summary>
    private static readonly int[] Hard =
    [
        1, 2, 2, 3, 4, 3, 4, 3, 5, 4, 5, 5, 5, 6, 7, 4, 5, 6, 4, 6, 7, 5, 7, 7, 5, 7, 6, 8, 5, 9,
        5, 6, 7, 6, 5, 7, 7, 7, 8, 6, 8, 7, 8, 6, 9, 6, 7, 8, 8, 7, 8, 9, 8, 8, 9, 7, 8, 9, 3, 10,
    ];

    /// <summary>The share of runs that a hero of the right strength loses, by that.</summary>
    private static readonly float[] Lost = [0.02f, 0.04f, 0.08f, 0.13f, 0.20f, 0.28f, 0.38f, 0.48f, 0.58f, 0.68f];

    public static readonly Curve Health = DataFiles.CurveOf(nameof(CurveManager.leveHpCurve));
    public static readonly Curve Damage = DataFiles.CurveOf(nameof(CurveManager.levelDamageCurve));

    private static CharacterStats Hero => CharacterStats.Instance;

    /// <summary>One run. True when it was won.</summary>
    public static bool Play(int stage)
    {
        var lost = Lost[Hard[stage - 1] - 1];
        var won = Rng.Float(0, 1) >= 1 / (1 + (1 / lost - 1) * MathF.Pow(Strength(stage), Steepness));
        var worth = new MainEventsLog();
        Coins.Value(worth, stage);
        var gold = (SmallCoins * (worth.minCoinNho + worth.maxCoinNho - 1) + BigCoins * (worth.minCoinTo + worth.maxCoinTo - 1)) / 2;
        Hero.IncreaseGold((int)(gold * (won ? 1 : ShareWhenLost)));
        Hero.IncreaseGem(Gems * (worth.minDM + worth.maxDM - 1) / 2);
        return won;
    }

    public static void CountKills(int number)
    {
        for (var enemy = 0; enemy < number; enemy++)
        {
            MissionManager.Instance.IncreaseDailyEXPData(DailyQuestType.KillEnemies, 1);
            MissionManager.Instance.IncreaseWeeklyEXPData(WeeklyQuestType.KillEnemies, 1);
        }
    }

    /// <summary>What lies hidden in a stage is taken when it is won for the first time.</summary>
    public static void TakeHidden(int stage)
    {
        var number = stage.ToString(CultureInfo.InvariantCulture);
        foreach (var entry in Assets.Get<AtfSpawnTable>(AtfSpawnTable.ResourcesPath)!.entries)
        {
            if (!entry.levels.Contains(number) || Rng.Float(0, 1) > ShareOfHidden)
                continue;
            if (!AtfSpawnProgress.IsInLevel(entry.saveId, number))
                Hero.IncreaseGem(new Atf().gemAmount);
            else if (ArtifactProgress.TryGetArtifactData(entry.saveId, out var prop))
                ArtifactProgress.UnlockArtifact(prop);
        }
    }

    /// <summary>The hero against what the stage is made for: 1 is right.</summary>
    public static float Strength(int stage)
    {
        var (blow, lasts) = Force;
        return MathF.Sqrt(blow / Needed(stage) / Health.At(stage) * lasts / Felt(stage) / Damage.At(stage));
    }

    /// <summary>What a blow of his takes, and what he can take himself; chances are worth their share.</summary>
    public static (float Blow, float Lasts) Force
    {
        get
        {
            var critical = (5 + Hero.talentCrit) / 100 * (0.5f + Hero.talentCritDMG / 100);
            return (Hero.GetPlayerDMGFullStats() * (1 + critical),
                Hero.GetHPFullStats() / (0.9f - Hero.talentReduceDMG / 100) / (0.9f - Hero.talentNeTranh / 100));
        }
    }

    /// <summary>The blow that beats a soldier in as many blows as the stage is hard, as long as no curve lifts him.</summary>
    public static float Needed(int stage) => SoldierHealth / (2.6f + 0.13f * (Hard[stage - 1] - 1));

    /// <summary>The life of which a soldier's blow takes as much as the stage is hard.</summary>
    public static float Felt(int stage) => SoldierDamage / (0.073f + 0.012f * (Hard[stage - 1] - 1));
}
