namespace EmberWilds;

/// <summary>What a price is paid in. As items, gold and coins are <see cref="ItemKey.Gold"/> and <see cref="ItemKey.Coins"/>.</summary>
public static class Currency
{
    public const int Gold = 1;
    public const int Coins = 2;
    public const int GuildPoints = 3;
}
