namespace Duskfable.Engine.Services;

/// <summary>Gives every player of this device an account.</summary>
public sealed class LocalAccounts : LocalService, IAccounts
{
    /// <summary>What <see cref="Prepare"/> answers.</summary>
    public string Readiness { get; set; } = "Available";

    public void Prepare(Action<string> ready) => Answers.After(Delay, () => ready(Readiness));

    public void SignIn(string serverCode, Action<string?, string?> answer) =>
        Answer(failure => answer(failure == null ? serverCode.Replace("code-of-", "") : null, failure));
}
