using System.Text.Json;

namespace Duskfable.Game;

/// <summary>
/// Sends a gift code to its service, gives what it answers, and confirms that it has arrived. It stands on an object that stays awake, so an
/// answer also reaches a player who has closed the settings meanwhile.
/// </summary>
public partial class Redeem : Component
{
    private const int TimeoutSeconds = 30;

    /// <summary>The address of the service; without one only the codes of this device count.</summary>
    public string apiUrl = "";
    public TextField codeInput;
    public Button redeemButton;
    public Label messageText, claimPreviewText;
    public Entity redeemPanel;
    public RedeemCodeManager offline;

    /// <summary>Seconds until the next code may be tried, in real time: the board of rewards holds the game.</summary>
    public float submitCooldown = 10;
    /// <summary>Seconds before each further attempt to confirm.</summary>
    public int[] confirmRetryDelays = [10, 30, 60, 90];
    public bool isSubmitting;

    private bool _confirmed;

    /// <summary>The name by which the service knows the player.</summary>
    private static string UserId => Online.Cloud.UserId ?? "";

    public void OnClickRedeem()
    {
        if (isSubmitting)
            return;
        var code = codeInput.Text.Trim();
        if (code.Length == 0)
            SetMessage("Please enter code.");
        else if (apiUrl.Length == 0 || offline.redeemCodes.Exists(known => known.code == code))
            TryHere();
        else if (!IsSafe(apiUrl))
            SetMessage("Codes are not available here.");
        else if (UserId.Length == 0)
            SetMessage("Please sign in first.");
        else
            Run(Submit(code));
    }

    /// <summary>Hides the panel for good: what was given could not be confirmed, and another code would fare no better.</summary>
    public void CloseRedeemPanel()
    {
        Lock(true);
        redeemPanel.Active = false;
    }

    public void SetMessage(string text)
    {
        Log.Info(text);
        messageText.Text = text;
    }

    private void TryHere()
    {
        if (offline.HasCodes)
            offline.ConfirmCodeButton();
        else
            SetMessage("Codes are not available here.");
    }

    /// <summary>A player's name is not sent in the clear, but to this device itself.</summary>
    private static bool IsSafe(string address) =>
        Uri.TryCreate(address, UriKind.Absolute, out var page) && (page.Scheme == Uri.UriSchemeHttps || page.Scheme == Uri.UriSchemeHttp && page.IsLoopback);

    private void Lock(bool locked)
    {
        isSubmitting = locked;
        redeemButton.Usable = !locked;
    }

    // ---- the exchange ----

    private IEnumerator<Wait> Submit(string code)
    {
        Lock(true);
        SetMessage("Checking code...");
        var call = CreatePostRequest(Json.Write(new RedeemRequest { action = "redeem", code = code, userId = UserId }));
        yield return Wait.Until(() => call.Done);

        if (!call.Succeeded)
        {
            Log.Warn($"Redeem network error: {Problem(call)}");
            SetMessage("Network error.");
        }
        else if (Accept(call.Text))
        {
            yield return Wait.For(Run(ConfirmUntilHeard(code)));
            if (!_confirmed)
            {
                Log.Error("Confirm failed after all retries. Redeem UI will be closed.");
                CloseRedeemPanel();
                yield break;
            }
            Log.Info("Redeem flow completed.");
        }
        yield return Wait.RealSeconds(submitCooldown);
        SetMessage("");
        Lock(false);
    }

    private WebCall CreatePostRequest(string json) => Online.Web.Send("POST", apiUrl, TimeoutSeconds, json);

    private static string Problem(WebCall call) => call.ConnectionFailed ? call.Error : $"status {call.Status}";

    /// <summary>True when gifts were given. All of the answer is understood before any of it is given, so it comes whole or not at all.</summary>
    private bool Accept(string text)
    {
        try
        {
            var reply = Json.Read<RedeemReply>(text) ?? throw new FormatException("The answer is empty.");
            if (!reply.success)
                SetMessage(reply.message ?? "");
            else if (reply.rewards.ValueKind != JsonValueKind.Array)
                SetMessage("Reward data error.");
            else
            {
                var rewards = Json.Read<RedeemReward[]>(reply.rewards.GetRawText())!;
                Check(rewards);
                ShowPreview(rewards);
                Grant(rewards);
                CloudSaving.SyncNow();
                SetMessage("Reward received!");
                codeInput.Text = ""; // for the next one
                return true;
            }
        }
        catch (FormatException problem)
        {
            Log.Error($"The service for gift codes: {problem.Message}");
            SetMessage("Response error.");
        }
        return false;
    }

    private IEnumerator<Wait> ConfirmUntilHeard(string code)
    {
        yield return Wait.For(Run(Confirm(code)));
        foreach (var delay in confirmRetryDelays)
        {
            if (_confirmed)
                yield break;
            Log.Warn($"Confirm failed. Retry after {delay} seconds.");
            yield return Wait.RealSeconds(delay);
            yield return Wait.For(Run(Confirm(code)));
        }
    }

    /// <summary>The service hears of it when the disk has the gifts: after that the code gives nothing any more.</summary>
    private IEnumerator<Wait> Confirm(string code)
    {
        if (Preferences.Refused)
        {
            _confirmed = Fail("The gifts are not on the disk yet.");
            yield break;
        }
        var call = CreatePostRequest(Json.Write(new RedeemRequest { action = "confirm", code = code, userId = UserId }));
        yield return Wait.Until(() => call.Done);
        _confirmed = call.Succeeded ? IsConfirmed(call.Text) : Fail($"Confirm network error: {Problem(call)}");
    }

    private static bool IsConfirmed(string text)
    {
        try
        {
            var reply = Json.Read<RedeemReply>(text);
            if (reply is not { success: true })
                return Fail($"Confirm failed: {reply?.message}");
            Log.Info("Confirm success.");
            return true;
        }
        catch (FormatException problem)
        {
            Log.Error($"The service for gift codes: {problem.Message}");
            return false;
        }
    }

    private static bool Fail(string words)
    {
        Log.Warn(words);
        return false;
    }
}
