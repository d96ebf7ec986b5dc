namespace EmberWilds;

/// <summary>What a pass costs, and what each of its days pays.</summary>
/// <param name="CoinReward">What a day pays in the coin lane, as "other3*10000"; the gold lane may pay several things.</param>
/// <param name="Name">Of the coin lane, as the server's log knows it.</param>
public sealed record PassPlan(
    int Number,
    string Title,
    string Name,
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
            1,
            "周战令",
            "购买周硬币战令",
            CoinPrice: 4500,
            Yuan: 98,
            "other3*10000",
            ["other2*1400"],
            "[i]购买高级战令，享受10倍超级奖励！连领七日，必买！[i]",
            new(1, 0.9843137f, 0.38431373f)
        ),
        new(
            2,
            "月战令",
            "购买月硬币战令",
            CoinPrice: 24000,
            Yuan: 328,
            "rock3_0_4*1",
            ["other2*1100"],
            "[i]购买高级战令，享受10倍超级奖励！连领30日，必买！[i]",
            new(1, 0.44313726f, 0)
        ),
        new(
            3,
            "双周战令",
            "购买双周硬币战令",
            CoinPrice: 9000,
            Yuan: 60,
            "rock1_0_4*1",
            ["other2*450"],
            "[i]购买高级战令，享受10倍超级奖励！连领14日，必买！[i]",
            Blue
        ),
        new(
            4,
            "观影战令",
            "购买观影战令",
            CoinPrice: 9000,
            Yuan: 60,
            "other93*1",
            ["other93*20", "other2*100"],
            "[i]购买高级战令，享受海量观影券奖励！连领14日，必买！[i]",
            Blue
        ),
    ];

    public string ClaimSource => Title + "领取";

    public static PassPlan Of(int number) => All[number - 1];
}
