/*
 * Draws the road of rewards and keeps its marks up to date. openReward fills the rows when the
 * page was hidden, and scrolls on each call. updateRewardInfo redraws what depends on the pass, so
 * buyPassNow calls it as well. What counts as waiting is decided by IsWaiting alone, both for the
 * scroll position and for the mark on the tab.
 */
namespace EmberWilds;

// The levels of the season, drawn as a road of eighty stops
public partial class V_Gameing_UI_Pass_Sys
{
    private const int StopsBehind = 2,
        StopWidth = 112;

    public SceneObject passRewardPb,
        lock_img,
        has_pass_tip;

    /// <summary>Opens the sale of passes.</summary>
    public SceneObject elite_lock_btn;

    public SceneObject over_start_tip;
    public Label over_start_txt;
    public Grid uiRewardGrid;
    public ScrollView rewardScrollView;
    public List<UI_PassReward> uiPassRewardItemJsList = [];

    private RowList<UI_PassReward> RewardRows =>
        field ??= new(passRewardPb, uiRewardGrid, uiPassRewardItemJsList);

    /// <summary>
    /// Scrolls to the player's level, or to an earlier reward that he hasn't taken. Returns false when the road was
    /// shown already.
    /// </summary>
    public bool openReward()
    {
        bool isNew = !pass_reward_main.Active;
        if (isNew)
        {
            pass_reward_main.Active = true;
            RewardRows.Fill(Registry.Account.SeasonRewards.passRewardList, (row, stop) => row.init(stop));
            updateRewardInfo();
            ShowSeasonTip();
        }
        // At level 30, here is 28. A reward waiting at index 10 scrolls the road to 10; one
        // waiting at index 29 leaves it at 28, and so does -1, which means that none waits.
        int here = Registry.Account.SeasonLevelReached - StopsBehind,
            waiting = Registry.Account.SeasonRewards.passRewardList.FindIndex(IsWaiting);
        rewardScrollView.ScrollToCell(waiting < 0 ? here : Math.Min(waiting, here), StopWidth);
        return isNew;
    }

    public void updateRewardInfo()
    {
        // Before the road is first opened there are no rows, and this does nothing.
        uiPassRewardItemJsList.ForEach(row => row.updateInfo());
        has_pass_tip.Active = Registry.Account.HasSeasonPass;
        lock_img.Active = !has_pass_tip.Active;
        // The mark invites to the sale, so it needs a player without a pass, a season in progress,
        // and a sale not yet looked at in this season.
        buy_pass_btn_new_icon.Active =
            !Registry.Account.HasSeasonPass
            && !Registry.Account.IsBetweenSeasons
            && _saleSeenIn != Registry.Account.SeasonNumber;
    }

    public void checkPassRewardTabNewIconShow()
    {
        // The mark on the tab is set either way, but the HUD button is only lit here. Putting it
        // out is left to checkPassAlert and openPassMain.
        tab_1_new_icon.Active = Registry.Account.SeasonRewards.passRewardList.Exists(IsWaiting);
        if (tab_1_new_icon.Active)
            Registry.Hud.MarkPassButton();
    }

    private static bool IsWaiting(PassRewardObj stop) =>
        stop.IsAnyWaiting(Registry.Account.SeasonLevelReached, Registry.Account.HasSeasonPass);

    private void ShowSeasonTip()
    {
        // The tip shows in the pause and in the first week. The text is set even when the tip is
        // hidden.
        over_start_tip.Active = Registry.Account.IsBetweenSeasons || Registry.Account.SeasonWeek == 1;
        over_start_txt.Text = Registry.Account.IsBetweenSeasons
            ? "当前处于休赛期，即将开启新赛季，到时相关内容将重置"
            : "最新赛季已开启！";
    }
}
