namespace Duskfable.Engine.Services;

/// <summary>Exchanges the platform's sign-in for an account of the game's own backend.</summary>
public interface IAccounts
{
    /// <summary>Checks what the service needs: "Available", or the name of what is missing.</summary>
    void Prepare(Action<string> ready);

    /// <summary>The user id that belongs to a server code, or why there is none.</summary>
    void SignIn(string serverCode, Action<string?, string?> answer);
}
