namespace Duskfable.Game.Older;

/// <summary>What the stages have written down, by their numbers, and the way into them.</summary>
public static class Stages
{
    public const int MostStars = 3;
    public const int Locked = -1;
    public const int Artifacts = 8;

    /// <summary>1 for each artifact that was bought.</summary>
    [PaidFor] private static readonly string[] BoughtArtifacts = [.. Enumerable.Range(1, Artifacts).Select(static artifact => $"A{artifact}C")];

    /// <summary>Locked, open with no star, or the number of stars.</summary>
    public static int StateOf(int stage) => Math.Clamp(Preferences.GetInt($"{stage}", stage == 1 ? 0 : Locked), Locked, MostStars);

    public static int Stars => Enumerable.Range(1, CampaignSize.Stages).Sum(stage => Math.Max(StateOf(stage), 0));

    public static bool IsBought(int artifact) => CloudSaving.GetInt(BoughtArtifacts[artifact - 1]) != 0;

    /// <summary>The stage where it lies; null before that was drawn.</summary>
    public static string? PlaceOf(int artifact) => CloudSaving.GetString($"A{artifact}");

    /// <summary>It lies with the relic of its number: whoever has taken what is there has found it, too.</summary>
    public static bool IsFound(int artifact) => IsBought(artifact)
        || PlaceOf(artifact) is { } stage && Atf.IsTaken(Assets.Get<ArtifactData>($"artifacts/atf{artifact:000}")!, stage);

    public static void Own(int artifact) => CloudSaving.SetInt(BoughtArtifacts[artifact - 1], 1);

    public static int Found => Enumerable.Range(1, Artifacts).Count(IsFound);

    /// <summary>Covers the screen and leaves, for as much energy as from the newer map. Where there is no such stage yet, nothing happens.</summary>
    public static void Enter(string scene, Entity loading)
    {
        if (!SceneLoader.Has(scene))
        {
            Clicks.Play(VFX_Music_UI.ClickFail);
            return;
        }
        if (CharacterStats.Instance is { } profile)
        {
            if (profile.playerEnergy < CampaignManager.COST_CAMPAIGN_ENERGY)
            {
                Clicks.Play(VFX_Music_UI.ClickFail);
                NotifyMaterialManager.Instance?.SpawnNotification(NotifyMissingType.Stamina);
                return;
            }
            profile.ConsumeStamina(CampaignManager.COST_CAMPAIGN_ENERGY);
        }
        loading.Active = true;
        Scene.Load(scene);
    }
}
