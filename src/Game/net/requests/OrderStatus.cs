namespace EmberWilds;

/// <summary>How far a purchase has come, as the game tells the server. That it is paid, the server hears from others.</summary>
public static class OrderStatus
{
    public const string Begun = "0";
    public const string HandedOut = "2";
}
