namespace Duskfable.Game;

/// <summary>
/// The missions of a day or a week: how far each has come, the points taken, and the chests that stand along them. It is stored in four
/// entries, named by <paramref name="keys"/>.
/// </summary>
public class MissionPeriod(MissionPeriod.Keys keys, MissionKind[] kinds, int[] goals)
{
    /// <param name="Begun">False when a new period is due.</param>
    public sealed record Keys(string Total, string Received, string Progress, string List, string Begun);

    /// <summary>By type.</summary>
    public readonly MissionKind[] kinds = kinds;
    /// <summary>What can be taken comes first, what was taken last.</summary>
    public List<Mission> missions = [];
    /// <summary>By type. It can end above what is asked for.</summary>
    public int[] progress = new int[kinds.Length];
    /// <summary>The points taken so far.</summary>
    public int total;
    /// <summary>The chests that were emptied.</summary>
    public bool[] received = new bool[goals.Length];

    /// <summary>How many chests the points have reached.</summary>
    public int Reached
    {
        get
        {
            var reached = 0;
            var left = total;
            while (reached < goals.Length && left >= goals[reached])
                left -= goals[reached++];
            return reached;
        }
    }

    public bool HasMissionToClaim => missions.Exists(mission => !mission.done && IsReached(mission));
    public bool HasChestToOpen => received.AsSpan(0, Reached).Contains(false);
    public bool CallsForPlayer => HasMissionToClaim || HasChestToOpen;

    public bool IsReached(Mission mission) => progress[mission.questType] >= kinds[mission.questType].requirement;

    /// <summary>Goes on where the save is, or begins anew. False when it has begun.</summary>
    public bool Load(bool isFirstTime)
    {
        if (isFirstTime || !CloudSaving.GetBool(keys.Begun))
        {
            Begin();
            return false;
        }
        total = CloudSaving.GetInt(keys.Total);
        received = CloudSaving.ReadList<bool>(keys.Received, goals.Length);
        progress = CloudSaving.ReadCounts(keys.Progress, kinds.Length);
        missions = CloudSaving.ReadRecords<Mission>(keys.List);
        // One of each kind, whatever the save holds.
        missions = [.. missions.Where(mission => mission.questType >= 0 && mission.questType < kinds.Length).DistinctBy(mission => mission.questType)];
        for (var type = 0; type < kinds.Length; type++)
            if (!missions.Exists(mission => mission.questType == type))
                missions.Add(new Mission { questType = type });
        return true;
    }

    public void Save()
    {
        CloudSaving.SetInt(keys.Total, total);
        CloudSaving.SetString(keys.Received, Json.Write(received, indented: true));
        SaveProgress();
        SaveList();
    }

    /// <summary>True when the mission can be claimed by it. One that was reached counts no further.</summary>
    public bool Count(int type, int amount)
    {
        // There are none until the day is known.
        if (missions.Find(mission => mission.questType == type) is not { } mission || mission.done || IsReached(mission))
            return false;
        progress[type] += amount;
        mission.claim = IsReached(mission);
        if (mission.claim)
        {
            Sort();
            SaveList();
        }
        SaveProgress();
        return mission.claim;
    }

    /// <summary>The mission is over; these are its points.</summary>
    public int Claim(Mission mission)
    {
        mission.done = true;
        mission.claim = false;
        Sort();
        return kinds[mission.questType].points;
    }

    public void Sort() => missions = [.. missions.OrderByDescending(mission => mission.claim).ThenBy(mission => mission.done)];

    private void Begin()
    {
        missions = [.. Enumerable.Range(0, kinds.Length).OrderBy(type => kinds[type].place).Select(type => new Mission { questType = type })];
        progress = Array.ConvertAll(kinds, kind => kind.progress);
        received = new bool[goals.Length];
        total = 0;
        CloudSaving.SetBool(keys.Begun, true);
    }

    private void SaveProgress() => CloudSaving.SetString(keys.Progress, Json.Write(progress, indented: true));
    private void SaveList() => CloudSaving.SetString(keys.List, Json.Write(missions, indented: true));
}
