namespace Duskfable.Game;

/// <summary>The rewards along a road of levels, one a level. The player takes each once, if the track is his.</summary>
/// <param name="receivedEntry">Where it is saved which were taken.</param>
/// <param name="ownedEntry">Where it is saved that the track was bought; empty for one that everybody has.</param>
public class RewardTrack(string receivedEntry, string ownedEntry = "")
{
    public const int Levels = 30;

    public RewardData[] rewards = [];
    public bool[] received = new bool[Levels];
    public bool isOwned = ownedEntry.Length == 0;

    /// <summary>The reward of a level, counted from 0, when so many levels are reached.</summary>
    public bool IsWaiting(int index, int reached) => isOwned && index < reached && !received[index];

    public bool AnyWaits(int reached) => isOwned && received.AsSpan(0, Math.Min(reached, Levels)).Contains(false);

    public void Take(int index)
    {
        received[index] = true;
        rewards[index].Grant();
    }

    public void TakeAll(int reached)
    {
        for (var i = 0; i < Levels; i++)
            if (IsWaiting(i, reached))
                Take(i);
    }

    public void Buy()
    {
        isOwned = true;
        Save();
    }

    /// <summary>Nothing was taken yet. What was bought stays.</summary>
    public void Begin()
    {
        Load();
        received = new bool[Levels];
        Save();
    }

    /// <summary>What was bought is over.</summary>
    public void Lapse()
    {
        isOwned = ownedEntry.Length == 0;
        Save();
    }

    public void Load()
    {
        received = CloudSaving.ReadList<bool>(receivedEntry, Levels);
        isOwned = ownedEntry.Length == 0 || CloudSaving.GetBool(ownedEntry);
    }

    public void Save()
    {
        CloudSaving.SetString(receivedEntry, Json.Write(received, indented: true));
        if (ownedEntry.Length > 0)
            CloudSaving.SetBool(ownedEntry, isOwned);
    }
}
