namespace Duskfable.Game;

/// <summary>Asks whether those who show films may know what the player likes. Whoever declines leaves the game, and is asked again next time.</summary>
public class GDPRController : Component
{
    /// <summary>No entry: never asked; 1: accepted; 0: declined. The advertisements are told.</summary>
    [OfTheDevice] public const string Answer = "npa";

    private const float WaitSeconds = 1;

    public PaperPanel GDPR_Popup;
    /// <summary>This scene asks for the player's consent.</summary>
    public bool NeedToCheck;
    public string policyPage = "";

    protected override void Started()
    {
        if (NeedToCheck)
            CallLater(nameof(CheckForGDPR), WaitSeconds);
    }

    public void CheckForGDPR()
    {
        if (Preferences.Has(Answer) && Preferences.GetInt(Answer) != 0)
            return;
        GDPR_Popup.Open();
        if (Preferences.Has(Answer))
            StageTime.Hold(this);
    }

    public void OnUserClickAccept()
    {
        Store(1);
        StageTime.Release(this);
    }

    public void OnUserClickCancel()
    {
        Store(0);
        App.Quit();
    }

    public void OnUserClickPrivacyPolicy()
    {
        StageTime.Release(this);
        App.OpenPage(policyPage);
    }

    private void Store(int answer)
    {
        Preferences.SetInt(Answer, answer);
        Preferences.Flush();
        GDPR_Popup.Close();
    }
}
