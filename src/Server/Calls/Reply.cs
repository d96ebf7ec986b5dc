namespace EmberWilds.Server.Calls;

/// <summary>The members of a reply's "data", or of an object within it.</summary>
public sealed class Reply : Dictionary<string, object?>
{
    public Reply() { }

    /// <summary>To add more members to.</summary>
    public Reply(Reply members)
        : base(members) { }

    /// <summary>A reply that only says whether it was done.</summary>
    public static Reply Ok(bool ok = true) => new() { ["ok"] = ok };
}
