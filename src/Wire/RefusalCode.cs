namespace EmberWilds.Wire;

/// <summary>The codes by which a server refuses a request of any kind.</summary>
public static class RefusalCode
{
    /// <summary>The request is answered.</summary>
    public const string None = "0";

    /// <summary>The request makes no sense, or isn't due.</summary>
    public const string NotAccepted = "-1";

    public const string NoSuchZone = "-2";

    /// <summary>A field holds what no honest game sends. The message names it.</summary>
    public const string OutOfBounds = "-3";

    /// <summary>The server has failed; nothing has changed.</summary>
    public const string SystemError = "-10009";

    /// <summary>The login has ended. A message says why, as when the account plays elsewhere.</summary>
    public const string LoginExpired = "-999";

    /// <summary>The account is shut out.</summary>
    public const string LoginBarred = "-997";

    /// <summary>Maintenance. The message tells of it.</summary>
    public const string Closed = "-996";

    /// <summary>The zone hasn't opened yet.</summary>
    public const string NotOpenYet = "-799";

    /// <summary>The zone takes in no newcomers.</summary>
    public const string ZoneFull = "-898";

    /// <summary>The game has to be updated. The message is the address.</summary>
    public const string GameTooOld = "-899";
}
