namespace EmberWilds;

// Gifts that wait every day, and rewards that wait once
public partial class SysObj
{
    /// <summary>Places in both lists of gifts: a theme of the week cards, or a <see cref="SkinGroup"/>, has the one before its number.</summary>
    public const int GiftGroups = 14;

    /// <summary>One entry a group: 1 = taken today.</summary>
    public List<int> weekDayGiftStatusList = [],
        skinDayGiftStatusList = [];

    /// <summary>One entry a group: 1 = taken today.</summary>
    public ref List<int> WeekCardGifts => ref weekDayGiftStatusList;

    /// <summary>1 once the reward of that day was taken, for the first seven days.</summary>
    public int[] newDayRewardHasGetArr = new int[7];

    /// <summary>1 once the reward of that day was.</summary>
    public ref int[] NewcomerDayGiftsTaken => ref newDayRewardHasGetArr;

    /// <summary>1 once the reward for reaching the camp was taken.</summary>
    public int newDayRewardCampHasGet;

    /// <summary>1 once the reward for reaching the camp was.</summary>
    public ref int CampGiftTaken => ref newDayRewardCampHasGet;

    /// <summary>1 once the reward for reaching the shelter was taken.</summary>
    public int newDayRewardBaseCityHasGet;

    /// <summary>1 once the reward for reaching the shelter was.</summary>
    public ref int ShelterGiftTaken => ref newDayRewardBaseCityHasGet;

    /// <summary>Dice rolls left today.</summary>
    public int cur998NpcRewardCount;

    /// <inheritdoc cref="cur998NpcRewardCount"/>
    public ref int DiceGamesLeft => ref cur998NpcRewardCount;

    /// <summary>Rewards left today on the world map.</summary>
    public int curBigMapRewardCount;

    /// <summary>How often he may still fetch supplies from the world map today.</summary>
    public ref int MapSuppliesLeft => ref curBigMapRewardCount;

    /// <summary>Offers lead to the charge window and to the seven-day event by turns.</summary>
    public int curJumpToChargeIdx;

    /// <summary>Offers lead to the charge window and to the seven-day event by turns.</summary>
    public ref int TimesLedToChargeOrEvent => ref curJumpToChargeIdx;

    /// <summary>Chapters whose reward was taken, each as "difficulty_chapter".</summary>
    public List<string> curHasGetChapterRewardList = [];

    public void initWeekDayGift() => WeekCardGifts = Gifts("gifts of the week", SaveUtil.loadWeekDayGift());

    public void initSkinDayGift() =>
        skinDayGiftStatusList = Gifts("gifts of skins", SaveUtil.loadSkinDayGift());

    private static List<int> Gifts(string name, string text)
    {
        var saved = new SavedRecord(name, text, separator: ',');
        return [.. Enumerable.Range(0, GiftGroups).Select(group => saved.Amount(group))];
    }

    public void initNewDayReward()
    {
        var saved = new SavedRecord("first days' rewards", SaveUtil.LoadNewDayRewardInfo());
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
        // The record begins with a comma
        curHasGetChapterRewardList.AddRange(
            SaveUtil.LoadHasGetChapterRewardList().Split(',', StringSplitOptions.RemoveEmptyEntries)
        );
    }

    /// <summary>The reward of a chapter was taken.</summary>
    public void getOneChapterReward(string difficultyAndChapter)
    {
        curHasGetChapterRewardList.Add(difficultyAndChapter);
        SaveUtil.saveHasGetChapterRewardList(difficultyAndChapter);
    }
}
