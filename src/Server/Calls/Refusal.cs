using EmberWilds.Wire;

namespace EmberWilds.Server.Calls;

/// <summary>Thrown when the server refuses a request. What the transaction has changed is undone.</summary>
public sealed class Refusal(string code, string message = "") : Exception(message)
{
    /// <summary>A <see cref="RefusalCode"/> or <see cref="GuildRefusal"/>.</summary>
    public string Code { get; } = code;

    /// <summary>For a value that no honest game sends.</summary>
    public static Refusal OutOfRange(string field) => new(RefusalCode.OutOfBounds, field);

    public static void Unless(bool isAllowed, string code)
    {
        if (!isAllowed)
            throw new Refusal(code);
    }
}
