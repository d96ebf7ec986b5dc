/*
 * Opens, wires and closes the window that lists the guilds to join. OpenGuildListPanel resets the
 * pages of both tabs and then enters the tab of guilds with room, whose handler asks the server
 * for the first page.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Guild_Sys
{
    public SceneObject guildListPanel;
    public SceneObject guildItemPb,
        guildListFiller,
        btn_close_guildList;

    public SceneObject btn_create_guild,
        btn_tab_full_guild_list,
        btn_tab_full_guild_list_2,
        btn_tab_no_full_guild_list,
        btn_tab_no_full_guild_list_2;

    private WindowDoor ListDoor =>
        new(
            guildListPanel,
            closeGuildListPaneBtnClick,
            Door.OnlyWhenNoneIsOpen | Door.HidesHud | Door.ClosesOnBackKey | Door.ClosesPreview
        );

    private void WireList()
    {
        btn_close_guildList.OnClick(closeGuildListPaneBtnClick);
        btn_quick_join.OnClick(btn_quick_join_onClick);
        btn_create_guild.OnClick(openGuildCreatePanel);
        // The handlers stand in the same order as the buttons in ListTabs: guilds with room first,
        // full ones second.
        ListTabs.Bind(onTabNoFullGuildListBtnClick, onTabFullGuildListBtnClick);
        btn_previous_page_guild_list.OnClick(onPreviousPageGuildListBtnClick);
        btn_next_page_guild_list.OnClick(onNextPageGuildListBtnClick);
    }

    public void OpenGuildListPanel()
    {
        if (!ListDoor.Open())
            return;
        // The pages must be reset before the tab is shown, because ShowListTab reads CurPage for
        // its request. The maxima stay at 1 until a reply brings a total.
        curFullPage = curNoFullPage = maxFullPage = maxNoFullPage = 1;
        onTabNoFullGuildListBtnClick();
    }

    public void closeGuildListPaneBtnClick(SceneObject? btn = null)
    {
        guildListNote.Forget();
        ListDoor.Close(btn);
    }
}
