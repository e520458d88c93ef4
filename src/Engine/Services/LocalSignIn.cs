namespace Duskfable.Engine.Services;

/// <summary>Signs in a player of this device.</summary>
public sealed class LocalSignIn : LocalService, ISignIn
{
    public bool Available { get; set; } = true;
    public bool SignedIn { get; private set; }

    /// <summary>Who signs in next.</summary>
    public string Player { get; set; } = "player-1";

    public event Action<SignInStatus, string?>? StatusChanged;

    public void SignIn(bool interactive)
    {
        Answers.After(0, () => StatusChanged?.Invoke(SignInStatus.Authenticating, null));
        Answer(failure =>
        {
            SignedIn = failure == null;
            StatusChanged?.Invoke(SignedIn ? SignInStatus.Authenticated : SignInStatus.NotAvailable, failure);
        });
    }

    public void RequestServerCode(Action<string?, string?> answer) =>
        Answer(failure => answer(failure == null ? "code-of-" + Player : null, failure));
}
