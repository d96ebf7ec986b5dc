/*
 * Saves the progress of the theme days: logins, quests, paid offers and shop purchases. The save
 * methods without parameters write what Registry.Player.ThemeDays holds at that moment, so its
 * lists must be updated before the call. The load methods return the raw text and leave the
 * splitting to the caller.
 */
namespace EmberWilds;

public static partial class SaveUtil
{
    public static string loadTwoDayAbout() => Saved("Two_Day_About", whenEmpty: "0|0");

    public static void saveTwoDayAbout(int curEventType, int themeDay) =>
        Save("Two_Day_About", Row(curEventType, themeDay));

    /// <summary>
    /// Two_Day_About, with the event type and theme day, is not among the cleared records and keeps
    /// its value.
    /// </summary>
    public static void clearTwoDayAbout() =>
        Clear("Two_Day_Quest_About", "Two_Day_Quest_About_2", "Two_Day_Shop_About", "Two_Day_Charge_About");

    public static string loadTwoDayQuestAbout() => Load("Two_Day_Quest_About");

    public static void saveTwoDayQuestAbout()
    {
        var list = Registry.Player.ThemeDays;
        // Logins come before '#' and quests after it, both divided by '|'. Take caps the two
        // parts, and a shorter list simply gives fewer entries.
        Save(
            "Two_Day_Quest_About",
            string.Join('|', list.allTwoDayLoginList.Take(LoginsOfTheme).Select(login => login.RewardTaken))
                + "#"
                + string.Join('|', list.allTwoDayQuestList.Take(QuestsOfTheme).Select(Progress))
        );
    }

    public static string loadTwoDayQuestAbout2() => Load("Two_Day_Quest_About_2");

    public static void saveTwoDayQuestAbout2() =>
        Save(
            "Two_Day_Quest_About_2",
            string.Join(
                '|',
                Registry.Player.ThemeDays.allTwoDayQuestList2.Take(LaterQuestsOfTheme).Select(Progress)
            )
        );

    public static void SaveLaterThemeQuests() => saveTwoDayQuestAbout2();

    public static string loadTwoDayChargeAbout() => Load("Two_Day_Charge_About");

    /// <summary>
    /// An offer of type 3 bought twice becomes "3_2".
    /// </summary>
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

    public static string loadTwoDayShopAbout() => Load("Two_Day_Shop_About");

    /// <summary>
    /// Counts are stored without a key, so a count belongs to its offer by position alone;
    /// reordering the list would shift them.
    /// </summary>
    public static void saveTwoDayShopAbout() =>
        Save(
            "Two_Day_Shop_About",
            string.Join('|', Registry.Player.ThemeDays.allTwoDayShopList.Select(offer => offer.TimesBought))
        );
}
