/*
 * Shows and grants a reward that can be claimed once a day and grows with the furthest island won.
 * Opening picks the tier and reads its gifts into rewardList; the claim key then grants that same
 * list, so the window has to be opened first. The claim state isn't stored but worked out from the
 * account at each use.
 */
namespace EmberWilds;

/// <summary>The window of the survival mode's daily reward.</summary>
public partial class V_Live_Daily_Reward : GiftWindow
{
    public SceneObject live_daily_main,
        live_daily_bg,
        live_daily_close_btn,
        live_daily_get_btn_point;
    public Button live_daily_get_btn;
    public Label live_daily_title_txt,
        live_daily_tip_txt;

    public string diffStr = "简单";

    /// <summary>
    /// Ready needs at least one island won and a last claim before today; MarkDay turns it to
    /// claimed by storing the current day.
    /// </summary>
    private static ClaimState State =>
        Claim.StateOf(
            Registry.Account.FurthestIslandWon,
            goal: 1,
            isClaimed: Registry.Account.SurvivalGiftDay >= Registry.PlayerDay
        );

    private WindowDoor RewardDoor =>
        new(live_daily_main, live_daily_close_btn_click, Door.HidesHud | Door.ClosesOnBackKey);

    public void open_live_daily_reward()
    {
        if (!RewardDoor.Open())
            return;
        // A furthest island of 4 gives tier 2, which starts at island 3, and so the record
        // live_day_reward_2. With no island won it is tier 1, shown as a preview.
        var tier = SurvivalTier.Of(Registry.Account.FurthestIslandWon);
        diffStr = tier.Name;
        var gifts = GdeRootUtil.Needed<GDEDayRewardRootData>("live_day_reward_" + tier.Number);
        rewardList = RewardSlots.Read(gifts.reward1, gifts.reward2, gifts.reward3);
        live_daily_title_txt.Text = $"{tier.Colour}每日奖-{diffStr}[-]";
        live_daily_tip_txt.Text =
            Registry.Account.FurthestIslandWon < 1
                ? $"通关{tier.Colour}{diffStr}[-]难度可领取"
                : $"当前可领{tier.Colour}{diffStr}[-]难度奖励\n（通关难度越高，奖励越丰厚）";
        Shelf.Show(rewardList, areTaken: State == ClaimState.Claimed);
        ShowKey();
        Util.PopUp(live_daily_bg);
    }

    public void live_daily_get_btn_click(SceneObject? btn)
    {
        // Checked first, since a refused claim would otherwise tell a player without a win that he
        // has already claimed today.
        if (Registry.Account.FurthestIslandWon == 0)
            Announce.Toast("通关[44FF45]简单[-]难度后可领取");
        else if (!Claim.MarkAndGrant(State, MarkDay, rewardList, sourceInServerLog: "生存每日奖"))
            Announce.Toast("今日已领取");
        else
        {
            // State reads as claimed by now, so ShowKey turns the dot off and makes the key
            // refuse.
            Shelf.Mark(areTaken: true);
            ShowKey();
            Announce.Toast("领取成功！");
        }
    }

    public void live_daily_close_btn_click(SceneObject? btn) => RewardDoor.Close(btn);

    private void ShowKey()
    {
        live_daily_get_btn_point.Active = State == ClaimState.Ready;
        live_daily_get_btn.Refuses = State != ClaimState.Ready;
    }

    protected override void Awake()
    {
        live_daily_close_btn.OnClick(live_daily_close_btn_click);
        live_daily_get_btn.OnClick(live_daily_get_btn_click);
    }

    private static void MarkDay()
    {
        Registry.Account.SurvivalGiftDay = Registry.PlayerDay;
        SaveUtil.SaveSurvival();
    }
}
