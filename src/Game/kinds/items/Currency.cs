namespace EmberWilds;

/// <summary>What a price is paid in.</summary>
public static class Currency
{
    public const int Gold = 1;
    public const int Coins = 2;
    public const int GuildPoints = 3;
}
