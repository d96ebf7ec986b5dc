/*
 * Shows one quest with its goal and rewards, and pays the rewards out. init stores the quest and
 * updateInfo draws it. TakeReward grants through Claim, then redraws the row, refreshes the
 * window's dots and sends the score.
 */
namespace EmberWilds;

/// <summary>A quest of the event for new servers, with up to three rewards.</summary>
public sealed class UI_Day7_Quest_Item : ServerDayQuestRow
{
    private const int Rewards = 3;

    public Day7QuestObj day7QuestObj = null!;
    public Label goal_txt;

    [Count(Rewards)]
    public Image[] reward_rarity_arr,
        reward_icon_arr;

    [Count(Rewards)]
    public Label[] reward_count_arr,
        reward_name_arr;

    protected override ServerDayQuest Quest => day7QuestObj;

    /// <summary>
    /// Read from the record's three reward strings at each access, which is why updateInfo keeps
    /// the result in a local for both the slots and the names.
    /// </summary>
    private List<CollectObj> Items =>
        RewardSlots.Read(
            day7QuestObj.Record.reward_1_str,
            day7QuestObj.Record.reward_2_str,
            day7QuestObj.Record.reward_3_str
        );

    public void init(Day7QuestObj quest)
    {
        day7QuestObj = quest;
        updateInfo();
    }

    public void updateInfo()
    {
        ShowQuest();
        quest_name_txt.Text = day7QuestObj.name;
        goal_txt.Text = $"{day7QuestObj.Goal}";
        var items = Items;
        new RewardSlots(reward_rarity_arr, reward_icon_arr, reward_count_arr)
        {
            // The preview has to lie above this window, which itself lies higher when it was
            // opened over another one.
            ShowType = Registry.Hud.NewServerWindow.isSecondLayer
                ? PreviewKind.RewardOnTop
                : PreviewKind.Reward,
        }.Show(items);
        foreach (var (name, item) in reward_name_arr.Zip(items))
            ItemSlot.Name(name, item);
    }

    protected override void TakeReward()
    {
        // Pairs each reward with a numbered source text: place 0 gives a text ending in 1, place 2
        // one ending in 3.
        var rewards = Items.Select((item, place) => ($"新服活动任务奖励{place + 1}", item));
        // MarkClaimed is handed over rather than called here, so a refused claim leaves the quest
        // unmarked and nothing below runs.
        if (!Claim.MarkAndGrant(State, MarkClaimed, rewards))
            return;
        updateInfo();
        Announce.Toast("领取成功", seconds: 3);
        Registry.Hud.NewServerWindow.RefreshDots();
        MyHttpUtil.SendNewServerScore();
    }

    protected override void GoThere() => Registry.Hud.NewServerWindow.LeaveFor(day7QuestObj.Record.jump_type);

    private void MarkClaimed()
    {
        // Set before saving, so the saved quest counts as taken; the dots and the sign of a
        // finished group compare this value with 1.
        day7QuestObj.RewardTaken = 1;
        SaveUtil.saveDay7QuestAbout();
    }
}
