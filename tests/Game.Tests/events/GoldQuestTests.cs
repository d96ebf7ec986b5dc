/*
 * Checks when growth quests are reached, when they start to count and that they pay once. Add puts
 * a quest of the test's own on the board, and CountDeed then reports events with one value, such
 * as a chapter, a price or a day. What that value means depends on the kind: it may have to reach
 * the goal, or fit the parameter for the event to count.
 */
namespace EmberWilds.Tests;

public class GoldQuestTests : EventGame
{
    private GoldQuestListObj Board => Player.GrowthQuests;

    /// <summary>
    /// The board is refreshed after the quest is added, so it can count from the next deed on.
    /// </summary>
    private GoldQuestObj Add(int type, int goal, int parameter = 0, int group = GoldQuestGroup.Skins)
    {
        var quest = new GoldQuestObj(
            new GDEGoldQuestRootData
            {
                type = type,
                rule_value_1 = goal,
                rule_value_2 = parameter,
                group = group,
                reward_1 = ItemKey.Biscuit,
                count_1 = "3",
            },
            curProgress: 0,
            rewardTaken: 0
        );
        Board.allGoldQuestList.Add(quest);
        Board.updateShowQuestList();
        return quest;
    }

    /// <param name="events">For each event the cleared chapter, the price or the day; 0 if it has none of these.</param>
    [Theory]
    [InlineData(GoldQuestKind.MakeSkin, 3, 0, new[] { 0, 0, 0 }, 3)]
    [InlineData(GoldQuestKind.ClearChapter, 12, 0, new[] { 5, 11, 12 }, 3)]
    [InlineData(GoldQuestKind.Charge, 1, 30, new[] { 6, 30 }, 2)]
    [InlineData(GoldQuestKind.DayOfAccount, 5, 0, new[] { 3, 4, 5 }, 3)]
    [InlineData(GoldQuestKind.Gift, 99, 0, new int[0], 0)]
    public void A_quest_is_reached_exactly_when_enough_fitting_events_have_happened(
        int type,
        int goal,
        int parameter,
        int[] events,
        int needed
    )
    {
        var quest = Add(type, goal, parameter);
        for (int i = 0; i < events.Length; i++)
        {
            // Checked before each event, so a quest that is reached too early fails as well. For
            // chapter 12, the events 5 and 11 leave it open and 12 finishes it. For a price of 30,
            // the purchase for 6 doesn't count. A gift has no events and must be ready at once.
            Assert.Equal(i >= needed, quest.IsReached);
            Board.CountDeed(type, events[i]);
        }
        Assert.True(quest.canGetReward());
    }

    [Fact]
    public void Quests_about_a_feature_count_nothing_before_it_opens()
    {
        var kit = Add(GoldQuestKind.RescueEveryone, goal: 1, group: GoldQuestGroup.Kits);
        // Kits need both the level and the released update. The first deed has the level alone,
        // the second the update alone, and the third both. Deeds from before the opening aren't
        // made up for.
        Player.curLevel = Consts.KitsOpenAt;
        Board.CountDeed(GoldQuestKind.RescueEveryone);
        Assert.False(kit.IsReached);
        Registry.IsKitUpdateOut = true;
        Player.curLevel--;
        Board.CountDeed(GoldQuestKind.RescueEveryone);
        Assert.False(kit.IsReached);
        Player.curLevel++;
        Board.CountDeed(GoldQuestKind.RescueEveryone);
        Assert.Equal((true, true), (kit.IsReached, Registry.HasGoldRewardForKits));

        // This must equal count_1 in Add. Claiming twice below may add it just once.
        const int reward = 3;
        int food = Held(ItemKey.Biscuit);
        kit.getReward();
        kit.getReward();
        Assert.Equal(food + reward, Held(ItemKey.Biscuit));
    }
}
