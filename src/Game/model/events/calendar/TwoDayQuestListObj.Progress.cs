namespace EmberWilds;

public partial class TwoDayQuestListObj
{
    public TwoDayShopObj? getChargeObjByKey(string dataKey) =>
        allTwoDayChargeList.Find(g => g.Record.Key == dataKey);

    public List<TwoDayQuestObj> getQuestListByType(int questKind) =>
        [
            .. allTwoDayQuestList
                .Concat(allTwoDayQuestList2)
                .Where(q => !q.IsReached && q.Record.type == questKind),
        ];

    /// <param name="questKind">An <see cref="EventQuestKind"/>.</param>
    /// <param name="thing">What the deed was about, for quests that ask for a particular rarity, box or kind.</param>
    /// <param name="count">
    /// How many deeds to add. For kinds of quests that count the best result
    /// (<see cref="ServerDayQuest.CountsBestResult"/>), how far the player got.
    /// </param>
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

    public void checkShowPointMain()
    {
        if (Registry.Hud?.ThemeDaysWindow is not { } window)
            return;
        Announce.To(window.clearPoint);
        if (Registry.ServerDay < FirstDay)
            return;
        Announce.To(window.checkLoginRewardRefresh);
        // Only the first paid gift and the shop's first offer can cause a red dot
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

    public void RefreshMarks() => checkShowPointMain();
}
