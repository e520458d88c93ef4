namespace Duskfable.Engine.Services;

/// <summary>The platform's games account.</summary>
public interface ISignIn
{
    bool Available { get; }
    bool SignedIn { get; }

    /// <summary>The new status, and the error when the sign-in failed.</summary>
    event Action<SignInStatus, string?> StatusChanged;

    void SignIn(bool interactive);

    /// <summary>Asks for the code by which other services recognise the player: the code, or an error.</summary>
    void RequestServerCode(Action<string?, string?> answer);
}
