namespace EmberWilds.Server.Calls;

/// <summary>The members of a reply's "data", or of an object within it.</summary>
public sealed class Reply : Dictionary<string, object?>
{
    public Reply() { }

    public Reply(Reply members)
        : base(members) { }

    public static Reply Ok(bool ok = true) => new() { ["ok"] = ok };
}
