using System.Text;

namespace Engine;

/// <summary>The answer of a web server. Status 0 = the server couldn't be reached, or didn't answer in time.</summary>
public sealed record WebReply(int Status, byte[] Content, Func<string, string?> Header, string Problem = "")
{
    public bool HasReachedServer => Status != 0;
    public bool IsGood => Status == 200;
    public string Text => Encoding.UTF8.GetString(Content);

    /// <summary>True when a server has answered, but this machine doesn't trust its certificate.</summary>
    public bool IsDistrusted { get; init; }

    /// <summary>True when the certificate isn't valid on the date that this machine's clock shows.</summary>
    public bool IsOutOfDate { get; init; }

    public static WebReply Lost(string problem) => new(Status: 0, [], _ => null, problem);
}
