/*
 * Opens, closes and wires the hunt window. Opening checks the level and that a hunt runs, draws
 * the kind and the first tab, and then asks the server for the player's group. That number arrives
 * later and names the group's board, so the other parts must cope with -1 until then. Closing also
 * closes the members panel and forgets the rankings.
 */
using System.Globalization;
using System.Text.Json;

namespace EmberWilds;

/// <summary>The window of the hunt: three rankings, and the way into the arena.</summary>
public partial class V_Activity_Hunting_UI : Component
{
    internal const int OpenLevel = 20;
    private const int Tabs = 4,
        DaysOfRound = 3;

    public SceneObject ranking_main;
    public SceneObject btn_ranking_close;
    public Label title_txt,
        title_time_txt,
        my_score_txt,
        my_rank_txt;

    /// <summary>The number of the player's group; -1 until the server has told it.</summary>
    public int group_id = -1;

    private WindowDoor HuntDoor =>
        new(
            ranking_main,
            rankingMainCloseBtnClick,
            Door.OnlyWhenNoneIsOpen | Door.HidesHud | Door.ClosesOnBackKey | Door.ClosesPreview
        );

    public void OnOpenRankingClick(SceneObject? btn)
    {
        if (!EntryKey.Admits(OpenLevel))
            return;
        // Brings the contest's state up to date before isOpen is read.
        Registry.Account.HuntingContest.SettleOrOpen();
        if (!Registry.Account.HuntingContest.isOpen)
        {
            Announce.Toast("活动已经结束");
            return;
        }
        if (!HuntDoor.Open())
            return;
        ShowKind();
        // Makes the next Update draw the countdown at once instead of waiting out the rest of the
        // old second.
        time_tip = 0;
        tab_click(tab: 0);
        MyHttpUtil.getHuntingActivityData(
            getThisHuntingDataSucc,
            getThisHuntingDataFail,
            Registry.Account.HuntingContest.ContestId
        );
    }

    public void rankingMainCloseBtnClick(SceneObject? btn = null)
    {
        // The members panel lies over this window, so it closes first.
        closeGuildMemberPanelBtnClick();
        if (HuntDoor.Close(btn))
            ForgetRankings();
    }

    /// <param name="id">Has no effect.</param>
    public void getThisHuntingDataSucc(JsonElement reply, int id)
    {
        if (
            !reply.Has("hunting")
            || !int.TryParse(
                reply.GetProperty("hunting").Text("group"),
                CultureInfo.InvariantCulture,
                out int group
            )
        )
            return;
        // Asks for the ranking again only if the number changed, say from -1 to 12, and the
        // group's tab is on screen. Otherwise the next click on the tab uses the new number.
        bool isNews = group != group_id;
        group_id = group;
        if (isNews && panel_main_list[GroupTab].ActiveInHierarchy)
            btn_team_click();
    }

    /// <summary>Does nothing: without an answer the known group stays.</summary>
    public void getThisHuntingDataFail() { }

    protected override void Awake()
    {
        Registry.HuntingContestWindow = this;
        btn_ranking_open.OnClick(OnOpenRankingClick);
        EntryKey.TellLevel(btn_ranking_open, OpenLevel);
        btn_ranking_close.OnClick(rankingMainCloseBtnClick);
        // Bind counts tabs from 1, tab_click from 0.
        TabKeys.Bind(number => tab_click(number - 1));
        btnGotoGuild.OnClick(btnGotoGuildClick);
        btn_member_close.OnClick(closeGuildMemberPanelBtnClick);
        btn_goto_hunting.OnClick(btn_goto_hunting_click);
        tab_1_my_posion_btn.OnClick(tab_1_my_posion_btn_click);
    }
}
