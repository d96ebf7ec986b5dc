namespace EmberWilds;

// Saves and loads how often pets, accessories and cores were drawn
public static partial class SaveUtil
{
    // Numbers of the next single and the next tenfold draw
    private const string FirstDraws = "1|1";

    /// <summary>Numbers of the next single and the next tenfold draw of pets, from 1.</summary>
    public static string LoadPetGachaInfo() => Saved("pet_gacha_info", FirstDraws);

    /// <inheritdoc cref="LoadPetGachaInfo"/>
    public static void savePetGachaInfo(int oneCount, int tenCount) =>
        Save("pet_gacha_info", Row(oneCount, tenCount));

    /// <summary>Numbers of the next single and the next tenfold draw of accessories, from 1.</summary>
    public static string LoadStoneGachaInfo() => Saved("stone_gacha_info", FirstDraws);

    /// <inheritdoc cref="LoadStoneGachaInfo"/>
    public static void saveStoneGachaInfo(int oneCount, int tenCount) =>
        Save("stone_gacha_info", Row(oneCount, tenCount));

    /// <summary>Numbers of the next single and the next tenfold draw of cores, from 1.</summary>
    public static string LoadCoreGachaInfo() => Saved("core_gacha_info", FirstDraws);

    /// <inheritdoc cref="LoadCoreGachaInfo"/>
    public static void saveCoreGachaInfo(int oneCount, int tenCount) =>
        Save("core_gacha_info", Row(oneCount, tenCount));

    /// <summary>Draws made today: of pets, accessories and cores.</summary>
    public static string LoadGachaAllInfo() => Saved("gacha_all_info", whenEmpty: "0|0|0");

    /// <summary>Saves how many pets, accessories and cores were drawn today.</summary>
    public static void saveGachaAllInfo() =>
        Save(
            "gacha_all_info",
            Row(
                Registry.Account.PetDrawsToday,
                Registry.Account.StoneDrawsToday,
                Registry.Account.CoreDrawsToday
            )
        );

    /// <summary>How often the player has changed gold into coins today.</summary>
    public static int loadChangeCoinCount() => Number("Player_Change_Coin_Count");

    /// <summary>Saves how often the player has changed gold into coins today.</summary>
    public static void saveChangeCoinCount() =>
        Save("Player_Change_Coin_Count", Registry.Account.CoinExchangesToday);
}
