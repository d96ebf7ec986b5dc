namespace EmberWilds;

// The events of the game's own calendar: a server's first seven and fourteen days, the days with a theme, the new year, gifts for charging
public static partial class SaveUtil
{
    private const int EventDays = 7,
        LoginsOfTheme = 2,
        QuestsOfTheme = 15,
        LaterQuestsOfTheme = 10,
        ListsOfNewYear = 7,
        OffersOfNewYear = 5;

    /// <summary>Rewards of the first week's ranking sent, second week begun, rewards of the second week's ranking sent, likes left today.</summary>
    public static string LoadDay7StatusInfo() => Saved("day_7_status_about", whenEmpty: "0|0|0|3");

    /// <inheritdoc cref="LoadDay7StatusInfo"/>
    public static void saveDay7StatusInfo(
        int day7RankRewardHasGet,
        int day7OverToDay14,
        int day14RankRewardHasGet,
        int likeCount
    ) =>
        Save(
            "day_7_status_about",
            Row(day7RankRewardHasGet, day7OverToDay14, day14RankRewardHasGet, likeCount)
        );

    /// <summary>Forgets all that he has done in the event of a new server's week.</summary>
    public static void clearDay7About() =>
        Clear("Day_7_Quest_About", "Day_7_Shop_About", "Day_7_Charge_About", "Day_7_Score_Reward_About");

    /// <summary>The quests of a new server's first or second week, by day and group.</summary>
    public static string loadDay7QuestAbout() => Load("Day_7_Quest_About");

    /// <summary>Saves the quests of a new server's first or second week, by day and group.</summary>
    public static void saveDay7QuestAbout()
    {
        var list = Registry.Player.NewServerEvent;
        var written = list
            .allDay7QuestList.Chunk(Day7QuestListObj.QuestsOfGroup)
            .Select(group => string.Join('@', group.Select(Progress)));
        Save(
            "Day_7_Quest_About",
            string.Join(
                '|',
                written.Chunk(list.GroupsOfDay).Take(EventDays).Select(day => string.Join('#', day))
            )
        );
    }

    private static string Days<T>(Dictionary<int, List<T>> offers, Func<T, int, string> write) =>
        string.Join(
            '|',
            Enumerable
                .Range(1, EventDays)
                .Select(day => string.Join('@', offers.GetValueOrDefault(day, []).Select(write)))
        );

    /// <summary>How often each offer in the shop of a new server's week was bought.</summary>
    public static string loadDay7ShopAbout() => Load("Day_7_Shop_About");

    /// <summary>Saves how often each offer in the shop of a new server's week was bought.</summary>
    public static void saveDay7ShopAbout() =>
        Save(
            "Day_7_Shop_About",
            Days(Registry.Player.NewServerEvent.allDay7ShopList, (offer, _) => Text(offer.TimesBought))
        );

    /// <summary>The first offer of a day is free and comes again.</summary>
    public static string loadDay7ChargeAbout() => Load("Day_7_Charge_About");

    /// <summary>Saves how often each paid offer of a new server's week was bought.</summary>
    public static void saveDay7ChargeAbout() =>
        Save(
            "Day_7_Charge_About",
            Days(
                Registry.Player.NewServerEvent.allDay7ChargeList,
                (offer, place) =>
                    place == 0 ? $"{offer.TimesBought}_{offer.reset_day}" : Text(offer.TimesBought)
            )
        );

    /// <summary>Which rewards for the score in a new server's week were taken.</summary>
    public static string loadDay7ScoreRewardAbout() => Load("Day_7_Score_Reward_About");

    /// <summary>Saves which rewards for the score in a new server's week were taken.</summary>
    public static void saveDay7ScoreRewardAbout() =>
        Save("Day_7_Score_Reward_About", string.Join('|', Registry.Player.NewServerEvent.allDay7ScoreGetList));

    // Days with a theme
    /// <summary>The theme, and the server day that it belongs to.</summary>
    public static string loadTwoDayAbout() => Saved("Two_Day_About", whenEmpty: "0|0");

    /// <inheritdoc cref="loadTwoDayAbout"/>
    public static void saveTwoDayAbout(int curEventType, int themeDay) =>
        Save("Two_Day_About", Row(curEventType, themeDay));

    /// <summary>Forgets all that he has done on the days with a theme.</summary>
    public static void clearTwoDayAbout() =>
        Clear("Two_Day_Quest_About", "Two_Day_Quest_About_2", "Two_Day_Shop_About", "Two_Day_Charge_About");

    /// <summary>The gifts for logging in on the days with a theme, and their first quests.</summary>
    public static string loadTwoDayQuestAbout() => Load("Two_Day_Quest_About");

    /// <summary>Saves the gifts for logging in on the days with a theme, and their first quests.</summary>
    public static void saveTwoDayQuestAbout()
    {
        var list = Registry.Player.ThemeDays;
        Save(
            "Two_Day_Quest_About",
            string.Join('|', list.allTwoDayLoginList.Take(LoginsOfTheme).Select(login => login.RewardTaken))
                + "#"
                + string.Join('|', list.allTwoDayQuestList.Take(QuestsOfTheme).Select(Progress))
        );
    }

    /// <summary>The later quests of the theme.</summary>
    public static string loadTwoDayQuestAbout2() => Load("Two_Day_Quest_About_2");

    /// <summary>Saves the later quests of the theme.</summary>
    public static void saveTwoDayQuestAbout2() =>
        Save(
            "Two_Day_Quest_About_2",
            string.Join(
                '|',
                Registry.Player.ThemeDays.allTwoDayQuestList2.Take(LaterQuestsOfTheme).Select(Progress)
            )
        );

    /// <inheritdoc cref="saveTwoDayQuestAbout2"/>
    public static void SaveLaterThemeQuests() => saveTwoDayQuestAbout2();

    /// <summary>How often each paid gift of the theme was bought.</summary>
    public static string loadTwoDayChargeAbout() => Load("Two_Day_Charge_About");

    /// <summary>Saves how often each paid gift of the theme was bought.</summary>
    public static void saveTwoDayChargeAbout() =>
        Save(
            "Two_Day_Charge_About",
            string.Join(
                '|',
                Registry.Player.ThemeDays.allTwoDayChargeList.Select(offer =>
                    $"{offer.type}_{offer.TimesBought}"
                )
            )
        );

    /// <summary>How often each offer in the theme's shop was bought.</summary>
    public static string loadTwoDayShopAbout() => Load("Two_Day_Shop_About");

    /// <summary>Saves how often each offer in the theme's shop was bought.</summary>
    public static void saveTwoDayShopAbout() =>
        Save(
            "Two_Day_Shop_About",
            string.Join('|', Registry.Player.ThemeDays.allTwoDayShopList.Select(offer => offer.TimesBought))
        );

    // New year
    public static void clearNewYearAbout() => Clear("New_Year_Quest_About", "New_Year_Charge_About");

    /// <summary>The quests by <see cref="NewYearQuestKind"/>, then the start of the event that they belong to, and its day that the paid gifts belong to.</summary>
    public static string loadNewYearQuestAbout() => Load("New_Year_Quest_About");

    /// <inheritdoc cref="loadNewYearQuestAbout"/>
    public static void saveNewYearQuestAbout()
    {
        var list = Registry.Player.NewYearEvent;
        var lists = Enumerable
            .Range(1, ListsOfNewYear)
            .Select(questKind =>
                string.Join('|', list.allNewYearQuestList.GetValueOrDefault(questKind, []).Select(Progress))
            );
        Save(
            "New_Year_Quest_About",
            $"{string.Join('#', lists)}#{ClacUtil.timeToStr(Registry.NewYearEventStart)}#{list.curDay}"
        );
    }

    /// <summary>How often each paid gift of the new year can still be bought.</summary>
    public static string loadNewYearChargeAbout() => Load("New_Year_Charge_About");

    /// <summary>Saves how often each paid gift of the new year can still be bought.</summary>
    public static void saveNewYearChargeAbout() =>
        Save(
            "New_Year_Charge_About",
            string.Join(
                '#',
                Registry
                    .Player.NewYearEvent.newYearChargeList.Take(OffersOfNewYear)
                    .Select(offer => offer.TimesLeft)
            )
        );

    // Gifts for charging

    /// <summary>Its end, both pots of coins, the coins spent, and the server day on which it last began; then the offers.</summary>
    public static string loadGiftForChargeAbout() => Saved("Gift_For_Charge_About", whenEmpty: "||||#");

    /// <summary>Saves the gifts that come with purchases.</summary>
    public static void saveGiftForChargeAbout()
    {
        var list = Registry.Player.PurchaseGifts;
        string offers = string.Join(
            '|',
            list.allGiftForChargeList.Select(offer =>
                $"{offer.PurchaseKey}_{offer.type}@{offer.TimesTaken}@{offer.PurchaseMade}"
            )
        );
        Save(
            "Gift_For_Charge_About",
            $"{ClacUtil.timeToStr(list.endTime)}|{Row(list.FirstPotTaken, list.SecondPotTaken, list.CoinsSpent, list.lastDay)}#{offers}"
        );
    }
}
