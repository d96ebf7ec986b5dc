namespace EmberWilds.Server.Calls;

/// <summary>The members of a reply's "data", or of an object within it.</summary>
public sealed class Reply : Dictionary<string, object?>
{
    public Reply() { }

    /// <summary>To add more members to.</summary>
    public Reply(Reply members)
        : base(members) { }

    public static Reply Ok(bool ok = true) => new() { ["ok"] = ok };

    /// <summary>Good for everything that isn't there yet: each window opens and is empty.</summary>
    public static Reply Nothing() =>
        new()
        {
            ["ok"] = true,
            ["mail"] = "0",
            ["myRankNo"] = false,
            ["lastMyRankNo"] = false,
            ["total"] = 0,
            ["rank"] = None,
            ["list"] = None,
            ["news"] = None,
            ["messages"] = None,
            ["logs"] = None,
            ["users"] = None,
            ["members"] = None,
            ["guilds"] = None,
            ["ranks"] = None,
        };

    public static readonly object[] None = [];
}
