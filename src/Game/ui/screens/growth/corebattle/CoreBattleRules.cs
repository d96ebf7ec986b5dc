namespace EmberWilds;

/// <summary>
/// The names, prices and rewards of the core battle, a fight against a mutant. The difficulty runs from 2 to 7.
/// </summary>
public static class CoreBattleRules
{
    public const int AdvertTriesADay = 2;
    public const int SweepCoins = 1000;

    private const int HardestDifficulty = 7;

    /// <param name="kind">The number of the mutant, 1 to 4.</param>
    public static string Name(int kind) =>
        kind switch
        {
            1 => "变异的巨大怪鸟",
            2 => "变异的狼人",
            3 => "变异的地精",
            4 => "变异的地刺",
            _ => "",
        };

    [FigureName]
    public static string Figure([CheckedWith("1..4")] int kind) =>
        kind switch
        {
            1 => "niao_ren",
            2 => "lang_ren",
            3 => "di_jing",
            _ => "di_ci",
        };

    public static string DifficultyText(int difficulty)
    {
        var (word, rarity) = difficulty switch
        {
            2 => ("简单", difficulty),
            3 => ("正常", difficulty),
            4 or 5 => ("困难", difficulty),
            6 => ("极难", difficulty),
            _ => ("极难", Rarity.Red),
        };
        return LangUtil.getStr("难度: {0}", $"{Util.getColorByRarity(rarity)}{LangUtil.getStr(word)}[-]");
    }

    /// <param name="paidToday">How often the player has paid today to draw the same thing anew: the mutant, or the buffs.</param>
    public static Price RerollPrice(int paidToday)
    {
        int[] prices = Consts.coreBattleRefreshPriceArr;
        return new(prices[Math.Min(paidToday, prices.Length - 1)], Currency.Coins);
    }

    public static bool HasReward(int boxFromZero, int difficulty) => boxFromZero < difficulty;

    /// <summary>Whether this difficulty gives a box better contents.</summary>
    /// <param name="boxFromZero">Number of the box, 0 to 3. Box 0 is never better.</param>
    public static bool IsBetterReward(int boxFromZero, int difficulty) =>
        difficulty > HardestDifficulty - boxFromZero;

    /// <summary>
    /// The last star of the difficulty flickers. Returns which of its three parts are shown now, at least one.
    /// </summary>
    public static bool[] FlickeringThirds()
    {
        const int ShownPercent = 51;
        bool first = Toss(),
            second = Toss();
        return [first, second, Toss() || !(first || second)];

        static bool Toss() => Util.rndInt(0, 100) < ShownPercent;
    }
}
