using EmberWilds.Wire;

namespace EmberWilds.Server.Calls;

/// <summary>The server won't do it, and undoes what the transaction has changed; the game knows what each code means.</summary>
public sealed class Refusal(string code, string message = "") : Exception(message)
{
    /// <summary>A <see cref="RefusalCode"/> or <see cref="GuildRefusal"/>.</summary>
    public string Code { get; } = code;

    /// <summary>No honest game sends this in that field.</summary>
    public static Refusal OutOfRange(string field) => new(RefusalCode.OutOfBounds, field);

    public static void Unless(bool isAllowed, string code)
    {
        if (!isAllowed)
            throw new Refusal(code);
    }
}
