using static EmberWilds.MyGameGolbal;

namespace EmberWilds;

/// <summary>A quest of a server's event, with two rewards. The part EventQuest draws it.</summary>
public abstract class ServerQuestRow : EventRow
{
    private const int Rewards = 2,
        Simple = 101;

    public Image rairty_img,
        quest_icon;
    public Label quest_name_txt,
        quest_info_txt,
        progress_txt,
        ui_get_btn_txt;

    [Count(Rewards)]
    public Image[] reward_rarity_arr,
        reward_icon_arr;
    public Label point_1_txt,
        point_2_txt;

    /// <summary>The stamp of a claimed quest, and the mark of one that is under way.</summary>
    public SceneObject hasOverTip,
        doingTip;
    public Button ui_get_btn;
    public SceneObject ui_get_btn_alert_point;

    protected ServerEventQuest quest = null!;

    protected bool IsSimple => quest.baseData.imgId == Simple;

    /// <summary>What quests are called here: "收集任务".</summary>
    protected abstract string Title { get; }
    protected abstract string Source { get; }
    protected abstract (string Key, int Count)[] Prizes { get; }

    protected abstract void Save();

    /// <summary>Closes the window, to go where the quest can be done.</summary>
    protected abstract void CloseWindow();

    private ClaimState State => Claim.StateOf(quest.isOver ? 1 : 0, 1, quest.hasGet != 0);

    private List<CollectObj> Items => [.. Prizes.Select(prize => new CollectObj(prize.Key, prize.Count, null, false))];

    [PictureName]
    private static string Picture([Tried("HolidayQuest.imgId")] int imgId) => $"Res_Texture/achieve/{imgId}";

    public void init(ServerEventQuest shown)
    {
        quest = shown;
        ui_get_btn.OnClick(clickGetBtn);
        updateInfo();
    }

    public void updateInfo()
    {
        var (state, row) = (State, quest.baseData);
        bool leads = row.jump_type >= 1;
        hasOverTip.Active = state == ClaimState.Claimed;
        doingTip.Active = state == ClaimState.Going;
        ui_get_btn.Object.Active = state != ClaimState.Claimed;
        ui_get_btn.Usable = state == ClaimState.Ready || leads;
        ui_get_btn_txt.Text = state == ClaimState.Going && leads ? "前往" : "领取";
        ui_get_btn_alert_point.Active = state == ClaimState.Ready;
        rairty_img.Art = ItemPictures.BagFrame(IsSimple ? Rarity.Green : Rarity.Blue);
        quest_icon.Art = Picture(row.imgId);
        quest_name_txt.Text = LangUtil.getStr(Title + (IsSimple ? "-简单" : "-普通"));
        quest_info_txt.Text = LangUtil.getStr(row.name, $"{row.value1}");
        progress_txt.Text = $"{quest.curProgress}/{row.value1}";
        new RewardSlots(reward_rarity_arr, reward_icon_arr, [point_1_txt, point_2_txt]).Show(Items);
    }

    public void clickGetBtn(SceneObject? btn)
    {
        if (!vGameingUIRoot!.MayOpenWindow)
            return;
        Audio_Util.Play("ui_click");
        if (State == ClaimState.Ready)
            TakeRewards();
        else if (State == ClaimState.Going && quest.baseData.jump_type >= 1)
            Leave();
    }

    private void Leave()
    {
        if (!playerObj!.isOpenBaseCity)
        {
            Announce.Toast("抵达避难所后可进行[前往]操作", ToastSeconds);
            return;
        }
        CloseWindow();
        Util.jumpToFunc(quest.baseData.jump_type, false);
    }

    private void TakeRewards()
    {
        if (!Claim.Pay(State, MarkClaimed, Items, Source))
            return;
        updateInfo();
        callBack?.Invoke();
        Announce.Toast("领取成功", ToastSeconds);
    }

    private void MarkClaimed()
    {
        quest.hasGet = 1;
        Save();
    }
}
