using static Duskfable.Game.Optional;

namespace Duskfable.Game;

/// <summary>
/// The gold dungeon: enemies come in waves until the clock runs out, and each one killed adds to the gold that is handed over at the end.
/// It is there only in that stage: whoever finds it knows where he is.
/// </summary>
public class GoldDungeonManager : DungeonRun
{
    /// <summary>Seconds between two enemies of a wave.</summary>
    private const float Gap = 0.5f;
    /// <summary>Of the most gold that an enemy can leave.</summary>
    private const float LeastShare = 0.95f;

    public static GoldDungeonManager Instance { get => field.Alive()!; private set; }

    /// <summary>Spawn points of enemies; one of them is drawn for each place.</summary>
    public Entity[] monsterPrefab = [];
    public float thoiGianTungWave = 12, thoiGiamWaveTimer;
    public Material goldMateria;
    public int totalMonsterWave, currentMonsterWave;
    public int totalTimer = 120;
    public float currentTimer;

    // ---- by chapter ----

    public int[] healthBase = [30, 60, 120, 240, 480], attackBase = [8, 14, 24, 40, 64];
    public int[] vangTungCon = [60, 90, 120, 160, 200], tongQuaiTungWave = [6, 7, 8, 9, 10];

    /// <summary>How far the enemies see, and from how far they are brought to life.</summary>
    public int tamNhinRange = 60, tamSpamQuai = 500;
    public int currentChapter, totalGoldReceived;
    public Transform[] spawnPosition = [];
    public Label totalGoldText, timerText;
    public Entity wall;
    /// <summary>The opening cards are dealt: clock and waves run.</summary>
    public bool isPauseAbility;

    private int _shownSecond = -1;

    public override string Entry => CloudSaving.DAILY_GOLD_DUNGEON_TOTAL;
    public override (QuangCaoType AnotherRun, QuangCaoType Revive, QuangCaoType Double) Plays =>
        (QuangCaoType.Gold_Dungeon, QuangCaoType.Gold_Dungeon_HoiSinh, QuangCaoType.Double_Gold_Dungeon);

    protected override void Created() => Instance = this;

    protected override void Started()
    {
        base.Started();
        currentTimer = totalTimer;
        ShowTime();
        thoiGiamWaveTimer = 0.5f;
        currentChapter = ChapterIn(tongQuaiTungWave);
        totalMonsterWave = tongQuaiTungWave[currentChapter];
        CallLater(nameof(EnableWall), 1);
    }

    protected override void Frame()
    {
        if (!isPauseAbility || currentTimer <= 0)
            return;
        currentTimer -= Time.Delta;
        if (currentTimer <= 0)
        {
            StopAll();
            Write(timerText, "0:00");
            NinjaMovementScript.Instance.CongFinish(Entity);
            return;
        }
        ShowTime();
        if (thoiGiamWaveTimer <= 0)
            return;
        thoiGiamWaveTimer -= Time.Delta;
        if (thoiGiamWaveTimer <= 0)
            SpawnMonster();
    }

    public int GetHeathBase() => healthBase[currentChapter];
    public int GetAttackBase() => attackBase[currentChapter];
    public void EnableWall() => Show(wall);

    // ---- waves ----

    /// <summary>Fills the wave up to its size.</summary>
    public void SpawnMonster() => Run(Refill());

    private IEnumerator<Wait> Refill()
    {
        thoiGiamWaveTimer = thoiGianTungWave;
        var missing = totalMonsterWave - currentMonsterWave;
        currentMonsterWave = totalMonsterWave;
        yield return Wait.Seconds(0.1f);

        for (; missing > 0 && currentTimer > 0; missing--)
        {
            var place = Picker.Any(spawnPosition).Position;
            var point = Pool.Spawn(Picker.Any(monsterPrefab), place, Quaternion.Identity);
            if (point.Get<AvatarPooling>() is { } spawner)
                spawner.spawnDistance = tamSpamQuai;
            yield return Wait.Seconds(Gap);
        }
    }

    public void DecreaseEnemyWave()
    {
        if (currentTimer <= 0)
            return;
        currentMonsterWave--;
        IncreaseGoldReceived();
        if (currentMonsterWave == 0)
            SpawnMonster();
    }

    public void IncreaseGoldReceived()
    {
        if (currentTimer <= 0)
            return;
        var most = vangTungCon[currentChapter];
        totalGoldReceived += Rng.Int((int)MathF.Floor(LeastShare * most), most);
        Write(totalGoldText, $"TOTAL GOLD: {totalGoldReceived}");
    }

    // ---- the end ----

    /// <summary>Hands over the gold at once in place of a revive, and nothing more is earned.</summary>
    public override void OpenHoiSinhPopUp()
    {
        currentTimer = 0;
        StopAll();
        MainEventsLog.Instance.NhanThuongDungeon();
    }

    protected override void DoubleReward() => ReceiveItemManager.Instance.DoubleOnlyGoldReward();

    private void ShowTime()
    {
        if ((int)currentTimer == _shownSecond)
            return;
        _shownSecond = (int)currentTimer;
        Write(timerText, $"{_shownSecond / 60:00}:{_shownSecond % 60:00}");
    }
}
