namespace EmberWilds;

public static partial class SaveUtil
{
    // Packs bought today, by type from 1
    private const string PacksKey = "Player_Pack_Sell_Count";
    private const int PackTypes = 17;

    /// <summary>
    /// How many packs of each type were bought today. Older records lack the last five types, so none of these counts
    /// as bought.
    /// </summary>
    private static int[] PacksBought()
    {
        var saved = new SavedRecord("packs of the day", Load(PacksKey));
        return [.. Enumerable.Range(0, PackTypes).Select(type => saved.Amount(type))];
    }

    /// <summary><paramref name="pack"/> counts from 1.</summary>
    public static int loadPackSellCount(int pack) => PacksBought().ElementAtOrDefault(pack - 1);

    /// <inheritdoc cref="loadPackSellCount"/>
    public static void savePackSellCount(int pack, int count)
    {
        int[] bought = PacksBought();
        bought[pack - 1] = count;
        Save(PacksKey, Row(bought));
    }

    public static void clearPackSellCount() => Save(PacksKey, Zeros(PackTypes));

    /// <summary>The next stage of the weekend's supply pack; "" is the first.</summary>
    public static string loadGetSunMonAbout() => Load("Player_Get_SUN_MON_Progress");

    public static void saveGetSunMonAbout(int step) => Save("Player_Get_SUN_MON_Progress", step);

    public static void clearGetSunMonAbout() => Clear("Player_Get_SUN_MON_Progress");
}
