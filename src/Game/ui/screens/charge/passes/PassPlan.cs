namespace EmberWilds;

/// <summary>
/// A pass pays a reward on each of its days. The rewards lie in two lanes: the coin lane is bought with coins, the
/// gold lane with real money.
/// </summary>
/// <param name="CoinReward">What a day pays in the coin lane, written as "other3*10000": the item's key and the
/// count.</param>
public sealed record PassPlan(
    int Number,
    string Title,
    string CoinLogName,
    int CoinPrice,
    int Yuan,
    string CoinReward,
    string[] GoldRewards,
    string Promise,
    Colour PromiseColour
)
{
    private static readonly Colour Blue = new(0.27058825f, 0.972549f, 1);

    public static readonly PassPlan[] All =
    [
        new(
            Number: 1,
            Title: "周战令",
            CoinLogName: "购买周硬币战令",
            CoinPrice: 4500,
            Yuan: 98,
            CoinReward: ItemKey.Coins + "*10000",
            GoldRewards: [ItemKey.Gold + "*1400"],
            Promise: "[i]购买高级战令，享受10倍超级奖励！连领七日，必买！[i]",
            PromiseColour: new(1, 0.9843137f, 0.38431373f)
        ),
        new(
            Number: 2,
            Title: "月战令",
            CoinLogName: "购买月硬币战令",
            CoinPrice: 24000,
            Yuan: 328,
            CoinReward: ItemKey.PurpleHealthGem + "*1",
            GoldRewards: [ItemKey.Gold + "*1100"],
            Promise: "[i]购买高级战令，享受10倍超级奖励！连领30日，必买！[i]",
            PromiseColour: new(1, 0.44313726f, 0)
        ),
        new(
            Number: 3,
            Title: "双周战令",
            CoinLogName: "购买双周硬币战令",
            CoinPrice: 9000,
            Yuan: 60,
            CoinReward: ItemKey.PurpleAttackGem + "*1",
            GoldRewards: [ItemKey.Gold + "*450"],
            Promise: "[i]购买高级战令，享受10倍超级奖励！连领14日，必买！[i]",
            PromiseColour: Blue
        ),
        new(
            Number: 4,
            Title: "观影战令",
            CoinLogName: "购买观影战令",
            CoinPrice: 9000,
            Yuan: 60,
            CoinReward: ItemKey.AdvertTicket + "*1",
            GoldRewards: [ItemKey.AdvertTicket + "*20", ItemKey.Gold + "*100"],
            Promise: "[i]购买高级战令，享受海量观影券奖励！连领14日，必买！[i]",
            PromiseColour: Blue
        ),
    ];

    public string ClaimSource => Title + "领取";

    /// <param name="number">From 1, in the order of <see cref="All"/>.</param>
    public static PassPlan Of(int number) => All[number - 1];
}
