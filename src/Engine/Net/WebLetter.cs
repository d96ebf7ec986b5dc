namespace Engine;

public sealed record WebLetter(string Body, IReadOnlyList<KeyValuePair<string, string>> Headers)
{
    /// <summary>How long the sender waits for the reply.</summary>
    public TimeSpan Patience { get; init; } = Web.ReplyTimeout;
}
