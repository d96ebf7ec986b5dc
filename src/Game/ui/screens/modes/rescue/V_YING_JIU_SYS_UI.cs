/*
 * Opens the rescue window, fills it and shows the count of survivors during a run. openYingJiu
 * leads through readyOpenYingJiu to a check of the day against the server, and only its callback,
 * openYingJiuReadySucc, opens the door and draws. The ranking arrives later still, through
 * getYingJiuRankSucc. Update works apart from the window: it depends only on Registry.IsInRescue.
 */
using System.Text.Json;

namespace EmberWilds;

/// <summary>The window of the rescue, which opens at the medical tent.</summary>
public sealed partial class V_YING_JIU_SYS_UI : Component
{
    private const string Board = "ying_jiu_time";
    private const float SecondsBetweenCounts = 0.1f;

    public SceneObject ying_jiu_main,
        ying_jiu_reward_btn_new_tip;
    public Button ying_jiu_close_btn,
        ying_jiu_help_btn,
        ying_jiu_go_btn,
        ying_jiu_rush_btn,
        ying_jiu_reward_btn,
        ying_jiu_rank_btn;

    [Count(3)]
    public Image[] ying_jiu_item_btn_arr,
        ying_jiu_item_icon_arr;
    public Label ying_jiu_shu_lian_du_level_txt,
        ji_last_count_txt,
        ji_last_5_reward_txt,
        ji_last_min_time,
        ying_jiu_rank_txt,
        ying_jiu_rank_note,
        ying_jiu_refusal,
        ying_jiu_go_note;

    /// <summary>
    /// Seconds until the status line is written again. It runs down only during a rescue.
    /// </summary>
    public float checkShowTopNameTip;
    private WindowDoor RescueDoor =>
        new(
            ying_jiu_main,
            yingJiuCloseBtnClick,
            Door.OnlyWhenNoneIsOpen | Door.HidesHud | Door.ClosesOnBackKey | Door.ClosesPreview,
            Sound: "ui_open_achieve"
        );

    public void openYingJiu()
    {
        // Calls during a window change are ignored, whether they would open or close.
        if (!Registry.Hud.IsPastWindowChange)
            return;
        if (RescueDoor.IsOpen)
            yingJiuCloseBtnClick();
        else
            readyOpenYingJiu();
    }

    public void readyOpenYingJiu()
    {
        // Nothing opens here yet: the stored refresh time goes into the check, and the window
        // waits for the callback.
        if (!RescueDoor.IsOpen && !Registry.Hud.IsAsideForWindow)
            MyHttpUtil.checkSkipOneDay(SaveUtil.loadYingJiuRefreshTime(), openYingJiuReadySucc);
    }

    public void openYingJiuReadySucc(bool isSkipDay, string serverTime)
    {
        // Comes before the door and the drawing, so the new day's tries are stored even if the
        // window doesn't open, and are the ones shown if it does.
        if (isSkipDay)
            RescueMission.BeginDay(serverTime);
        if (!RescueDoor.Open())
            return;
        Announce.To(() => Registry.Hud.WeekCardWindow.ShowKeysToIt());
        ShowDifficulty();
        ShowMilestone();
        ShowTries();
        int best = Registry.Account.BestRescueSeconds;
        // A best time of 0 means that there is no record, and the label stays empty.
        ji_last_min_time.Text =
            best > 0 ? LangUtil.getStr("最短用时纪录 {0}", ClacUtil.DurationText(best)) : "";
        // Clears the names of an earlier opening and shows the note until the ranking arrives.
        // Without a reply the note stays.
        ShowFastest(names: "");
        AskForRescuers();
    }

    /// <summary>
    /// Only redraws; the tries themselves are reset by RescueMission.BeginDay. A closed window
    /// needs nothing, since opening draws it all.
    /// </summary>
    public void BeginDay()
    {
        if (!RescueDoor.IsOpen)
            return;
        ShowTries();
        ShowMilestone();
        AskForRescuers();
    }

    private void ShowTries() =>
        ji_last_count_txt.Text = LangUtil.getStr(
            "今日剩余营救次数：{0}",
            $"{Registry.Account.RescueTriesLeft}"
        );

    private void AskForRescuers() => MyHttpUtil.getRank(getYingJiuRankSucc, Board, TopPlayers.Count);

    public void getYingJiuRankSucc(JsonElement reply) => ShowFastest(TopPlayers.Read(reply));

    public void yingJiuCloseBtnClick(SceneObject? btn = null) => RescueDoor.Close(btn);

    public void ying_jiu_rank_btn_click(SceneObject? btn) => Registry.Hud.OpenRanking(ModeBoard.OfRescue);

    public void ying_jiu_help_btn_click(SceneObject? btn) => Registry.RewardWindows.ShowHelp(HelpTopic.Rescue);

    public void yingJiuItemClick1(SceneObject? btn) => ItemSlot.Preview(RescueMission.Kits[0]);

    public void yingJiuItemClick2(SceneObject? btn) => ItemSlot.Preview(RescueMission.Kits[1]);

    public void yingJiuItemClick3(SceneObject? btn) => ItemSlot.Preview(RescueMission.Kits[2]);

    protected override void Awake()
    {
        ying_jiu_close_btn.OnClick(yingJiuCloseBtnClick);
        ying_jiu_go_btn.OnClick(ying_jiu_go_btn_click);
        ying_jiu_rush_btn.OnClick(ying_jiu_rush_btn_click);
        ying_jiu_help_btn.OnClick(ying_jiu_help_btn_click);
        ying_jiu_reward_btn.OnClick(ying_jiu_reward_btn_click);
        ying_jiu_rank_btn.OnClick(ying_jiu_rank_btn_click);
        // Matched by position: the first picture previews Kits[0], the same kit that
        // ShowDifficulty draws there.
        ying_jiu_item_btn_arr.OnClick(yingJiuItemClick1, yingJiuItemClick2, yingJiuItemClick3);
        WireShop();
    }

    protected override void Update()
    {
        // The countdown is on the right of the ||, so it is skipped outside a rescue. With frames
        // of 0.03 seconds, 0.1 falls to 0.07, 0.04, 0.01 and -0.02, so every fourth frame writes
        // the line.
        if (!Registry.IsInRescue || (checkShowTopNameTip -= Clock.RealDelta) > 0)
            return;
        checkShowTopNameTip = SecondsBetweenCounts;
        string rescued = $"{Registry.RescuedSurvivors}";
        Registry.Hud.ShowStatusLine(
            LangUtil.getStr("已营救幸存者{0}/{1}", rescued, $"{RescueMission.SurvivorsToRescue}")
        );
    }

    private void ShowFastest(string names)
    {
        ying_jiu_rank_txt.Text = names;
        // The note and the names exclude each other: an empty text brings the note back.
        ying_jiu_rank_note.Object.Active = names == "";
    }
}
