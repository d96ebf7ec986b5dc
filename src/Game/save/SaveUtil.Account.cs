/*
 * Saves and loads the account's small records: friends, stamina, synthesis, draws, adverts, shares
 * and the like. A save joins numbers with "|" in a fixed order and hands the text to saveLocalNow
 * through one of the Save overloads. The loading methods return the text as it is, except
 * loadChangeCoinCount, which returns a number, so whoever splits a record relies on the order in
 * which its save method lists the fields. Changing a counter in Account saves nothing until the
 * matching method is called.
 */
using System.Globalization;

namespace EmberWilds;

// How the records of the account are written, and its small counters.
// Each save writes a whole record from the account's fields; the zeros at the end of many are room for fields to come.
public static partial class SaveUtil
{
    /// <summary>
    /// Begins with a bar, so it can be put straight behind a Row; Zeros has none and needs one
    /// added.
    /// </summary>
    private const string SixZeros = "|0|0|0|0|0|0";

    /// <summary>
    /// Looked up anew at each use. The account must exist before a method that reads its fields is
    /// called, otherwise that method throws.
    /// </summary>
    private static SysObj Account => MyGameGolbal.sysObj!;

    private static void Save(string key, string record) => saveLocalNow(key, record, false);
    private static void Save(string key, int number) => Save(key, Text(number));
    private static void Save(string key, DateTime time) => Save(key, ClacUtil.timeToStr(time));
    private static string Load(string key) => getLocalNow(key, true);
    private static string Text(int number) => number.ToString(CultureInfo.InvariantCulture);
    private static string Row(params int[] numbers) => string.Join('|', numbers);
    private static string Flag(bool isSet) => isSet ? "1" : "0";
    private static string Zeros(int count) => string.Join('|', Enumerable.Repeat(0, count));

    private static int Number(string key) => new SavedRecord(key, Load(key)).Amount(0);

    // Friends
    public static string LoadFriendInfo() => Load("My_Friend_info");

    /// <summary>The friend list is what its window shows.</summary>
    public static void saveFriendInfo(IEnumerable<UI_FriendItem> friendItems)
    {
        // The rows are read only after the list is emptied, so friendItems mustn't be a lazy query
        // over curFriendList: it would find nothing. Without rows the record becomes empty text.
        Account.curFriendList.Clear();
        Account.curFriendList.AddRange(friendItems.Select(row => row.player_id));
        Save("My_Friend_info", string.Join('|', Account.curFriendList));
    }

    public static string LoadFriendGift() => Load("My_Friend_Gift_Info");
    public static void saveFriendGift() => Save("My_Friend_Gift_Info", string.Join('|', Account.curGiftToFriendList));
    /// <summary>
    /// Empties the record alone; curGiftToFriendList keeps its entries, and the next saveFriendGift
    /// writes them out again.
    /// </summary>
    public static void clearFriendGift() => Save("My_Friend_Gift_Info", "");
    public static void clearFriendMailCount() => Save("My_Friend_Mail_Count", "");

    // Stamina
    public static string getPlayerHealTime() => Load("Player_heal_times");
    public static void savePlayerHealTime(DateTime overTime) => Save("Player_heal_times", overTime);

    // Synthesis, transforms, draws and exchanges
    public static string getPetMakeUpInfo() => Saved("Pet_Make_Up_Info", "1|2|0|0|0|0|0|0|0|0|0");
    /// <summary>
    /// The level whose reward was fetched comes first, then the level itself: 1 and 2 are saved as
    /// "1|2|0|0|0|0|0|0".
    /// </summary>
    public static void savePetMakeUpInfo() => Save("Pet_Make_Up_Info", Row(Account.curPetMakeRewardGetLevel, Account.curPetMakeLevel) + SixZeros);
    public static string getStoneMakeUpInfo() => Saved("Stone_Make_Up_Info", "0|1|0|0|0|0|0|0|0|0|0");
    public static void saveStoneMakeUpInfo() => Save("Stone_Make_Up_Info", Row(Account.curStoneMakeRewardGetLevel, Account.curStoneMakeLevel) + SixZeros);
    public static string LoadPetChangeInfo() => Saved("pet_change_info", "0|0");
    public static void savePetChangeInfo() => Save("pet_change_info", Row(Account.curPetChangeType1Count, Account.curPetChangeType2Count));
    public static string LoadGachaAllInfo() => Saved("gacha_all_info", "0|0|0");
    /// <summary>
    /// The order is pets, stones, cores; swapping two would credit the draws of one kind to
    /// another.
    /// </summary>
    public static void saveGachaAllInfo() =>
        Save("gacha_all_info", Row(Account.curPetGachaCountAll, Account.curStoneGachaCountAll, Account.curCoreGachaCountAll));
    public static int loadChangeCoinCount() => Number("Player_Change_Coin_Count");
    public static void saveChangeCoinCount() => Save("Player_Change_Coin_Count", Account.curHasChangeCoinCount);

    // Rating prompt, activity quests, adverts and shares
    public static string loadRateAbout() => Load("rate_about");
    public static void saveRateAbout() => Save("rate_about", Row(Account.rateGoodCount, Account.rateBadCount, Account.rateCloseCount));
    public static string loadActiveQuestAbout() => Load("Player_Active_Quest_Has_Get");
    /// <summary>
    /// The array is passed on as Row's whole list, so the record has as many values as the array,
    /// without spare zeros.
    /// </summary>
    public static void saveActiveQuestAbout() => Save("Player_Active_Quest_Has_Get", Row(Account.activeQuestCountArr));

    public static string loadAdCountAbout() => Saved("View_Ad_Count_About", "2|2|2|3|2|0|0|0|0|0|0|0");
    /// <summary>
    /// Five counters and six zeros make eleven values. A new counter should take the place of the
    /// first zero, so that the others stay where they are.
    /// </summary>
    public static void saveAdCountAbout() => Save("View_Ad_Count_About", Row(Account.baseCityAdCount, Account.chapterRushAdCount,
        Account.tvAdCount, Account.otherBaseCityTvAdCount, Account.scienceAdCount) + SixZeros);

    public static string loadShareAbout() => Saved("p_share_about", Zeros(23));
    /// <summary>
    /// Twelve counters come first, then the single 0 and eleven more zeros, 24 values in all. The
    /// bar between the two parts is needed because neither Row nor Zeros writes one at its ends.
    /// </summary>
    public static void saveShareAbout() => Save("p_share_about", Row(Account.shareCloseAll, Account.shareCurDayCount, Account.sharePetOrangeCount,
        Account.sharePetRedCount, Account.sharePetRed2Count, Account.shareGuangJianCount, Account.sharePassCount, Account.shareVisitCount,
        Account.shareVorn1Count, Account.shareVorn2Count, Account.shareStoneRedCount, Account.sharePetChangeCount, 0) + "|" + Zeros(11));

    // Survivors of the story that the player has met
    public static string loadSSurvivorAbout() => Load("Player_Get_S_Survivor_Progress");
}
