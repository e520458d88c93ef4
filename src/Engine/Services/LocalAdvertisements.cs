namespace Duskfable.Engine.Services;

/// <summary>Shows a short panel with a count-down in place of a film, and then gives the reward.</summary>
public sealed class LocalAdvertisements : LocalService, IAdvertisements
{
    /// <summary>How long the panel stays.</summary>
    public float Seconds { get; set; } = 3;
    public HashSet<string> CappedPlacements { get; } = [];
    public bool Ready { get; private set; }
    /// <summary>What the game said of it.</summary>
    public bool Consent { get; private set; }

    public event Action? Loaded;
    public event Action<string>? LoadFailed;
    public event Action? Displayed;
    public event Action<string>? DisplayFailed;
    public event Action? Closed;
    public event Action<AdvertisementReward>? Rewarded;

    public void Initialise(string key, bool consent, Action<string?> done)
    {
        Consent = consent;
        Answer(done);
    }

    public void Load() => Answer(failure =>
    {
        Ready = failure == null;
        if (Ready)
            Loaded?.Invoke();
        else
            LoadFailed?.Invoke(failure!);
    });

    public bool Capped(string placement) => CappedPlacements.Contains(placement);

    public void Show(string placement) => Answer(failure =>
    {
        if (failure != null || !Ready)
        {
            DisplayFailed?.Invoke(failure ?? "nothing is loaded");
            return;
        }

        Ready = false;
        Scene.Add(AdvertisementPanel.Build(Seconds, watched => Finish(placement, watched)));
        Displayed?.Invoke();
    });

    private void Finish(string placement, bool watched) => Answers.After(0, () =>
    {
        if (watched)
            Rewarded?.Invoke(new AdvertisementReward(placement, 1, "Reward"));
        Closed?.Invoke();
    });
}
