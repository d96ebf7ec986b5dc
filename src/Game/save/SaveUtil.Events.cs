/*
 * Stores the new-server event: its status numbers, quests, shop, purchases and score rewards.
 * Apart from the status, the savers read Registry.Player.NewServerEvent and write bare progress or
 * counts without keys, so the order of the lists alone links a value to its quest or offer. Bars
 * part the days, and '@' parts the entries within a day or group.
 */
namespace EmberWilds;

public static partial class SaveUtil
{
    private const int EventDays = 7,
        LoginsOfTheme = 2,
        QuestsOfTheme = 15,
        LaterQuestsOfTheme = 10,
        ListsOfNewYear = 7,
        OffersOfNewYear = 5;

    /// <summary>
    /// Four numbers: 1 once the first week's ranking reward was sent, 1 once the second week has begun, 1 once the
    /// second week's ranking reward was sent, and the likes left today.
    /// </summary>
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

    /// <summary>
    /// Clears the four progress records but leaves day_7_status_about, so the flags for sent
    /// rewards and the likes survive.
    /// </summary>
    public static void clearDay7About() =>
        Clear("Day_7_Quest_About", "Day_7_Shop_About", "Day_7_Charge_About", "Day_7_Score_Reward_About");

    public static string loadDay7QuestAbout() => Load("Day_7_Quest_About");

    public static void saveDay7QuestAbout()
    {
        var list = Registry.Player.NewServerEvent;
        // Cuts the flat quest list into groups of QuestsOfGroup, so quests must be listed group by
        // group and day by day.
        var written = list
            .allDay7QuestList.Chunk(Day7QuestListObj.QuestsOfGroup)
            .Select(group => string.Join('@', group.Select(Progress)));
        // Gathers the groups into days and drops what lies past the seventh. With two groups a
        // day, groups 1 and 2 are day 1, and a 15th group would not be saved.
        Save(
            "Day_7_Quest_About",
            string.Join(
                '|',
                written.Chunk(list.GroupsOfDay).Take(EventDays).Select(day => string.Join('#', day))
            )
        );
    }

    /// <summary>
    /// Writes seven parts in any case, leaving a day without offers empty so that later days keep
    /// their place. Single offers on days 1 and 3, bought 2 times and once, give "2||1||||". The
    /// number passed to write is the offer's place in its day, from 0.
    /// </summary>
    private static string Days<T>(Dictionary<int, List<T>> offers, Func<T, int, string> write) =>
        string.Join(
            '|',
            Enumerable
                .Range(1, EventDays)
                .Select(day => string.Join('@', offers.GetValueOrDefault(day, []).Select(write)))
        );

    public static string loadDay7ShopAbout() => Load("Day_7_Shop_About");

    public static void saveDay7ShopAbout() =>
        Save(
            "Day_7_Shop_About",
            Days(Registry.Player.NewServerEvent.allDay7ShopList, (offer, _) => Text(offer.TimesBought))
        );

    public static string loadDay7ChargeAbout() => Load("Day_7_Charge_About");

    /// <summary>
    /// A day with three offers may read "1_5@0@2": the free gift taken once with reset_day 5, then
    /// the plain counts of the other two.
    /// </summary>
    public static void saveDay7ChargeAbout() =>
        Save(
            "Day_7_Charge_About",
            Days(
                Registry.Player.NewServerEvent.allDay7ChargeList,
                // The first offer is a free gift, which is renewed every day
                (offer, place) =>
                    place == 0 ? $"{offer.TimesBought}_{offer.reset_day}" : Text(offer.TimesBought)
            )
        );

    public static string loadDay7ScoreRewardAbout() => Load("Day_7_Score_Reward_About");

    public static void saveDay7ScoreRewardAbout() =>
        Save("Day_7_Score_Reward_About", string.Join('|', Registry.Player.NewServerEvent.allDay7ScoreGetList));
}
