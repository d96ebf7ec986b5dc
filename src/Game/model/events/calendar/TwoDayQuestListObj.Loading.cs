/*
 * Builds the lists of the current theme by pairing rows of game data with the player's saved
 * progress. The number of the theme is part of the row keys, so cur_event_type must be set before
 * a loader runs; loadAllData and checkRefreshDay both see to that. Rows and saved values are
 * matched by position alone, so the order of either can't change without giving progress to the
 * wrong entry.
 */
namespace EmberWilds;

public partial class TwoDayQuestListObj
{
    /// <summary>
    /// Fills the two login gifts and both pages of quests. MailForgotten also calls it by itself,
    /// while cur_event_type is still the old theme, to find rewards left over from that theme.
    /// </summary>
    public void loadQuestData()
    {
        var saved = new SavedRecord(
            "quests of the day's theme",
            SaveUtil.loadTwoDayQuestAbout(),
            separator: '#'
        );
        // The first group holds only whether each login gift was taken. The gifts start with no
        // progress, so the constructor of TwoDayQuestObj doesn't end them.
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

    /// <summary>
    /// The keys count from 1 and the saved entries from 0: with theme 3 and "2_", entry 0 belongs
    /// to "two_day_quest_3_2_1".
    /// </summary>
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
        // The number bought is the second field of a gift's entry, while the shop below saves one
        // plain number for each offer.
        var saved = new SavedRecord("paid gifts of the day's theme", SaveUtil.loadTwoDayChargeAbout());
        allTwoDayChargeList =
        [
            .. GdeRootUtil
                .Series<GDESellRootData>($"two_day_charge_{cur_event_type}_", PaidGifts)
                .Select(
                    (row, i) =>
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
}
