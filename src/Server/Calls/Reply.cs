namespace EmberWilds.Server.Calls;

/// <summary>The members of a reply's "data", or of an object within it.</summary>
public sealed class Reply : Dictionary<string, object?>
{
    public Reply() { }

    /// <summary>A copy of another reply, to add more members to.</summary>
    public Reply(Reply members)
        : base(members) { }

    /// <summary>A reply that only says whether the request was carried out.</summary>
    public static Reply Ok(bool ok = true) => new() { ["ok"] = ok };
}
