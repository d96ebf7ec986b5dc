namespace EmberWilds;

// What the themes' quests count, and the marks of finished ones
public partial class TwoDayQuestListObj
{
    /// <summary>The paid gift of this row; null when it isn't today's.</summary>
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
