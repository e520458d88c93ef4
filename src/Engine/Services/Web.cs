using System.Globalization;
using System.Net.Http.Headers;

namespace Duskfable.Engine.Services;

/// <summary>
/// The web, and beside it pages that this device answers itself, at addresses like <c>local:clock</c>, so that the game needs no network.
/// </summary>
public sealed class Web : LocalService, IWeb
{
    public const string LocalScheme = "local:";
    private static readonly HttpClient Client = new() { Timeout = Timeout.InfiniteTimeSpan, MaxResponseContentBufferSize = 4 << 20 };

    /// <summary>The local pages by name: what comes in is the body of the request.</summary>
    public Dictionary<string, Func<string, WebReply>> Pages { get; } = new()
    {
        ["clock"] = _ => new WebReply(200, "", new Dictionary<string, string>(StringComparer.OrdinalIgnoreCase)
        {
            ["Date"] = Clock.UtcNow.ToString("r", CultureInfo.InvariantCulture),
        }),
    };

    public WebCall Send(string method, string address, int timeoutSeconds, string? body = null)
    {
        var call = new WebCall();
        if (address.StartsWith(LocalScheme, StringComparison.Ordinal))
            AnswerHere(call, address[LocalScheme.Length..], timeoutSeconds, body ?? "");
        else
            _ = Ask(call, method, address, timeoutSeconds, body);
        return call;
    }

    private void AnswerHere(WebCall call, string page, int timeoutSeconds, string body)
    {
        if (Delay > timeoutSeconds)
            Answers.After(timeoutSeconds, () => call.Finish(null, "too late"));
        else
            Answer(failure => call.Finish(failure == null && Pages.TryGetValue(page, out var answer) ? answer(body) : null, failure ?? "no such page"));
    }

    private static async Task Ask(WebCall call, string method, string address, int timeoutSeconds, string? body)
    {
        try
        {
            using var timeout = new CancellationTokenSource(TimeSpan.FromSeconds(timeoutSeconds));
            using var request = new HttpRequestMessage(new HttpMethod(method), address);
            if (body != null)
                request.Content = new StringContent(body, new MediaTypeHeaderValue("application/json"));

            using var response = await Client.SendAsync(request, timeout.Token).ConfigureAwait(false);
            var headers = response.Headers.Concat(response.Content.Headers)
                .ToDictionary(header => header.Key, header => string.Join(", ", header.Value), StringComparer.OrdinalIgnoreCase);
            var reply = new WebReply((int)response.StatusCode, await response.Content.ReadAsStringAsync(timeout.Token).ConfigureAwait(false), headers);
            Answers.After(0, () => call.Finish(reply));
        }
        catch (Exception problem) when (problem is
            HttpRequestException or OperationCanceledException or UriFormatException or InvalidOperationException or NotSupportedException)
        {
            Answers.After(0, () => call.Finish(null, problem.Message));
        }
    }
}
