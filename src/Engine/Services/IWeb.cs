namespace Duskfable.Engine.Services;

/// <summary>Asks pages of the web.</summary>
public interface IWeb
{
    WebCall Send(string method, string address, int timeoutSeconds, string? body = null);
}
