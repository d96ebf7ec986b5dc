/*
 * Runs the window of the limit challenge, from the click that opens it to the wiring of its
 * buttons. openJiXian toggles it; to open, readyOpenJiXian first has the day checked, and
 * openJiXianReadySucc then renews the tries on a new day, opens the door and draws the content.
 * ShowLimitTries decides which buttons refuse, and is reached through ShowLimitMilestone and as
 * the start button's redraw. The rules and costs come from LimitChallenge.
 */
namespace EmberWilds;

// The window of the limit challenge, in which the player fights his way through twelve streets against the clock
public partial class V_Gameing_UI_Root_2
{
    public SceneObject ji_xian_main,
        ji_xian_go_btn_alert_point;

    public SceneObject ji_xian_costs;
    public Button ji_xian_close_btn,
        ji_xian_help_btn,
        ji_xian_go_btn;

    public Button ji_xian_rush_btn;
    public Button ji_xian_rank_btn;
    public Label ji_last_count_txt;
    public Label ji_last_5_reward_txt,
        ji_last_min_time;

    public Label ji_xian_rank_note,
        ji_xian_refusal;

    [Count(2)]
    public Image[] ji_xian_item_btn_arr,
        ji_xian_item_icon_arr;

    /// <summary>The game time at which the run of the limit challenge, or of the rescue, began.</summary>
    public float ji_xian_battle_time;

    /// <inheritdoc cref="ji_xian_battle_time"/>
    public ref float LimitOrRescueSince => ref ji_xian_battle_time;

    private WindowDoor LimitDoor =>
        new(
            ji_xian_main,
            jiXianCloseBtnClick,
            Door.OnlyWhenNoneIsOpen | Door.HidesHud | Door.ClosesOnBackKey | Door.ClosesPreview,
            Sound: "ui_open_achieve"
        );

    public void openJiXian()
    {
        if (!Registry.Hud.IsPastWindowChange)
            return;
        if (LimitDoor.IsOpen)
            jiXianCloseBtnClick();
        else
            readyOpenJiXian();
    }

    public void readyOpenJiXian()
    {
        // The door isn't opened here: that waits for the result of the day check, which is handed
        // to openJiXianReadySucc.
        if (!LimitDoor.IsOpen && !Registry.Hud.IsAsideForWindow)
            MyHttpUtil.checkSkipOneDay(SaveUtil.loadJiXianRefreshTime(), openJiXianReadySucc);
    }

    public void openJiXianReadySucc(bool isSkipDay, string serverTime)
    {
        // Comes before the door, so the tries are renewed even if the window can't open, and the
        // drawing below shows the new count.
        if (isSkipDay)
            LimitChallenge.BeginDay(serverTime);
        if (!LimitDoor.Open())
            return;
        Announce.To(() => Registry.Hud.WeekCardWindow.ShowKeysToIt());
        ShowLimitMastery();
        // Also calls ShowLimitTries, which is why the tries aren't drawn separately here.
        ShowLimitMilestone();
        // 0 stands for no record and leaves the label blank.
        int best = Registry.Account.BestLimitChallengeSeconds;
        ji_last_min_time.Text =
            best > 0 ? LangUtil.getStr("最短用时纪录 {0}", ClacUtil.DurationText(best)) : "";
        // Empties the list until the reply comes, so names from an earlier visit don't pass for
        // current ones.
        ShowFastest(names: "");
        AskForFastestInLimit();
    }

    public void jiXianCloseBtnClick(SceneObject? btn = null) => LimitDoor.Close(btn);

    public void ji_xian_help_btn_click(SceneObject? btn) => ShowHelp(HelpTopic.LimitChallenge);

    public void jiXianItemClick1(SceneObject? btn) => ItemSlot.Preview(LimitChallenge.BoxHolds[0]);

    public void jiXianItemClick2(SceneObject? btn) => ItemSlot.Preview(LimitChallenge.BoxHolds[1]);

    public void ShowLimitTries()
    {
        int left = Registry.Account.LimitChallengeTriesLeft;
        string? refusal = LimitChallenge.RefusalOfTry();
        // The start button depends on the bow as well as on the try and the gift; the sweep below
        // asks for the try, the gift and the coins, so it stays usable without a bow.
        bool mayBegin = !KeyRefusals.Tell(ObstacleToLimit(), ji_xian_refusal);
        ji_xian_costs.Active = mayBegin;
        ji_xian_go_btn_alert_point.Active = mayBegin;
        ji_xian_go_btn.Refuses = !mayBegin;
        ji_xian_rush_btn.Refuses = refusal != null || !LimitChallenge.SweepPrice.IsAffordable;
        ji_last_count_txt.Text = LangUtil.getStr("今日剩余挑战次数：{0}", $"{left}");
    }

    private void WireLimitChallenge()
    {
        ji_xian_close_btn.OnClick(jiXianCloseBtnClick);
        ji_xian_help_btn.OnClick(ji_xian_help_btn_click);
        ji_xian_go_btn.OnClick(ji_xian_go_btn_click);
        // Uses the same test as ShowLimitTries, so the button and the reason shown agree.
        ji_xian_go_btn.RefusesWhile(() => ObstacleToLimit() != null, redraw: ShowLimitTries);
        ji_xian_rush_btn.OnClick(ji_xian_rush_btn_click);
        ji_xian_rank_btn.OnClick(ji_xian_rank_btn_click);
        ji_xian_reward_btn.OnClick(ji_xian_reward_btn_click);
        // BoxHolds has two entries, so a longer button array would run past its end.
        for (int i = 0; i < ji_xian_item_btn_arr.Length; i++)
            ItemSlot.Show(
                ji_xian_item_btn_arr[i],
                ji_xian_item_icon_arr[i],
                count: null,
                LimitChallenge.BoxHolds[i]
            );
        ji_xian_item_btn_arr[0].OnClick(jiXianItemClick1);
        ji_xian_item_btn_arr[1].OnClick(jiXianItemClick2);
    }
}
