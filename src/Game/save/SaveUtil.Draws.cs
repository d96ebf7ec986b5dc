namespace EmberWilds;

// Draws of pets, stones and cores, and what becomes of them: syntheses, transforms and exchanges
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

    /// <summary>Long past: the first one is free at once.</summary>
    private static string LongAgo => ClacUtil.timeToStr(Registry.LastServerTime.AddYears(-5));

    /// <summary>When the next free pet can be drawn.</summary>
    public static string loadDailyFreePetRefreshTime() => Saved("Daily_Free_Pet_Refresh_Time", LongAgo);

    /// <inheritdoc cref="loadDailyFreePetRefreshTime"/>
    public static string NextFreePetDraw() => loadDailyFreePetRefreshTime();

    public static void saveDailyFreePetRefreshTime(string nextDraw) =>
        Save("Daily_Free_Pet_Refresh_Time", nextDraw);

    public static void SaveNextFreePetDraw(string nextDraw) => saveDailyFreePetRefreshTime(nextDraw);

    /// <summary>When the next free accessory can be drawn.</summary>
    public static string loadDailyFreeStoneRefreshTime() => Saved("Daily_Free_Stone_Refresh_Time", LongAgo);

    /// <inheritdoc cref="loadDailyFreeStoneRefreshTime"/>
    public static string NextFreeStoneDraw() => loadDailyFreeStoneRefreshTime();

    public static void saveDailyFreeStoneRefreshTime(string nextDraw) =>
        Save("Daily_Free_Stone_Refresh_Time", nextDraw);

    public static void SaveNextFreeStoneDraw(string nextDraw) => saveDailyFreeStoneRefreshTime(nextDraw);

    /// <summary>When the next free core can be drawn.</summary>
    public static string loadDailyFreeCoreRefreshTime() => Saved("Daily_Free_Core_Refresh_Time", LongAgo);

    /// <inheritdoc cref="loadDailyFreeCoreRefreshTime"/>
    public static string NextFreeCoreDraw() => loadDailyFreeCoreRefreshTime();

    public static void saveDailyFreeCoreRefreshTime(string nextDraw) =>
        Save("Daily_Free_Core_Refresh_Time", nextDraw);

    public static void SaveNextFreeCoreDraw(string nextDraw) => saveDailyFreeCoreRefreshTime(nextDraw);

    /// <summary>Draws made today: of pets, accessories and cores.</summary>
    public static string LoadGachaAllInfo() => Saved("gacha_all_info", whenEmpty: "0|0|0");

    /// <summary>Saves how often pets, accessories and cores were drawn.</summary>
    public static void saveGachaAllInfo() =>
        Save(
            "gacha_all_info",
            Row(
                Registry.Account.PetDrawsToday,
                Registry.Account.StoneDrawsToday,
                Registry.Account.CoreDrawsToday
            )
        );

    /// <summary>In a new game a green pet counts as made, and the reward for a white one as taken.</summary>
    public static string getPetMakeUpInfo() => Saved("Pet_Make_Up_Info", whenEmpty: "1|2|0|0|0|0|0|0|0|0|0");

    /// <summary>Saves the best rarity that merging pets has brought, and the highest whose reward was taken.</summary>
    public static void savePetMakeUpInfo() =>
        Save(
            "Pet_Make_Up_Info",
            Row(Registry.Account.ClaimedPetMergeMilestone, Registry.Account.BestPetMerged) + SixSpareFields
        );

    /// <summary>In a new game a white accessory counts as made.</summary>
    public static string getStoneMakeUpInfo() =>
        Saved("Stone_Make_Up_Info", whenEmpty: "0|1|0|0|0|0|0|0|0|0|0");

    /// <summary>Saves the best rarity that merging accessories has brought, and the highest whose reward was taken.</summary>
    public static void saveStoneMakeUpInfo() =>
        Save(
            "Stone_Make_Up_Info",
            Row(Registry.Account.ClaimedStoneMergeMilestone, Registry.Account.BestStoneMerged) + SixSpareFields
        );

    public static string LoadPetChangeInfo() => Saved("pet_change_info", whenEmpty: "0|0");

    /// <summary>Saves how many pets were changed into Tavro and into Daskir.</summary>
    public static void savePetChangeInfo() =>
        Save(
            "pet_change_info",
            Row(Registry.Account.PetsTurnedIntoTavro, Registry.Account.PetsTurnedIntoDaskir)
        );

    /// <summary>How often the player has changed gold into coins today.</summary>
    public static int loadChangeCoinCount() => Number("Player_Change_Coin_Count");

    /// <summary>Saves how often he has changed gold into coins today.</summary>
    public static void saveChangeCoinCount() =>
        Save("Player_Change_Coin_Count", Registry.Account.CoinExchangesToday);
}
