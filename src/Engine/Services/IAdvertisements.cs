namespace Duskfable.Engine.Services;

/// <summary>Advertisements that give a reward to those who watch them. One is loaded at a time.</summary>
public interface IAdvertisements
{
    event Action Loaded;
    event Action<string> LoadFailed;
    event Action Displayed;
    event Action<string> DisplayFailed;
    event Action Closed;
    event Action<AdvertisementReward> Rewarded;

    bool Ready { get; }

    /// <summary>Answers with an error, or null. Without the player's consent no film may be chosen by what is known of him.</summary>
    void Initialise(string key, bool consent, Action<string?> done);
    void Load();
    /// <summary>This placement has been shown often enough for now.</summary>
    bool Capped(string placement);
    void Show(string placement);
}
