/*
 * Switches between the five pages of the window. Each tab's click opens its page and calls
 * ShowTab, which also decides whether the level bar and the key that sells levels are seen. The
 * first three pages are drawn when they were hidden; the two rankings are asked for at each click.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Pass_Sys
{
    private const int NoTab = 0,
        RewardTab = 1,
        QuestTab = 2,
        ExchangeTab = 3,
        FloorTab = 4,
        LevelTab = 5;

    public SceneObject pass_reward_main,
        pass_quest_main,
        close_btn,
        help_btn;

    public SceneObject pass_change_main;

    /// <summary>The page that ranks players by the floors of the headquarters.</summary>
    public SceneObject pass_rank_main;

    /// <summary>The page that ranks players by the level of the season.</summary>
    public SceneObject pass_rank_2_main;

    public SceneObject tab_1,
        tab_2,
        tab_3,
        tab_4,
        tab_5,
        tab_1_choose,
        tab_2_choose,
        tab_3_choose,
        tab_4_choose,
        tab_5_choose;

    /// <summary>
    /// The keys, their chosen looks and the pages must stand in the same order, which is that of
    /// the tab numbers: the first entry belongs to RewardTab, 1.
    /// </summary>
    private TabBar TabKeys =>
        new(
            [tab_1, tab_2, tab_3, tab_4, tab_5],
            [tab_1_choose, tab_2_choose, tab_3_choose, tab_4_choose, tab_5_choose]
        )
        {
            Pages = [pass_reward_main, pass_quest_main, pass_change_main, pass_rank_main, pass_rank_2_main],
        };

    public void tab_1_Click(SceneObject? btn = null)
    {
        tab_1_new_icon.Active = false;
        // openReward has to run before ShowTab. It reads the page's Active to learn whether the
        // rows must be filled, and would find the page shown already if the order were turned
        // round.
        if (openReward())
            ShowTab(RewardTab);
        // The mark was put out above, but looking at the road takes no reward, so it is lit again
        // if one still waits.
        checkPassRewardTabNewIconShow();
    }

    public void tab_2_Click(SceneObject? btn)
    {
        if (openQuest())
            ShowTab(QuestTab);
    }

    public void tab_3_Click(SceneObject? btn)
    {
        if (openChange())
            ShowTab(ExchangeTab);
    }

    public void tab_4_Click(SceneObject? btn = null)
    {
        ShowTab(FloorTab);
        openFloorRank();
    }

    public void tab_5_Click(SceneObject? btn)
    {
        ShowTab(LevelTab);
        openPassRank();
        MyHttpUtil.updateSeasonLevelForRank(withProfile: true);
    }

    /// <param name="number">From 1. <see cref="NoTab"/> hides all pages.</param>
    private void ShowTab(int number)
    {
        TabKeys.Show(number);
        // The exchange hides the key that sells levels; the floor ranking hides the key and the
        // level bar. NoTab leaves both visible.
        buy_level_btn.Active = number is not (ExchangeTab or FloorTab);
        level_pro_main.Active = number != FloorTab;
    }
}
