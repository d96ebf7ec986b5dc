/*
 * Tracks one quest from a data row: its progress, its end and its single payout. The constructor
 * takes the saved progress and checks it at once, so a quest that already meets its goal ends on
 * loading. Later deeds arrive through Count, which changes curProgress by the quest's type and
 * then runs the same check. getReward marks the quest as taken, then pays and saves inside one
 * SaveUtil.AllOrNothing block.
 */
using System.Globalization;

namespace EmberWilds;

public partial class GoldQuestObj : TrackedQuest<GDEGoldQuestRootData>
{
    public CollectObj? rewardItem;

    public GoldQuestObj(GDEGoldQuestRootData row, int curProgress, int rewardTaken)
        : base(row, curProgress, rewardTaken)
    {
        rewardItem = MakeReward();
        EndIfDone();
    }

    /// <summary>
    /// Gives null when count_1 isn't a whole number above zero; getReward then pays nothing but
    /// still marks the quest as taken and saves.
    /// </summary>
    private CollectObj? MakeReward() =>
        int.TryParse(Record.count_1, CultureInfo.InvariantCulture, out int count) && count > 0
            ? new CollectObj(Record.reward_1, count)
            : null;

    public bool checkHasOver()
    {
        // A gift asks for no deed: its progress is set to 1 against a goal of 1, so the
        // constructor's check already meets it.
        if (Record.type == GoldQuestKind.Gift)
            curProgress = 1;
        return EndIfReached(
            Record.type is GoldQuestKind.ClearChapter or GoldQuestKind.Gift ? 1 : Record.rule_value_1
        );
    }

    public bool EndIfDone() => checkHasOver();

    public bool Count(int chapterPriceOrDay)
    {
        switch (Record.type)
        {
            case GoldQuestKind.MakeSkin
            or GoldQuestKind.VisitShelter
            or GoldQuestKind.MakeWeaponAtCraftsman
            or GoldQuestKind.LevelDrill
            or GoldQuestKind.RescueEveryone
            or GoldQuestKind.CoreBattle
            or GoldQuestKind.OpenMechBox
            or GoldQuestKind.OpenHardMechBox
            or GoldQuestKind.OpenNightmareMechBox
            or GoldQuestKind.GetWing:
                curProgress++;
                break;
            // Here rule_value_1 is the lowest chapter that counts, which is why checkHasOver uses
            // 1 as the goal. With 5, chapter 4 changes nothing and chapter 6 sets the progress to
            // 1.
            case GoldQuestKind.ClearChapter when chapterPriceOrDay >= Record.rule_value_1:
                curProgress = 1;
                break;
            case GoldQuestKind.Charge when chapterPriceOrDay == Record.rule_value_2:
                curProgress = 1;
                break;
            // The day replaces the progress instead of adding to it, so repeated calls on one day
            // don't count twice.
            case GoldQuestKind.DayOfAccount:
                curProgress = chapterPriceOrDay;
                break;
        }
        return EndIfDone();
    }

    /// <summary>The caller must make sure that the quest is done.</summary>
    public void getReward()
    {
        if (RewardTaken == 1)
            return;
        RewardTaken = 1;
        SaveUtil.AllOrNothing(() =>
        {
            if (MakeReward() is { } item)
                Pay(item);
            SaveUtil.saveGoldQuestAbout();
        });
    }

    private void Pay(CollectObj item)
    {
        bool isPaidFor = Record.type == GoldQuestKind.Charge;
        string board = Record.group switch
        {
            GoldQuestGroup.Pets => "宠物任务",
            GoldQuestGroup.Craftsmen => "工匠任务",
            GoldQuestGroup.Gems => "晶石任务",
            _ => "外观任务",
        };
        // Logged before the item is given, so the amount held is the one before the reward: 20
        // held and 5 paid starts the line with "20_+5".
        if (isPaidFor)
            LogPaidReward(item, board);
        EventRewards.Give(item, isPaidFor ? board + "领取" : "领取");
        if (Record.group == GoldQuestGroup.Pets)
            Announce.To(() => Registry.RewardWindows?.RefreshOpenPetList());
    }

    private void LogPaidReward(CollectObj item, string board)
    {
        int held = Registry.Player.Bag.getItemsByOneKey(item.Key).Sum(i => i.count);
        MyHttpUtil.updateLog(
            LogKind.PaidRewards,
            $"{held}_+{Record.count_1}_{item.Record.name}_{board}_{Record.name}"
        );
    }
}
