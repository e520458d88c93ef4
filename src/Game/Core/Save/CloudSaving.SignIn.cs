namespace Duskfable.Game;

/// <summary>The way from the sign-in over the web's clock to the first synchronisation. Each failure offers another try.</summary>
public partial class CloudSaving
{
    private const float LOGIN_TIMEOUT_SECONDS = 25;

    private Routine? _loginTimeout;
    private Routine? _clockFetch;

    /// <summary>The account's user is known; the loading screen waits for it.</summary>
    public bool firstUserChange;

    /// <summary>Signs in, or tries again.</summary>
    public void LogInButton()
    {
        if (reconciled)
            return;
        if (!Online.SignIn.Available)
        {
            ShowLoginRetry("Game Services khong kha dung");
            return;
        }

        ShowTitle(waiting: true);
        Stop(_loginTimeout);
        _loginTimeout = Run(GiveUpLogin());

        if (!Online.SignIn.SignedIn)
            Online.SignIn.SignIn(interactive: true);
        else
            GoOnSignedIn();
    }

    public void OnAuthStatusChange(SignInStatus status, string? error)
    {
        if (error != null)
        {
            Log.Error("Failed login with error : " + error);
            ShowLoginRetry("dang nhap loi");
            return;
        }

        Log.Info("Received auth status change event");
        Log.Info("Auth status: " + status);
        if (status == SignInStatus.NotAvailable)
        {
            Log.Info("Load Failed");
            ShowLoginRetry("dang nhap khong kha dung");
        }
        else if (status == SignInStatus.Authenticated)
        {
            GoOnSignedIn();
        }
    }

    public void OnUserChange(string? user, string? error)
    {
        Log.Info("OnUserChange: " + user);
        firstUserChange = true;
        if (!cloudReady || GetCurrentOwnerHash() == Preferences.GetString(OWNER_KEY))
            return;

        // This progress must not flow into somebody else's save; the next start sorts it out.
        cloudReady = false;
        Log.Warn("[CloudSaving] The account has changed during the game: nothing more goes to the cloud until the next start.");
    }

    /// <summary>Somebody else has signed in since the copies were compared: the next start deletes what is in this save.</summary>
    internal static bool HasAccountChanged => reconciled && !cloudReady;

    public void OnSavedDataChange() => Log.Info("OnSavedDataChange");

    public void StartFetchTimeThenSync()
    {
        if (_clockFetch == null || _clockFetch.Done)
            _clockFetch = Run(FetchTimeThenSync());
    }

    private void GoOnSignedIn()
    {
        if (Online.Cloud.Available)
            StartFetchTimeThenSync();
        else
            ShowLoginRetry("cloud khong kha dung");
    }

    private IEnumerator<Wait> GiveUpLogin()
    {
        yield return Wait.RealSeconds(LOGIN_TIMEOUT_SECONDS);

        _loginTimeout = null;
        if (!reconciled)
            ShowLoginRetry("het thoi gian cho dang nhap/dong bo");
    }

    private IEnumerator<Wait> FetchTimeThenSync()
    {
        if (!GameTime.IsSynced)
        {
            var told = false;
            yield return Wait.For(Run(GameTime.Fetch(success => told = success)));
            if (!told)
            {
                _clockFetch = null;
                ShowLoginRetry("khong lay duoc gio web");
                yield break;
            }
        }

        _clockFetch = null;
        if (!reconciled)
            Online.Cloud.Synchronise();
    }

    /// <summary>Back in the foreground: the time may have moved on by days.</summary>
    private IEnumerator<Wait> ResumeRefreshTime()
    {
        yield return Wait.For(Run(GameTime.Fetch()));

        if (isInit && CharacterStats.Instance != null)
            CheckStaminaTime();
        // A busy menu notices the new day by itself, later.
        if (MenuUIManager.Instance is not { IsBusy: true } && CheckDayChanged())
            OnDayChanged?.Invoke();
    }
}
