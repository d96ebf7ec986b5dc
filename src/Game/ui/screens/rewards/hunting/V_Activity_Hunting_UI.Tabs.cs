/*
 * Switches between the four tabs of the hunt window, loading a tab's content before showing it.
 */
namespace EmberWilds;

public partial class V_Activity_Hunting_UI
{
    [Count(Tabs)]
    public SceneObject[] tab_normal_list,
        tab_select_list,
        panel_main_list;

    public Label tab_4_txt,
        tab_4_choose_txt;

    private TabBar TabKeys => new(tab_normal_list, tab_select_list) { Pages = panel_main_list };

    /// <param name="tab">From 0.</param>
    public void tab_click(int tab)
    {
        // The order must match the tab and panel arrays, and GroupTab.
        Action<SceneObject?>[] pages =
        [
            btn_personal_click,
            btn_guild_click,
            btn_team_click,
            btn_hunting_rank_click,
        ];
        // Emptied because the place arrives only with the ranking's reply.
        my_rank_txt.Text = "";
        my_score_txt.Text = LangUtil.getStr("我的得分: ") + TotalScore;
        pages[tab](null);
        checkTabShow(tab);
    }

    /// <summary>
    /// TabKeys counts from 1.
    /// </summary>
    public void checkTabShow(int tab) => TabKeys.Show(tab + 1);
}
