namespace EmberWilds.Server.Events;

/// <summary>Rewards for money. A pack's price has to be one of the game's table Charge.</summary>
public sealed record Pack(int Yuan, Reward[] Rewards, int Times = 1);

/// <summary>A reward at a number of draws or points.</summary>
public sealed record Goal(int At, Reward Reward);

/// <summary>In an event's shop, for gold or coins.</summary>
/// <param name="Was">The price that is shown struck out.</param>
/// <param name="Times">In a round; with <paramref name="Daily"/>, on each of its days.</param>
/// <param name="Level">The player's level from which it is sold.</param>
public sealed record Offer(
    Reward Reward,
    int Price,
    int Was,
    int Times,
    bool Daily = false,
    bool Coins = false,
    int Level = 0
);

/// <summary>In an event's exchange, for candy or plain coupons; with <paramref name="Fine"/>, for horns or fine coupons.</summary>
/// <param name="Level">The player's level from which it is offered.</param>
public sealed record Trade(
    Reward Reward,
    int Price,
    int Times,
    bool Daily = false,
    bool Fine = false,
    int Level = 0
);

/// <summary>A blessing that can be won so many times. It is due at every so many single draws, or draws made by tens; else ten draws may bring it by chance.</summary>
/// <param name="EveryOfTens">In draws, not in tens: 30 = with every third ten.</param>
public sealed record RarePrize(Reward Reward, int Times, int EverySingle, int EveryOfTens, int ChanceIn1000);
