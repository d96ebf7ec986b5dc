/*
 * Checks the board of growth quests that the craftsman opens: the dot on a tab, claiming a reward
 * once, and where an unreached purchase quest leads. The tests set quest flags by hand, then open
 * the board through the craftsman and tap its rows. Flags must be set before the board opens,
 * since its rows are filled from them.
 */
using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

public sealed class GoldBoardTests : IDisposable
{
    /// <summary>
    /// The test runner creates this class anew for each test, so each test has its own session,
    /// which Dispose ends.
    /// </summary>
    private readonly Session _session = new(new SessionSetup { Account = Account.Mid });

    public void Dispose() => _session.Dispose();

    private static V_Gold_Quest_About Window => Registry.Hud.GrowthQuestsWindow;

    private static IEnumerable<GoldQuestObj> Of(int group) =>
        Registry.Player.GrowthQuests.allGoldQuestList.Where(quest => quest.Record.group == group);

    private void OpenAtCraftsman()
    {
        _session.Talk(System_Name_All.npc_maker);
        _session.Run(0.5f);
        _session.Tap("btn_npcMaker");
        _session.Run(0.5f);
    }

    [Fact]
    public void A_tab_has_a_dot_until_the_last_reward_in_it_is_taken()
    {
        // All but the first quest count as claimed, so the dot depends on a single reward.
        foreach (var quest in Of(GoldQuestGroup.Craftsmen).Skip(1))
            quest.RewardTaken = 1;
        var last = Of(GoldQuestGroup.Craftsmen).First();
        last.IsReached = true;
        // The flags were changed directly, so the list to show must be brought up to date before
        // the window uses it.
        Registry.Player.GrowthQuests.updateShowQuestList();
        OpenAtCraftsman();
        Assert.True(Window.tab_3_new_icon.Active);
        Assert.Same(last, Window.uiGoldQuestItemList[0].goldQuestObj);

        int held = Registry.Player.Bag.getItemCount(last.rewardItem!.Key);
        _session.Tap("UI_GoldQuestItem[0]/getRewardBtn");
        // A second claim of the same row must pay nothing: the bag may grow by one reward only.
        Window.uiGoldQuestItemList[0].getRewardBtnClick();
        Assert.Equal(
            (1, held + last.rewardItem.count, false),
            (
                last.RewardTaken,
                Registry.Player.Bag.getItemCount(last.rewardItem.Key),
                Window.tab_3_new_icon.Active
            )
        );
        _session.Tap("tab_2");
        // tab_arr counts from zero, so this is its third entry, which must be inactive once tab_2
        // is chosen.
        Assert.False(Window.tab_arr[2].Active);
        _session.Back();
        Assert.False(Window.btn_npcMaker.Active);

        // The claim must survive a restart, or the reward could be taken again.
        _session.Restart();
        Assert.Equal(1, Of(GoldQuestGroup.Craftsmen).First().RewardTaken);
    }

    [Fact]
    public void A_quest_that_asks_for_a_purchase_leads_to_two_windows_in_turn()
    {
        var quest = Of(GoldQuestGroup.Skins).First(quest => !quest.IsReached);
        // The quest gets its own copy of the record, so changing the type does not alter data that
        // others may share.
        quest.Record = quest.Record.DeepClone();
        quest.Record.type = GoldQuestKind.Charge;
        OpenAtCraftsman();
        _session.Tap("tab_2");
        // The quest can be in any row, so the key is built from the row where it is found.
        string key =
            $"UI_GoldQuestItem[{Window.uiGoldQuestItemList.FindIndex(row => row.goldQuestObj == quest)}]/getRewardBtn";
        // The count decides which window comes next, so it starts from zero: the first tap leads
        // to the new server's window, the second to the purchases.
        Registry.Account.TimesLedToChargeOrEvent = 0;
        _session.Tap(key);
        _session.RunUntil(() => Registry.Hud.NewServerWindow.day_7_main.Active);
        _session.Run(0.5f);
        // The first window must close before the same key on the board can be tapped again.
        _session.Back();
        _session.Run(0.5f);
        _session.Tap(key);
        _session.RunUntil(() => Registry.Hud.PurchaseWindow.uiChargeMain.Active);
        Assert.Equal(2, Registry.Account.TimesLedToChargeOrEvent);
    }
}
