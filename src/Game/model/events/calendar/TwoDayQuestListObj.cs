namespace EmberWilds;

/// <summary>The event with a theme for each day, from a server's eighth day on.</summary>
public partial class TwoDayQuestListObj
{
    private const int FirstDay = 8,
        FirstShopDay = 15;
    private const int LoginGifts = 2,
        Quests = 15,
        MoreQuests = 10,
        PaidGifts = 6,
        MostOffers = 20;

    /// <summary>Quests of today's theme: two login gifts, each of which opens at its hour, and the quests of two pages.</summary>
    public List<TwoDayQuestObj> allTwoDayLoginList = [],
        allTwoDayQuestList = [],
        allTwoDayQuestList2 = [];

    /// <summary>Offers for the game's usual money, and gifts that come with purchases.</summary>
    public List<TwoDayShopObj> allTwoDayShopList = [],
        allTwoDayChargeList = [];

    public int[] open_order = [1, 2, 3, 4, 5, 6, 7, 8, 9];

    public string[] event_name =
    [
        "宠物计划",
        "配件计划",
        "外观计划",
        "进阶计划",
        "晶石计划",
        "套件计划",
        "核心计划",
        "机甲计划",
        "翅膀计划",
    ];

    /// <summary>How many themes take turns: six, and one more for each of the later updates that are out.</summary>
    public int cur_max_type = 6;

    public int cur_event_type = 1;

    public int endDay;

    public ref int ThemeDay => ref endDay;

    public bool isFire;

    private string ThemeName => event_name[cur_event_type - 1];

    public TwoDayQuestListObj()
    {
        if (Registry.IsCoreUpdateOut)
            cur_max_type++;
        if (Registry.IsMechUpdateOut)
            cur_max_type++;
        if (Registry.IsWingUpdateOut)
            cur_max_type++;
        isFire = Registry.ServerDay >= FirstDay;
        if (isFire)
            loadAllData();
    }

    public void loadAllData()
    {
        var saved = new SavedRecord("day's theme", SaveUtil.loadTwoDayAbout());
        (cur_event_type, ThemeDay) = (saved.Amount(0), saved.Amount(1));
        if (!open_order.Contains(cur_event_type))
            ThemeDay = 0;
        // After the clock was set back, the saved day may lie in the future. No new theme would begin until that day
        if (ThemeDay > Registry.ServerDay)
            SaveUtil.saveTwoDayAbout(cur_event_type, ThemeDay = Registry.ServerDay);
        if (!BeginTodaysTheme())
            LoadTheme();
    }

    /// <summary>Begins today's theme if it hasn't begun yet, and returns whether it did.</summary>
    public bool checkRefreshDay()
    {
        int today = Registry.ServerDay;
        isFire = today >= FirstDay;
        if (!isFire || ThemeDay >= today)
            return false;
        SaveUtil.AllOrNothing(() =>
        {
            MailForgotten();
            (cur_event_type, ThemeDay) = (open_order[(today - FirstDay) % cur_max_type], today);
            SaveUtil.clearTwoDayAbout();
            LoadTheme();
            SaveUtil.saveTwoDayAbout(cur_event_type, ThemeDay);
        });
        return true;
    }

    /// <inheritdoc cref="checkRefreshDay"/>
    public bool BeginTodaysTheme() => checkRefreshDay();

    private void MailForgotten()
    {
        if (ThemeDay == 0)
            return;
        if (allTwoDayQuestList.Count == 0)
            loadQuestData();
        ForgottenRewards.Mail(
            "任务奖励补发",
            $"{DayTheme.Of(cur_event_type)!.Title}中还有任务奖励没有领取，现补发给你，请查收。",
            ForgottenRewards.TakeFrom(allTwoDayQuestList.Concat(allTwoDayQuestList2))
        );
        Announce.To(() => Registry.Hud?.ThemeDaysWindow?.ShowClaims());
    }

    private void LoadTheme()
    {
        loadQuestData();
        loadChargeData();
        loadShopData();
    }
}
