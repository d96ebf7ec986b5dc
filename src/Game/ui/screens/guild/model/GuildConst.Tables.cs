namespace EmberWilds;

// What the guild pays, asks for, trades and fights
public static partial class GuildConst
{
    private const int SalaryDays = 9,
        ContributionOfADay = 225;
    private const int GiftExp = 50,
        GiftContribution = 25;
    private const int TradedMaterials = 100,
        TradedCoins = 1780;

    /// <summary>By the day as text. The ninth comes first, and has a reward of its own in the place of the empty key.</summary>
    public static readonly Dictionary<string, GuildSalaryData> dictSalaryData = [];
    public static readonly Dictionary<int, GuildDonateItem> listDonateData = [];
    public static readonly Dictionary<int, GuildRecyclingData> dictRecyclingData = [];

    /// <summary>By the number of the boss.</summary>
    public static readonly Dictionary<string, OperateBossData> dictOperateBossData = [];

    public static void Init()
    {
        FillSalary();
        FillGifts();
        FillTrades();
        FillBosses();
    }

    /// <summary>The offers at these places of the table. A place that a damaged save has made up is left out.</summary>
    public static List<GuildDonateItem> GetDonateListToday(List<int> curIndex) =>
        [.. curIndex.Where(listDonateData.ContainsKey).Select(index => listDonateData[index])];

    /// <summary>The trades at these places of the table, none of them made yet.</summary>
    public static List<GuildRecyclingData> GetRecyclingListToday(List<int> curIndex)
    {
        List<GuildRecyclingData> trades =
        [
            .. curIndex.Where(dictRecyclingData.ContainsKey).Select(index => dictRecyclingData[index]),
        ];
        trades.ForEach(trade => trade.hasGet = 0);
        return trades;
    }

    private static void FillSalary()
    {
        dictSalaryData.Clear();
        Pay(SalaryDays, "", 1);
        Pay(1, "other3", 2000);
        Pay(2, "material12", 5);
        Pay(3, "bullet2", 300);
        Pay(4, "water3", 20);
        Pay(5, "hp1", 30);
        Pay(6, "other34", 1);
        Pay(7, "food1", 30);
        Pay(8, "bullet1", 300);
    }

    private static void Pay(int day, [ItemKey] string item, int count) =>
        dictSalaryData.Add($"{day}", new(day, ContributionOfADay * day, item, count));

    private static void FillGifts()
    {
        listDonateData.Clear();
        AskFor("water1", 10);
        AskFor("material2", 5);
        AskFor("material15", 5);
        AskFor("material17", 5);
        AskFor("material7", 2);
        AskFor("material11", 2);
        AskFor("material1", 20);
        AskFor("bullet3", 30);
        AskFor("bullet4", 30);
        AskFor("material3", 2);
    }

    private static void AskFor([ItemKey] string item, int count) =>
        listDonateData.Add(listDonateData.Count, new(item, count, GiftExp, GiftContribution));

    private static void FillTrades()
    {
        dictRecyclingData.Clear();
        Trade("material19");
        Trade("material10");
        Trade("material15");
        Trade("material17");
        Trade("material13");
    }

    private static void Trade([ItemKey] string material)
    {
        int index = dictRecyclingData.Count;
        dictRecyclingData.Add(index, new(index, ItemKey.Coins, TradedCoins, material, TradedMaterials));
    }

    private static void FillBosses()
    {
        dictOperateBossData.Clear();
        dictOperateBossData.Add("1", new("终结者I型", 4, 3, 2));
        dictOperateBossData.Add("2", new("终结者II型", 5, 4, 3));
        dictOperateBossData.Add("3", new("终结者III型", 6, 5, 4));
        dictOperateBossData.Add("4", new("终结者IV型", 7, 6, 5));
        dictOperateBossData.Add("5", new("终结者V型", 8, 7, 6));
    }
}
