namespace Duskfable.Engine.Services;

/// <summary>Shows something of the game's own, and then gives the reward.</summary>
public sealed class LocalAdvertisements : LocalService, IAdvertisements
{
    /// <summary>Builds what is shown, with its <see cref="Interlude"/>; without one the screen is dark for a while.</summary>
    public Func<Entity>? Shown { get; set; }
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
        var shown = Shown?.Invoke() ?? DarkInterlude.Build();
        shown.Need<Interlude>().Over = wasSeen => Finish(placement, wasSeen);
        Scene.Add(shown);
        Displayed?.Invoke();
    });

    private void Finish(string placement, bool watched) => Answers.After(0, () =>
    {
        if (watched)
            Rewarded?.Invoke(new AdvertisementReward(placement, 1, "Reward"));
        Closed?.Invoke();
    });
}
