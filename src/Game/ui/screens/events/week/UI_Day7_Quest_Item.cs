using Engine;
using static EmberWilds.MyGameGolbal;

namespace EmberWilds;

/// <summary>A quest of the new server's event, with up to three rewards.</summary>
public sealed class UI_Day7_Quest_Item : Component
{
    private const int Rewards = 3;

    public Day7QuestObj day7QuestObj = null!;

    [Count(Rewards)]
    public Image[] reward_rarity_arr,
        reward_icon_arr;

    [Count(Rewards)]
    public Label[] reward_count_arr,
        reward_name_arr;
    public Label quest_name_txt,
        quest_info_txt,
        progress_txt,
        ui_get_btn_txt;

    /// <summary>The stamp of a claimed quest, and the mark of one that is under way.</summary>
    public SceneObject hasOverTip,
        doingTip;
    public Button ui_get_btn;
    public SceneObject ui_get_btn_alert_point;

    private GDEQuestRootData Row => day7QuestObj.baseData;

    private List<CollectObj> Items => RewardSlots.Read(Row.reward_1_str, Row.reward_2_str, Row.reward_3_str);

    private ClaimState State => Claim.StateOf(day7QuestObj.isOver ? 1 : 0, 1, isClaimed: day7QuestObj.hasGet == 1);

    public void init(Day7QuestObj quest)
    {
        day7QuestObj = quest;
        ui_get_btn.OnClick(clickGetBtn);
        updateInfo();
    }

    public void updateInfo()
    {
        var state = State;
        bool leads = Row.jump_type >= 1;
        hasOverTip.Active = state == ClaimState.Claimed;
        doingTip.Active = state == ClaimState.Going;
        ui_get_btn.Object.Active = state != ClaimState.Claimed;
        ui_get_btn.Usable = state == ClaimState.Ready || leads;
        ui_get_btn_txt.Text = state == ClaimState.Going && leads ? "前往" : "领取";
        ui_get_btn_alert_point.Active = state == ClaimState.Ready;
        int goal = Row.type == EventQuestKind.FitBodyTool ? 1 : day7QuestObj.value1;
        progress_txt.Text = $"{Math.Min(day7QuestObj.curProgress, goal)}/{goal}";
        quest_name_txt.Text = day7QuestObj.name;
        quest_info_txt.Text = "完成条件: " + Row.desc;
        ShowRewards();
    }

    public void clickGetBtn(SceneObject? btn)
    {
        if (!vGameingUIRoot!.MayOpenWindow)
            return;
        Audio_Util.Play("ui_click");
        if (State == ClaimState.Ready)
            TakeRewards();
        else if (State == ClaimState.Going && Row.jump_type >= 1)
            vGameingUIRoot.v_Day_7_Sys.LeaveFor(Row.jump_type);
    }

    private void TakeRewards()
    {
        var rewards = Items.Select((item, place) => ($"新服活动任务奖励{place + 1}", item));
        if (!Claim.Pay(State, MarkClaimed, rewards))
            return;
        updateInfo();
        Announce.Toast("领取成功", 3);
        vGameingUIRoot!.v_Day_7_Sys.MarkAgain();
        MyHttpUtil.updateDay7ScoreForRank(0);
    }

    private void MarkClaimed()
    {
        day7QuestObj.hasGet = 1;
        SaveUtil.saveDay7QuestAbout();
    }

    private void ShowRewards()
    {
        var items = Items;
        new RewardSlots(reward_rarity_arr, reward_icon_arr, reward_count_arr)
        {
            ShowType = vGameingUIRoot!.v_Day_7_Sys.isSecondLayer ? PreviewKind.Charge : PreviewKind.Reward,
        }.Show(items);
        foreach (var (name, item) in reward_name_arr.Zip(items))
            ItemSlot.Name(name, item);
    }
}
