/*
 * Opens, renews and closes the window of the one-day contest. A click on its button settles the
 * service, looks up the contest of the day's kind, and calls Show only if the door opened. When
 * the day changes, checkShowBtn calls BeginDay, which puts the next contest in the open window or
 * says that it is over.
 */
namespace EmberWilds;

/// <summary>The window of the one-day contest.</summary>
public sealed partial class V_Fun_Rank_UI : Component
{
    private const int Kinds = 4,
        Bands = 11,
        ShownPlaces = 50,
        SecondsBetweenLooks = 3;

    public SceneObject ranking_main,
        ranking_main_close_btn,
        rewardItemPb,
        rankItemPb,
        my_posion_btn;

    [Count(Kinds)]
    public SceneObject[] funSceneArr;
    public Label title_txt,
        title_time_txt,
        my_score_txt,
        my_rank_txt;

    private DateTime _end;

    private static FunRankService Service => Registry.Account.OneDayContest;

    private WindowDoor ContestDoor =>
        new(
            ranking_main,
            rankingMainCloseBtnClick,
            Door.OnlyWhenNoneIsOpen | Door.HidesHud | Door.ClosesOnBackKey | Door.ClosesPreview
        );

    public void OnOpenRankingClick(SceneObject? btn)
    {
        // Comes first, so that isOpen and KindToday are read after the service has settled.
        Service.SettleOrOpen();
        if (!Service.isOpen || FunContest.Of(Service.KindToday) is not { } contest)
        {
            Announce.Toast("活动已经结束");
            return;
        }
        if (ContestDoor.Open())
            Show(contest);
    }

    /// <summary>Shows the new day if the window is open at midnight.</summary>
    public void BeginDay()
    {
        // The same contest id means nothing has changed, so repeated calls don't ask the server
        // for the board again.
        if (!ranking_main.Active || (Service.isOpen && Service.ContestId == _shown.Id))
            return;
        // With no contest to follow, the old ranking stays on screen and only the rule line
        // changes.
        if (Service.isOpen && FunContest.Of(Service.KindToday) is { } next)
            Show(next);
        else
            title_time_txt.Text = "活动已经结束";
    }

    public void rankingMainCloseBtnClick(SceneObject? btn)
    {
        if (ContestDoor.Close(btn))
            rankNote.Forget();
    }

    protected override void Awake()
    {
        Registry.OneDayContestWindow = this;
        btn_ranking_open.OnClick(OnOpenRankingClick);
        ranking_main_close_btn.OnClick(rankingMainCloseBtnClick);
        my_posion_btn.OnClick(tab_1_my_posion_btn_click);
    }
}
