namespace EmberWilds.Server.Calls;

/// <summary>The server won't do it; the game knows what each code means.</summary>
public sealed class Refusal(string code, string message = "") : Exception(message)
{
    public const string LoginExpired = "-999",
        SystemError = "-10009",
        NotUnderstood = "-1",
        NoSuchZone = "-2";

    public string Code { get; } = code;
}
