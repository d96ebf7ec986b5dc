using static EmberWilds.Consts;

namespace EmberWilds;

public enum FundMeasure
{
    Level,
    Chapter,
    Abyss,
    Mine,
    NightmareMine,
    NightmareAbyss,
}

/// <summary>
/// The tiers of a growth fund: what each tier asks for, and what it pays. The rewards lie in two lanes: the coin lane
/// is bought with coins, the gold lane with real money.
/// </summary>
/// <param name="CoinItemCounts">How much of <paramref name="CoinItem"/> each tier pays in the coin lane.</param>
public sealed partial record FundPlan(
    int Number,
    string Title,
    FundMeasure Measure,
    int[] Goals,
    int[] CoinItemCounts,
    int[] Gold,
    string CoinItem
)
{
    private const int CheapFunds = 3,
        ChaptersEach = 3;

    public int Steps => Goals.Length;

    public int CoinPrice => Number <= CheapFunds ? 10000 : 20000;

    public int Yuan => Number <= CheapFunds ? 60 : 98;

    /// <summary>The text above the tiers, which says what the gold lane pays back in all.</summary>
    public string Promise =>
        Number switch
        {
            FundKind.Levels => Promised(times: 15, gold: 10000),
            FundKind.Chapters => Promised(times: 25, gold: 15000),
            FundKind.Abyss => Promised(times: 28, gold: 16600),
            _ => Promised(times: 30, gold: 30000),
        };

    public Colour PromiseColour =>
        Number switch
        {
            FundKind.Levels => Colour.FromBytes(255, 251, 98),
            FundKind.Chapters => Colour.FromBytes(98, 216, 255),
            FundKind.Abyss => Colour.FromBytes(220, 98, 255),
            _ => Util.getColor32ByRarity(Rarity.Orange),
        };

    /// <param name="number">A <see cref="FundKind"/>.</param>
    public static FundPlan Of(int number) => All[number - 1];

    /// <summary>Three tiers in a row have the same difficulty.</summary>
    public int DifficultyOf(int step) =>
        step / ChaptersEach + (Number == FundKind.LaterChapters ? Difficulty.Cruel : Difficulty.Normal);

    /// <summary>A level counts once it is reached, everything else once it is done.</summary>
    public bool IsReached(int step, FundProgress progress) =>
        Measure switch
        {
            FundMeasure.Level => progress.Level >= Goals[step],
            FundMeasure.Chapter => progress.HasReached(DifficultyOf(step), Goals[step] + 1),
            FundMeasure.Abyss => progress.NextAbyssFloor > Goals[step],
            FundMeasure.Mine => progress.NextMineFloor > Goals[step],
            FundMeasure.NightmareMine => progress.NextNightmareMineFloor > Goals[step],
            _ => progress.NextNightmareAbyssFloor > Goals[step],
        };

    /// <param name="step">From 0.</param>
    public string Demand(int step)
    {
        int goal = Goals[step];
        return Measure switch
        {
            FundMeasure.Level => $"需{goal}级",
            FundMeasure.Chapter when Number != FundKind.LaterChapters && step < ChaptersEach =>
                $"需通关{goal}章",
            FundMeasure.Chapter => $"需通关{DifficultyNames[DifficultyOf(step) - 1]}{goal}",
            FundMeasure.Abyss => $"需深渊{goal}层",
            FundMeasure.Mine => $"需矿洞{goal}层",
            FundMeasure.NightmareMine => $"噩梦矿洞{goal}层",
            _ => $"噩梦深渊{goal}层",
        };
    }

    public string TooEarly(int step)
    {
        int goal = Goals[step];
        return Measure switch
        {
            FundMeasure.Level => $"等级达到{goal}级可领取",
            FundMeasure.Chapter => $"主线进度达到难度{DifficultyOf(step)}-第{goal}章可领取",
            FundMeasure.Abyss => $"无尽深渊达到{goal}层可领取",
            FundMeasure.Mine => $"矿洞达到{goal}层可领取",
            FundMeasure.NightmareMine => $"噩梦矿洞达到{goal}层可领取",
            _ => $"噩梦深渊达到{goal}层可领取",
        };
    }

    private static string Promised(int times, int gold) =>
        $"[i]购买高级基金，享受{times}倍超级返利！累计返还{gold}金币！！必买！[i]";
}
