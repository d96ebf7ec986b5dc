namespace EmberWilds.Server.Calls;

/// <summary>The server won't do it, and undoes what the transaction has changed; the game knows what each code means.</summary>
public sealed class Refusal(string code, string message = "") : Exception(message)
{
    public const string LoginExpired = "-999",
        Closed = "-996",
        SystemError = "-10009",
        NotUnderstood = "-1",
        NoSuchZone = "-2",
        OutOfBounds = "-3";

    public string Code { get; } = code;

    /// <summary>No honest game sends this in that field.</summary>
    public static Refusal Beyond(string field) => new(OutOfBounds, field);

    public static void Unless(bool isAllowed, string code)
    {
        if (!isAllowed)
            throw new Refusal(code);
    }
}
