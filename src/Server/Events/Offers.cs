namespace EmberWilds.Server.Events;

/// <summary>
/// Rewards that a player buys for a sum in yuan, or gets once he has paid that sum in a round. The sum has to be one of
/// the prices in the game's table Charge.
/// </summary>
public sealed record Pack(int Yuan, Reward[] Rewards, int Times = 1);

public sealed record Goal(int At, Reward Reward);

/// <param name="Times">How often a player can buy this in a round, or with <paramref name="Daily"/> in a day.</param>
public sealed record Offer(
    Reward Reward,
    int Price,
    int Was,
    int Times,
    bool Daily = false,
    bool Coins = false,
    int Level = 0
);

/// <summary>
/// Something in an event's exchange. It costs candy or plain coupons. With <paramref name="Fine"/>, it costs horns or
/// fine coupons.
/// </summary>
public sealed record Trade(
    Reward Reward,
    int Price,
    int Times,
    bool Daily = false,
    bool Fine = false,
    int Level = 0
);

/// <summary>A rare prize of a blessing, and how often a player can win it.</summary>
/// <param name="EveryOfTens">After how many draws the prize is due for a player who draws ten at a time.</param>
public sealed record RarePrize(Reward Reward, int Times, int EverySingle, int EveryOfTens, int ChanceIn1000);
