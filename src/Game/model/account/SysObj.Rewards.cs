/*
 * Tracks which gifts the account has taken and how many tries some daily rewards have left. The
 * init methods each turn one saved text into fields by position, or into a list of names for the
 * chapters. A chapter's reward is then recorded through getOneChapterReward, which updates memory
 * and save together.
 */
namespace EmberWilds;

public partial class SysObj
{
    /// <summary>The length of each of the two lists of daily gifts.</summary>
    public const int GiftGroups = 14;

    /// <summary>
    /// 1 once today's gift was taken. The first list has a number for each theme of the week cards, the second for each
    /// <see cref="SkinGroup"/>.
    /// </summary>
    public List<int> weekDayGiftStatusList = [],
        skinDayGiftStatusList = [];

    public ref List<int> WeekCardGifts => ref weekDayGiftStatusList;

    public int[] newDayRewardHasGetArr = new int[7];

    public ref int[] NewcomerDayGiftsTaken => ref newDayRewardHasGetArr;

    public int newDayRewardCampHasGet;

    public ref int CampGiftTaken => ref newDayRewardCampHasGet;

    public int newDayRewardBaseCityHasGet;

    public ref int ShelterGiftTaken => ref newDayRewardBaseCityHasGet;

    public int cur998NpcRewardCount;

    public ref int DiceGamesLeft => ref cur998NpcRewardCount;

    public int curBigMapRewardCount;

    public ref int MapSuppliesLeft => ref curBigMapRewardCount;

    public int curJumpToChargeIdx;

    public ref int TimesLedToChargeOrEvent => ref curJumpToChargeIdx;

    public List<string> curHasGetChapterRewardList = [];

    public void initWeekDayGift() => WeekCardGifts = Gifts("gifts of the week", SaveUtil.loadWeekDayGift());

    public void initSkinDayGift() =>
        skinDayGiftStatusList = Gifts("gifts of skins", SaveUtil.loadSkinDayGift());

    /// <summary>
    /// Returns 14 numbers however long the saved text is, so a group's number below GiftGroups is a
    /// valid index. Entries past the 14th are ignored.
    /// </summary>
    private static List<int> Gifts(string name, string text)
    {
        var saved = new SavedRecord(name, text, separator: ',');
        return [.. Enumerable.Range(0, GiftGroups).Select(group => saved.Amount(group))];
    }

    public void initNewDayReward()
    {
        var saved = new SavedRecord("first days' rewards", SaveUtil.LoadNewDayRewardInfo());
        // The seven days take positions 0 to 6, and camp and shelter follow at 7 and 8. A longer
        // array would read the camp's number as an eighth day.
        for (int day = 0; day < NewcomerDayGiftsTaken.Length; day++)
            NewcomerDayGiftsTaken[day] = saved.Amount(day);
        CampGiftTaken = saved.Amount(7);
        ShelterGiftTaken = saved.Amount(8);
    }

    public void init998NpcReward()
    {
        var saved = new SavedRecord("dice", SaveUtil.load998NpcRewardAbout());
        DiceGamesLeft = saved.Amount(0);
        TimesLedToChargeOrEvent = saved.Amount(1);
    }

    public void initBigMapReward() =>
        MapSuppliesLeft = new SavedRecord("world map rewards", SaveUtil.loadBigMapRewardAbout()).Amount(0);

    public void initGetChapterRewardList()
    {
        // Adds to the list without clearing it, so a second call would enter the chapters twice.
        // Empty entries are dropped, so an empty save adds nothing.
        curHasGetChapterRewardList.AddRange(
            SaveUtil.LoadHasGetChapterRewardList().Split(',', StringSplitOptions.RemoveEmptyEntries)
        );
    }

    /// <summary>
    /// Doesn't check whether the chapter is already in the list, so the caller must do that before
    /// giving the reward.
    /// </summary>
    public void getOneChapterReward(string difficultyAndChapter)
    {
        curHasGetChapterRewardList.Add(difficultyAndChapter);
        SaveUtil.saveHasGetChapterRewardList(difficultyAndChapter);
    }
}
