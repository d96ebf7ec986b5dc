namespace EmberWilds;

// Saves and loads the event with a theme for each day
public static partial class SaveUtil
{
    /// <summary>The theme, and the server day that it belongs to.</summary>
    public static string loadTwoDayAbout() => Saved("Two_Day_About", whenEmpty: "0|0");

    /// <inheritdoc cref="loadTwoDayAbout"/>
    public static void saveTwoDayAbout(int curEventType, int themeDay) =>
        Save("Two_Day_About", Row(curEventType, themeDay));

    /// <summary>Forgets all that the player has done on the days with a theme.</summary>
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

    /// <summary>Saves how often each offer of the theme shop was bought.</summary>
    public static void saveTwoDayShopAbout() =>
        Save(
            "Two_Day_Shop_About",
            string.Join('|', Registry.Player.ThemeDays.allTwoDayShopList.Select(offer => offer.TimesBought))
        );
}
