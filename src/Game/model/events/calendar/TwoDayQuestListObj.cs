namespace EmberWilds;

/// <summary>The event with a theme for each day, from a server's eighth day on. What a theme's quests have earned and nobody took comes by mail.</summary>
public partial class TwoDayQuestListObj
{
    private const int FirstDay = 8,
        FirstShopDay = 15;
    private const int LoginGifts = 2,
        Quests = 15,
        MoreQuests = 10,
        PaidGifts = 6,
        MostOffers = 20;

    /// <summary>Of today's theme: two gifts for being here, each from its hour on, and the quests of two pages.</summary>
    public List<TwoDayQuestObj> allTwoDayLoginList = [],
        allTwoDayQuestList = [],
        allTwoDayQuestList2 = [];

    /// <summary>Of today's theme: what money of the game buys, and the paid gifts, the first of which is free.</summary>
    public List<TwoDayShopObj> allTwoDayShopList = [],
        allTwoDayChargeList = [];

    /// <summary>The themes in their order.</summary>
    public int[] open_order = [1, 2, 3, 4, 5, 6, 7, 8, 9];

    /// <summary>What the log of purchases calls them.</summary>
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

    /// <summary>How many themes take turns: each content pack brings one.</summary>
    public int cur_max_type = 6;

    /// <summary>The theme.</summary>
    public int cur_event_type = 1;

    /// <summary>The server day that it belongs to.</summary>
    public int endDay;

    /// <inheritdoc cref="endDay"/>
    public ref int ThemeDay => ref endDay;

    /// <summary>The event goes on: the server is old enough.</summary>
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
        // Saved while the clock was ahead: the next theme comes tomorrow, not after all those days
        if (ThemeDay > Registry.ServerDay)
            SaveUtil.saveTwoDayAbout(cur_event_type, ThemeDay = Registry.ServerDay);
        if (!BeginTodaysTheme())
            LoadTheme();
    }

    /// <summary>Begins the theme of today; true when it is a new one.</summary>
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

    /// <summary>What the last theme's quests would still have paid.</summary>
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

    public void loadQuestData()
    {
        var saved = new SavedRecord(
            "quests of the day's theme",
            SaveUtil.loadTwoDayQuestAbout(),
            separator: '#'
        );
        var gifts = saved.Group(0);
        allTwoDayLoginList =
        [
            .. Enumerable
                .Range(0, LoginGifts)
                .Select(i => new TwoDayQuestObj(
                    Quest($"two_day_login_{cur_event_type}_{i + 1}"),
                    curProgress: 0,
                    gifts.Amount(i)
                )),
        ];
        allTwoDayQuestList = Load(listInKey: "", Quests, saved.Group(1));
        allTwoDayQuestList2 = Load(
            "2_",
            MoreQuests,
            new SavedRecord("more quests of the day's theme", SaveUtil.loadTwoDayQuestAbout2())
        );
    }

    private List<TwoDayQuestObj> Load(string listInKey, int count, SavedRecord saved)
    {
        var quests = new List<TwoDayQuestObj>(count);
        for (int i = 0; i < count; i++)
        {
            var entry = saved.Group(i, separator: '_');
            quests.Add(
                new TwoDayQuestObj(
                    Quest($"two_day_quest_{cur_event_type}_{listInKey}{i + 1}"),
                    curProgress: entry.Amount(0),
                    rewardTaken: entry.Amount(1)
                )
            );
        }
        return quests;
    }

    private static GDEQuestRootData Quest(string key) => GdeRootUtil.Needed<GDEQuestRootData>(key);

    public void loadChargeData()
    {
        var saved = new SavedRecord("paid gifts of the day's theme", SaveUtil.loadTwoDayChargeAbout());
        allTwoDayChargeList =
        [
            .. GdeRootUtil
                .Series<GDESellRootData>($"two_day_charge_{cur_event_type}_", PaidGifts)
                .Select(
                    (row, i) =>
                        // Each has its type and how often it was bought
                        new TwoDayShopObj(
                            row,
                            bought: saved.Group(i, separator: '_').Amount(1),
                            TwoDayShopObj.ForRealMoney
                        )
                        {
                            event_name = ThemeName,
                        }
                ),
        ];
    }

    public void loadShopData()
    {
        var saved = new SavedRecord("shop of the day's theme", SaveUtil.loadTwoDayShopAbout());
        allTwoDayShopList =
        [
            .. GdeRootUtil
                .Series<GDESellRootData>($"two_day_sell_{cur_event_type}_", MostOffers)
                .Select(
                    (row, i) =>
                        new TwoDayShopObj(row, saved.Amount(i), TwoDayShopObj.ForMoneyOfTheGame)
                        {
                            event_name = ThemeName,
                        }
                ),
        ];
    }

    /// <summary>The paid gift of this row; null when it isn't one of today's.</summary>
    public TwoDayShopObj? getChargeObjByKey(string dataKey) =>
        allTwoDayChargeList.Find(g => g.Record.Key == dataKey);

    public List<TwoDayQuestObj> getQuestListByType(int questKind) =>
        [
            .. allTwoDayQuestList
                .Concat(allTwoDayQuestList2)
                .Where(q => !q.IsReached && q.Record.type == questKind),
        ];

    /// <summary>Something has happened that quests of today's theme may ask for.</summary>
    /// <param name="questKind">An <see cref="EventQuestKind"/>.</param>
    /// <param name="thing">Which thing it was, for quests that ask for one: a rarity, a box, a kind.</param>
    /// <param name="count">How many; or how far he got, for kinds that go by the best result (<see cref="ServerDayQuest.CountsBestResult"/>).</param>
    public void CountDeed(int questKind, int count = 1, int thing = 0) =>
        check_one_quest_progress_for_two_day(questKind, count, thing);

    public void check_one_quest_progress_for_two_day(int questKind, int count = 1, int thing = 0)
    {
        if (!isFire)
            return;
        bool isAnyChanged = false;
        foreach (var quest in getQuestListByType(questKind))
        {
            isAnyChanged |= quest.Take(count, thing, ServerDayQuest.CountsBestResult(questKind));
            quest.EndIfDone();
        }
        if (!isAnyChanged)
            return;
        SaveUtil.saveTwoDayQuestAbout();
        SaveUtil.SaveLaterThemeQuests();
    }

    /// <inheritdoc cref="RefreshMarks"/>
    public void checkShowPointMain() => RefreshMarks();

    /// <summary>Shows on the window and its key what waits to be taken.</summary>
    public void RefreshMarks()
    {
        if (Registry.Hud?.ThemeDaysWindow is not { } window)
            return;
        Announce.To(window.clearPoint);
        if (Registry.ServerDay < FirstDay)
            return;
        // Opens the login gifts whose hour has come: the marks below count them
        Announce.To(window.checkLoginRewardRefresh);
        // Of the gifts only the free one calls, which comes first; of the shop its first offer
        bool isShopOpen = Registry.ServerDay >= FirstShopDay;
        Announce.To(() =>
            window.ShowMarks(
                loginGift: allTwoDayLoginList.Exists(q => q.canGetReward()),
                paidGift: allTwoDayChargeList is [{ WantsRedDot: true }, ..],
                quest: allTwoDayQuestList.Exists(q => q.canGetReward()),
                shop: isShopOpen && allTwoDayShopList is [{ WantsRedDot: true }, ..],
                secondQuest: allTwoDayQuestList2.Exists(q => q.canGetReward())
            )
        );
    }
}
