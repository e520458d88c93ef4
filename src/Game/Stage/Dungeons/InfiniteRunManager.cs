namespace Duskfable.Game;

/// <summary>
/// The endless run: a track of level pieces in a new order each time. Every checkpoint on the way is worth material at the end.
/// </summary>
public class InfiniteRunManager : DungeonRun
{
    private const int MostModules = 8;

    public static InfiniteRunManager Instance { get => field.Alive()!; private set; }

    public List<Entity> modules = [];
    public float distanceModules = 60, startPositionX;
    /// <summary>One for the start, and one for each passed.</summary>
    public int currentCheckPoint;
    public int currentLevel;
    /// <summary>Material for a checkpoint, by chapter.</summary>
    public int[] materialModule = [1, 2, 3, 4, 5];

    public override string Entry => CloudSaving.DAILY_RUNNER_DUNGEON_TOTAL;
    public override (QuangCaoType AnotherRun, QuangCaoType Revive, QuangCaoType Double) Plays =>
        (QuangCaoType.Run_Dungeon, QuangCaoType.Run_Dungeon_HoiSinh, QuangCaoType.Double_Run_Dungeon);

    protected override void Created()
    {
        currentCheckPoint = 1;
        Instance = this;
    }

    protected override void Started()
    {
        base.Started();
        currentLevel = ChapterIn(materialModule);
        MyUtilities.Shuffle(modules);
        for (var k = 0; k < Math.Min(MostModules, modules.Count); k++)
        {
            modules[k].Transform.Position = new Vector3(startPositionX + distanceModules * k, 0, 0);
            modules[k].Active = true;
        }
    }

    public int GetRunnerMaterial() => currentCheckPoint * materialModule[currentLevel];
    public void CheckPoint() => currentCheckPoint++;

    /// <summary>One revive for an advertisement; the next last death ends the run.</summary>
    public override void OpenHoiSinhPopUp()
    {
        if (isHoiSinh)
            MainEventsLog.Instance.NhanThuongDungeon();
        else
            Optional.Show(popUpHoiSinh);
    }

    protected override void DoubleReward() => ReceiveItemManager.Instance.DoubleOnlyMaterialReward();
}
