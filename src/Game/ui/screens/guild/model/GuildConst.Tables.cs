/*
 * Fills the fixed tables behind the guild's salary, gifts, trades and bosses, and picks the day's
 * gifts and trades out of them by number. Init has to run before GuildData draws or reads its
 * daily lists, because those draws take their upper limit from the size of the tables and saved
 * numbers are looked up in them. The saves hold only numbers, so the order of the rows for gifts
 * and trades is part of the save format.
 */
namespace EmberWilds;

public static partial class GuildConst
{
    private const int SalaryDays = 9,
        ContributionOfADay = 225;
    private const int GiftExp = 50,
        GiftContribution = 25;
    private const int TradedMaterials = 100,
        TradedCoins = 1780;

    /// <summary>The guild's salary, by day; the key is the day's number as text.</summary>
    public static readonly Dictionary<string, GuildSalaryData> dictSalaryData = [];

    /// <summary>
    /// The key is the row's place, counted from 0 in the order of the AskFor calls: mineral water
    /// is 0, the old radio 9.
    /// </summary>
    public static readonly Dictionary<int, GuildDonateItem> listDonateData = [];

    public static readonly Dictionary<int, GuildRecyclingData> dictRecyclingData = [];

    public static readonly Dictionary<string, OperateBossData> dictOperateBossData = [];

    /// <summary>
    /// Can run again, since each Fill method empties its table first. Without that, Add would throw
    /// on the repeated keys of the salary and the bosses, and gifts and trades would be listed
    /// twice under higher numbers.
    /// </summary>
    public static void Init()
    {
        FillSalary();
        FillGifts();
        FillTrades();
        FillBosses();
    }

    /// <summary>Returns the gifts with these numbers in the table.</summary>
    public static List<GuildDonateItem> GetDonateListToday(List<int> curIndex) =>
        [.. curIndex.Where(listDonateData.ContainsKey).Select(index => listDonateData[index])];

    /// <summary>Returns the trades at these places of the table, and marks them as not made yet.</summary>
    public static List<GuildRecyclingData> GetRecyclingListToday(List<int> curIndex)
    {
        // Numbers without a row are skipped, so the result can be shorter than curIndex; its order
        // is kept.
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
        Pay(SalaryDays, item: "", count: 1);
        Pay(day: 1, ItemKey.Coins, count: 2000);
        Pay(day: 2, ItemKey.Electronics, count: 5);
        Pay(day: 3, ItemKey.RifleBullets, count: 300);
        Pay(day: 4, ItemKey.RainWater, count: 20);
        Pay(day: 5, ItemKey.Bandage, count: 30);
        Pay(day: 6, ItemKey.PurpleStoneBox, count: 1);
        Pay(day: 7, ItemKey.Biscuit, count: 30);
        Pay(day: 8, ItemKey.HandgunBullets, count: 300);
    }

    /// <summary>
    /// The points needed grow by 225 with each day: day 1 needs 225, day 3 needs 675 and day 9
    /// needs 2025. Two calls for the same day would throw.
    /// </summary>
    private static void Pay(int day, [ItemKey] string item, int count) =>
        dictSalaryData.Add($"{day}", new(day, needCount: ContributionOfADay * day, item, count));

    private static void FillGifts()
    {
        listDonateData.Clear();
        AskFor(ItemKey.MineralWater, 10);
        AskFor(ItemKey.Gravel, 5);
        AskFor(ItemKey.FineCloth, 5);
        AskFor(ItemKey.FineRope, 5);
        AskFor(ItemKey.Screws, 2);
        AskFor(ItemKey.Wire, 2);
        AskFor(ItemKey.Wood, 20);
        AskFor(ItemKey.Arrows, 30);
        AskFor(ItemKey.Fuel, 30);
        AskFor(ItemKey.OldRadio, 2);
    }

    /// <summary>
    /// Count is read before the row is added, so it is the next free number and the numbers have no
    /// gaps. Put new gifts at the end, or the numbers in today's saved list will point to other
    /// gifts.
    /// </summary>
    private static void AskFor([ItemKey] string item, int count) =>
        listDonateData.Add(listDonateData.Count, new(item, count, GiftExp, GiftContribution));

    private static void FillTrades()
    {
        dictRecyclingData.Clear();
        Trade(ItemKey.FineScrews);
        Trade(ItemKey.WeaponParts);
        Trade(ItemKey.FineCloth);
        Trade(ItemKey.FineRope);
        Trade(ItemKey.FineMetalPlate);
    }

    private static void Trade([ItemKey] string material)
    {
        // Kept in a variable because the row carries its own number besides being stored under it.
        int index = dictRecyclingData.Count;
        dictRecyclingData.Add(
            index,
            new(
                index,
                itemKey: ItemKey.Coins,
                itemCount: TradedCoins,
                needKey: material,
                needCount: TradedMaterials
            )
        );
    }

    /// <summary>
    /// The keys are texts from "1" to "5". Stars are the key plus 3 and hp is the key plus 1, so
    /// boss "3" has 6 stars and hp 4.
    /// </summary>
    private static void FillBosses()
    {
        dictOperateBossData.Clear();
        dictOperateBossData.Add("1", new("终结者I型", star: 4, rarity: Rarity.Blue, hp: 2));
        dictOperateBossData.Add("2", new("终结者II型", star: 5, rarity: Rarity.Purple, hp: 3));
        dictOperateBossData.Add("3", new("终结者III型", star: 6, rarity: Rarity.Gold, hp: 4));
        dictOperateBossData.Add("4", new("终结者IV型", star: 7, rarity: Rarity.Orange, hp: 5));
        dictOperateBossData.Add("5", new("终结者V型", star: 8, rarity: Rarity.Red, hp: 6));
    }
}
