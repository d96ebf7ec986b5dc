namespace EmberWilds;

/// <summary>
/// How far a purchase has come, as the game reports it to the server. The server learns from the platform, not from
/// the game, that a purchase is paid.
/// </summary>
public static class OrderStatus
{
    public const string Begun = "0";
    public const string HandedOut = "2";
}
