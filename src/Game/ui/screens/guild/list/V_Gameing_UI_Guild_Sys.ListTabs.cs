/*
 * Switches the guild list between guilds with room and full ones. Both handlers lead to
 * ShowListTab, which marks the tab, notes it in curGuildListCrowd and requests the page last shown
 * there.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Guild_Sys
{
    private const int WithRoom = 0,
        Full = 1;

    /// <summary><see cref="WithRoom"/> or <see cref="Full"/>.</summary>
    public int curGuildListCrowd;

    private TabBar ListTabs =>
        new(
            [btn_tab_no_full_guild_list, btn_tab_full_guild_list],
            [btn_tab_no_full_guild_list_2, btn_tab_full_guild_list_2]
        )
        {
            List = guildListGrid,
            AsksAgain = true,
        };

    public void onTabNoFullGuildListBtnClick(SceneObject? btn = null) => ShowListTab(WithRoom);

    public void onTabFullGuildListBtnClick(SceneObject? btn) => ShowListTab(Full);

    private void ShowListTab(int crowd)
    {
        // The bar counts tabs from 1 and the constants from 0, so Full (1) is tab 2.
        ListTabs.Show(crowd + 1);
        // This must precede the next line, where CurPage chooses its page by this field.
        curGuildListCrowd = crowd;
        updateGuildListByPage(CurPage, crowd);
    }
}
