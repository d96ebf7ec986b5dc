/*
 * Shows one login gift of a theme day and hands out its rewards on a tap. init stores the gift and
 * settles the three reward strings, updateInfo draws the row from them, and clickGetBtn claims the
 * gift and draws the row again. The claim state is worked out from the gift's IsReached and
 * RewardTaken at each read, so a change to the gift becomes visible only when updateInfo runs
 * again. init has to come first, because the other steps read the stored gift.
 */
namespace EmberWilds;

/// <summary>
/// A row with a gift for playing on the day of a theme: one for the morning, and one for the afternoon.
/// </summary>
public sealed class UI_Two_Day_Login_Item : Component
{
    private const int Rewards = 3,
        Morning = 1;
    private const string Score = $"{ItemKey.HalfMonthScore}*5",
        Coins = $"{ItemKey.Coins}*299";

    public TwoDayQuestObj twoDayQuestObj = null!;

    [Count(Rewards)]
    public Image[] reward_rarity_arr,
        reward_icon_arr;

    [Count(Rewards)]
    public Label[] reward_count_arr;
    public Label name_txt,
        info_txt;
    public SceneObject hasOverTip,
        ui_get_btn,
        ui_get_btn_alert_point;

    public SceneObject morning,
        afternoon;
    public string item_1 = "",
        item_2 = "",
        item_3 = "";

    private bool IsMorning => twoDayQuestObj.Record.imgId == Morning;
    private string Hour => IsMorning ? "8:00后可领取" : "13:00后可领取";
    private ClaimState State =>
        Claim.StateOf(twoDayQuestObj.IsReached, isClaimed: twoDayQuestObj.RewardTaken != 0);

    public void init(TwoDayQuestObj gift)
    {
        twoDayQuestObj = gift;
        (item_1, item_2) = (gift.Record.reward_1_str, gift.Record.reward_2_str);
        // The third reward follows the server day, not the gift's record. Days after the first
        // week's last day, up to and including the second week's last day, give five of the score
        // item; other days give 299 coins.
        bool isSecondWeek =
            Registry.ServerDay > ServerWeek.First.LastDay && Registry.ServerDay <= ServerWeek.Second.LastDay;
        item_3 = isSecondWeek ? Score : Coins;
        updateInfo();
    }

    public void updateInfo()
    {
        var state = State;
        hasOverTip.Active = state == ClaimState.Claimed;
        ui_get_btn.Active = state != ClaimState.Claimed;
        ui_get_btn_alert_point.Active = state == ClaimState.Ready;
        ui_get_btn.Get<Button>().Refuses = state == ClaimState.Unearned;
        morning.Active = IsMorning;
        afternoon.Active = !IsMorning;
        name_txt.Text = IsMorning ? "签到有礼1" : "签到有礼2";
        info_txt.Text = Hour;
        new RewardSlots(reward_rarity_arr, reward_icon_arr, reward_count_arr).Show(item_1, item_2, item_3);
    }

    public void clickGetBtn(SceneObject? btn = null)
    {
        if (!Registry.Hud.IsPastWindowChange)
            return;
        Audio_Util.Play("ui_click");
        // There is no return here. After the hint with the hour, MarkAndGrant still receives the
        // state, and its result decides whether the rest of the method runs.
        if (State == ClaimState.Unearned)
            Announce.Toast(Hour, seconds: 1);
        if (
            !Claim.MarkAndGrant(
                State,
                MarkClaimed,
                RewardSlots.Read(item_1, item_2, item_3),
                sourceInServerLog: "主题活动签到"
            )
        )
            return;
        updateInfo();
        MyHttpUtil.SendNewServerScore();
        Announce.Toast("领取成功", seconds: 3);
        Registry.Player.ThemeDays.RefreshMarks();
    }

    protected override void Awake() => ui_get_btn.OnClick(clickGetBtn);

    private void MarkClaimed()
    {
        // Any value other than 0 counts as claimed in State. It is set before the save and before
        // updateInfo, so the redrawn row swaps the button for the claimed mark.
        twoDayQuestObj.RewardTaken = 1;
        SaveUtil.saveTwoDayQuestAbout();
    }
}
