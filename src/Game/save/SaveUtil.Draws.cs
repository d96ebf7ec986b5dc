/*
 * Stores the draw numbers for pets, stones and cores, the draws made today, and today's coin
 * exchanges. The draw numbers come from the caller as arguments, while the day's counts are read
 * from Registry.Account, so those must be updated before saving.
 */
namespace EmberWilds;

public static partial class SaveUtil
{
    // Numbers of the next single and the next tenfold draw
    private const string FirstDraws = "1|1";

    public static string LoadPetGachaInfo() => Saved("pet_gacha_info", FirstDraws);

    /// <summary>
    /// The single draw comes first: "2|1" means that the next single draw is number 2 and the next
    /// tenfold draw is number 1.
    /// </summary>
    public static void savePetGachaInfo(int oneCount, int tenCount) =>
        Save("pet_gacha_info", Row(oneCount, tenCount));

    public static string LoadStoneGachaInfo() => Saved("stone_gacha_info", FirstDraws);

    public static void saveStoneGachaInfo(int oneCount, int tenCount) =>
        Save("stone_gacha_info", Row(oneCount, tenCount));

    public static string LoadCoreGachaInfo() => Saved("core_gacha_info", FirstDraws);

    public static void saveCoreGachaInfo(int oneCount, int tenCount) =>
        Save("core_gacha_info", Row(oneCount, tenCount));

    public static string LoadGachaAllInfo() => Saved("gacha_all_info", whenEmpty: "0|0|0");

    /// <summary>
    /// The order is pets, stones, cores, each a count for the day and not a draw number.
    /// </summary>
    public static void saveGachaAllInfo() =>
        Save(
            "gacha_all_info",
            Row(
                Registry.Account.PetDrawsToday,
                Registry.Account.StoneDrawsToday,
                Registry.Account.CoreDrawsToday
            )
        );

    public static int loadChangeCoinCount() => Number("Player_Change_Coin_Count");

    public static void saveChangeCoinCount() =>
        Save("Player_Change_Coin_Count", Registry.Account.CoinExchangesToday);
}
