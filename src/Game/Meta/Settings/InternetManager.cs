namespace Duskfable.Game;

/// <summary>Looks once whether the game can reach the world, and says so when it can't. Playing goes on all the same.</summary>
public class InternetManager : Component
{
    private const string NoAds = Older.IAPManager.NoAds;
    private const float FirstCheckSeconds = 2;
    private const float PatienceSeconds = 1;
    private const float RevealSeconds = 0.25f;

    public static InternetManager Instance { get => field.Alive()!; private set; }

    /// <summary>A page that answers when the network works. Without one only the device is asked.</summary>
    public string testUrl = "";
    public float timeoutSeconds = 5;
    public PaperPanel popupPanel;
    public Label popupText;
    public Button retryButton;
    public Entity loadingIcon;

    /// <summary>What the last check found.</summary>
    public bool IsConnectedToInternet { get; private set; } = true;

    protected override void Created()
    {
        Instance = this.StaysUnless(Instance);
        if (Instance == this)
            CallLater(nameof(CheckFirst), FirstCheckSeconds);
    }

    public void CheckFirst()
    {
        retryButton.Clicked.Add(() => CheckNow(true));
        CheckNow(false);
    }

    /// <summary>Asks the test page. Whoever bought quiet days is not asked, and nobody is called back then.</summary>
    public void CheckNow(bool showLoading, Action<bool>? callback = null) => Begin(showLoading, testUrl, callback);

    /// <summary>The same, but asks only the device.</summary>
    public void CheckNowEasy(bool showLoading, Action<bool>? callback = null) => Begin(showLoading, "", callback);

    public void ShowLoading(bool isLoading)
    {
        loadingIcon.Active = isLoading;
        if (isLoading)
            ShowAnswer(false);
        else
            Run(Reveal());
    }

    private void Begin(bool showLoading, string page, Action<bool>? callback)
    {
        if (CloudSaving.GetInt(NoAds) == 0)
            Run(Check(showLoading, page, callback));
    }

    private IEnumerator<Wait> Check(bool showLoading, string page, Action<bool>? callback)
    {
        if (showLoading)
            ShowLoading(true);
        var connected = App.NetworkReachable;
        if (!connected)
        {
            Complain("No internet connection");
            if (showLoading)
                yield return Wait.RealSeconds(PatienceSeconds);
        }
        else if (page.Length > 0)
        {
            var call = Online.Web.Send("GET", page, (int)timeoutSeconds);
            yield return Wait.Until(() => call.Done);
            connected = call.Succeeded;
            if (!connected)
                Complain("Unable to access the Internet.\nPlease check your connection and try again");
        }

        if (connected)
            popupPanel.Close();
        IsConnectedToInternet = connected;
        ShowLoading(false);
        callback?.Invoke(connected);
    }

    private void Complain(string words)
    {
        popupText.Text = words;
        popupPanel.Open();
    }

    private IEnumerator<Wait> Reveal()
    {
        yield return Wait.RealSeconds(RevealSeconds);
        ShowAnswer(true);
    }

    private void ShowAnswer(bool shown)
    {
        retryButton.Entity.Active = shown;
        popupText.Entity.Active = shown;
    }
}
