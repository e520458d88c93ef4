namespace Duskfable.Engine.Services;

/// <summary>What all stand-ins have in common: a test says what fails and how long answers take, which also settles their order.</summary>
public abstract class LocalService
{
    /// <summary>Why requests fail from now on; null lets them succeed.</summary>
    public string? Failure { get; set; }

    /// <summary>Seconds of real time until an answer.</summary>
    public float Delay { get; set; }

    /// <summary>Answers with the failure that was set when the request was made.</summary>
    protected void Answer(Action<string?> answer)
    {
        var failure = Failure;
        Answers.After(Delay, () => answer(failure));
    }
}
