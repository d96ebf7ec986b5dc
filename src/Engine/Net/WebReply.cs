using System.Text;

namespace Engine;

/// <summary>What a web server has answered. Status 0: it couldn't be reached, or not in time.</summary>
public sealed record WebReply(int Status, byte[] Content, Func<string, string?> Header, string Problem = "")
{
    public bool HasReachedServer => Status != 0;
    public bool IsGood => Status == 200;
    public string Text => Encoding.UTF8.GetString(Content);

    /// <summary>Somebody is there, but this machine doesn't trust his certificate.</summary>
    public bool IsDistrusted { get; init; }

    /// <summary>That is so because the certificate doesn't hold on the day that this machine's clock shows.</summary>
    public bool IsOutOfDate { get; init; }

    public static WebReply Lost(string problem) => new(Status: 0, [], _ => null, problem);
}
