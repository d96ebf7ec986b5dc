/*
 * Keeps the season pass: rewards taken, offers exchanged, weekly and daily quests, and week cards.
 * Rewards, offers and quests are written from Registry.Account, whereas the text of the week cards
 * comes from the caller. Entries are parted by "|" and their inner fields by "," or "_". Offers
 * are looked up directly in the saved text, so a change in the account shows there only after a
 * save.
 */
namespace EmberWilds;

public static partial class SaveUtil
{
    /// <summary>
    /// PassOffersKey holds "key,times" entries, and OnceOffersKey holds bare keys behind a leading
    /// placeholder. An offer's key must therefore contain neither "|" nor ",".
    /// </summary>
    private const string PassRewardsKey = "pass_reward_list",
        PassOffersKey = "pass_change_item_list",
        OnceOffersKey = "pass_change_once_item_list";
    private const string WeekCardsKey = "Player_Week_Bonus_About";

    /// <summary>
    /// For each level of the season: 1 for each of its three rewards that was taken, the free one first.
    /// </summary>
    public static string LoadPassRewardList() => Saved(PassRewardsKey, Repeated("0,0,0", SeasonLevel.Last));

    /// <inheritdoc cref="LoadPassRewardList"/>
    public static void savePassRewardList() =>
        Save(
            PassRewardsKey,
            string.Join(
                '|',
                Registry
                    .Account.SeasonRewards.passRewardList.Take(SeasonLevel.Last)
                    .Select(level => $"{level.hasGet1},{level.hasGet2},{level.hasGet3}")
            )
        );

    /// <summary>
    /// Gives the number of times, not just yes or no; 0 when the offer has no entry.
    /// </summary>
    public static int getIsPassChange(string key) => TimesTaken(PassOffersKey, key);

    /// <summary>
    /// Rewrites the whole record with the daily and seasonal offers only. Offers with another reset
    /// type are left out here; savePassChangeOnce notes one-time offers in a record of their own.
    /// </summary>
    public static void savePassChangeItemList() =>
        Save(
            PassOffersKey,
            string.Join(
                '|',
                Registry
                    .Account.SeasonRewards.passChangeItemList.Where(offer =>
                        offer.Record.reset_type is PassChangeItemObj.Daily or PassChangeItemObj.Seasonal
                    )
                    .Select(offer => $"{offer.Record.Key},{offer.get_times}")
            )
        );

    /// <summary>
    /// Compares whole entries, so key "1" isn't found in an entry "12".
    /// </summary>
    public static bool getIsPassChangeOnce(string key) => Load(OnceOffersKey).Split('|').Contains(key);

    /// <summary>Notes that a one-time offer was taken.</summary>
    public static void savePassChangeOnce(string key) =>
        Save(OnceOffersKey, $"{Saved(OnceOffersKey, whenEmpty: Noted.Null)}|{key}");

    /// <summary>
    /// Finds the first entry of an offer in a "key,times" record. With the entries "1,2|12,3",
    /// offer "12" gives 3 and offer "5" gives 0.
    /// </summary>
    private static int TimesTaken(string record, string offer)
    {
        const int times = 1; // the field behind the key
        // The comma ends the key, so that offer "1" doesn't match the entry of offer "12".
        string start = offer + ",";
        string? entry = Array.Find(
            Load(record).Split('|'),
            e => e.StartsWith(start, StringComparison.Ordinal)
        );
        return entry == null ? 0 : new SavedRecord(record, entry, separator: ',').Amount(times);
    }

    public static string loadPassWeekQuestAbout() => Load("Season_week_quest_about");

    /// <summary>
    /// Quests are saved without a number, so a quest is known only by its week and its place in
    /// that week's list; reordering a list would give progress to the wrong quest. The dictionary
    /// needs an entry for every week from 1 to WeeksInSeason.
    /// </summary>
    public static void savePassWeekQuestAbout() =>
        SaveLater(
            "Season_week_quest_about",
            record =>
            {
                for (int week = 1; week <= Consts.WeeksInSeason; week++)
                {
                    // The bar goes between weeks, not before the first, so the first week stays at
                    // index 0 after a split.
                    if (week > 1)
                        record.Append('|');
                    AddList(
                        record,
                        ',',
                        Registry.Account.SeasonQuests.weekPassQuestDict[week],
                        (text, q) => AddRow(text, '_', q.curProgress, q.RewardTaken)
                    );
                }
            }
        );

    public static string loadPassDailyQuestAbout() => Load("Season_daily_quest_about");

    /// <summary>
    /// Unlike the weekly quests, each entry begins with the quest's number: quest 7 with progress
    /// 40 and its reward taken flag 1 gives "7_40_1".
    /// </summary>
    public static void savePassDailyQuestAbout() =>
        SaveLater(
            "Season_daily_quest_about",
            record =>
                AddList(
                    record,
                    '|',
                    Registry.Account.SeasonQuests.dailyQuestList,
                    (text, q) => text.Append($"{q.Record.num}_{q.curProgress}_{q.RewardTaken}")
                )
        );

    public static string loadWeekBonusAbout() => Load(WeekCardsKey);

    public static void saveWeekBonusAbout(string record) => Save(WeekCardsKey, record);

    /// <summary>
    /// Removes the entries of one group and keeps the others in their order. The comma after the
    /// number matters: group 3 drops "3,…" but keeps "31,…". With nothing saved, no write happens.
    /// </summary>
    public static void clearWeekBonusByGroup(int group)
    {
        string start = Text(group) + ",";
        if (loadWeekBonusAbout() is { Length: > 0 } saved)
            saveWeekBonusAbout(
                string.Join(
                    '|',
                    saved
                        .Split('|', StringSplitOptions.RemoveEmptyEntries)
                        .Where(entry => !entry.StartsWith(start, StringComparison.Ordinal))
                )
            );
    }
}
