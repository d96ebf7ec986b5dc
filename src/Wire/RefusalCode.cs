namespace EmberWilds.Wire;

public static class RefusalCode
{
    /// <summary>The request was accepted; this is no refusal.</summary>
    public const string None = "0";

    /// <summary>The request makes no sense, or comes at the wrong time.</summary>
    public const string NotAccepted = "-1";

    public const string NoSuchZone = "-2";

    /// <summary>A field holds a value that an honest game never sends. The message names the field.</summary>
    public const string OutOfBounds = "-3";

    /// <summary>The server has failed, and has changed nothing.</summary>
    public const string SystemError = "-10009";

    /// <summary>The message may give the reason.</summary>
    public const string LoginExpired = "-999";

    public const string LoginBarred = "-997";

    /// <summary>The message gives the reason.</summary>
    public const string Closed = "-996";

    public const string NotOpenYet = "-799";

    public const string ZoneFull = "-898";

    /// <summary>The message is the address of the new version.</summary>
    public const string GameTooOld = "-899";
}
