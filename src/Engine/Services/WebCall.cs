namespace Duskfable.Engine.Services;

/// <summary>A request on its way. Wait for <see cref="Done"/>; then it has a reply, or there was no connection.</summary>
public sealed class WebCall
{
    public bool Done { get; private set; }
    /// <summary>No reply at all: no network, no such host, or too late. A page that answers with an error status did reply.</summary>
    public bool ConnectionFailed => Done && Reply == null;
    public WebReply? Reply { get; private set; }
    public string Error { get; private set; } = "";

    public int Status => Reply?.Status ?? 0;
    public string Text => Reply?.Text ?? "";
    public bool Succeeded => Status is >= 200 and < 300;
    public string? Header(string name) => Reply?.Headers.GetValueOrDefault(name);

    internal void Finish(WebReply? reply, string error = "")
    {
        Reply = reply;
        Error = error;
        Done = true;
    }
}
