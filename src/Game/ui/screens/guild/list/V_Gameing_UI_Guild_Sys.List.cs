using System.Text.Json;

namespace EmberWilds;

// The guilds that a player without one can join: those that have room, and those that are full
public partial class V_Gameing_UI_Guild_Sys
{
    private const int WithRoom = 0,
        Full = 1;
    private const int GuildsOnAPage = 20;

    /// <summary>The guilds that a player without one can join.</summary>
    public SceneObject guildListPanel;
    public SceneObject guildItemPb,
        guildListFiller,
        btn_close_guildList;

    /// <summary>Lets the server choose a guild for the player.</summary>
    public SceneObject btn_quick_join;
    public SceneObject btn_create_guild,
        btn_tab_full_guild_list,
        btn_tab_full_guild_list_2,
        btn_tab_no_full_guild_list,
        btn_tab_no_full_guild_list_2;
    public Button btn_previous_page_guild_list,
        btn_next_page_guild_list;
    public Label lbl_page_guild_list;
    public Grid guildListGrid;
    public ServerListNote guildListNote;

    public List<UI_GuildItem> uiGuildItem = [];

    /// <summary>The tab on show: <see cref="WithRoom"/> or <see cref="Full"/>.</summary>
    public int curGuildListCrowd;

    /// <summary>The page on show in each tab, from 1.</summary>
    public int curFullPage,
        curNoFullPage;

    /// <summary>The last page of each tab.</summary>
    public int maxFullPage,
        maxNoFullPage;

    private WindowDoor ListDoor =>
        new(
            guildListPanel,
            closeGuildListPaneBtnClick,
            Door.OnlyWhenNoneIsOpen | Door.HidesHud | Door.ClosesOnBackKey | Door.ClosesPreview
        );

    private RowList<UI_GuildItem> GuildRowsToJoin =>
        field ??= new(guildItemPb, guildListGrid, uiGuildItem) { Filler = guildListFiller };

    private TabBar ListTabs =>
        new(
            [btn_tab_no_full_guild_list, btn_tab_full_guild_list],
            [btn_tab_no_full_guild_list_2, btn_tab_full_guild_list_2]
        )
        {
            List = guildListGrid,
            AsksAgain = true,
        };

    private int CurPage => curGuildListCrowd == Full ? curFullPage : curNoFullPage;

    private int MaxPage => curGuildListCrowd == Full ? maxFullPage : maxNoFullPage;

    private void WireList()
    {
        btn_close_guildList.OnClick(closeGuildListPaneBtnClick);
        btn_quick_join.OnClick(btn_quick_join_onClick);
        btn_create_guild.OnClick(openGuildCreatePanel);
        ListTabs.Bind(onTabNoFullGuildListBtnClick, onTabFullGuildListBtnClick);
        btn_previous_page_guild_list.OnClick(onPreviousPageGuildListBtnClick);
        btn_next_page_guild_list.OnClick(onNextPageGuildListBtnClick);
    }

    public void OpenGuildListPanel()
    {
        if (!ListDoor.Open())
            return;
        curFullPage = curNoFullPage = maxFullPage = maxNoFullPage = 1;
        onTabNoFullGuildListBtnClick();
    }

    public void closeGuildListPaneBtnClick(SceneObject? btn = null)
    {
        guildListNote.Forget();
        ListDoor.Close(btn);
    }

    public void onTabNoFullGuildListBtnClick(SceneObject? btn = null) => ShowListTab(WithRoom);

    public void onTabFullGuildListBtnClick(SceneObject? btn) => ShowListTab(Full);

    private void ShowListTab(int crowd)
    {
        ListTabs.Show(crowd + 1);
        curGuildListCrowd = crowd;
        updateGuildListByPage(CurPage, crowd);
    }

    public void onPreviousPageGuildListBtnClick(SceneObject? btn)
    {
        if (CurPage > 1)
            TurnTo(CurPage - 1);
    }

    public void onNextPageGuildListBtnClick(SceneObject? btn)
    {
        if (CurPage < MaxPage)
            TurnTo(CurPage + 1);
    }

    private void TurnTo(int page)
    {
        if (curGuildListCrowd == Full)
            curFullPage = page;
        else
            curNoFullPage = page;
        updateGuildListByPage(page, curGuildListCrowd);
    }

    public void updateGuildListByPage(int page, int crowd)
    {
        Membership.canApplyGuildList = [];
        GuildRowsToJoin.Clear();
        ShowPages();
        guildListNote.Ask(
            (hear, fail) => MyHttpUtil.getGuildList(page, crowd, GuildsOnAPage, hear, fail),
            reply => TakePage(reply, crowd)
        );
    }

    private void TakePage(JsonElement reply, int crowd)
    {
        Membership.canApplyGuildList = GuildRows.Of(reply, "ranks", Guild.FromList);
        if (reply.Has("total"))
        {
            int pages = Math.Max(1, (reply.Text("total").ToWhole() + GuildsOnAPage - 1) / GuildsOnAPage);
            if (crowd == Full)
                maxFullPage = pages;
            else
                maxNoFullPage = pages;
        }
        ShowGuildListData(crowd);
    }

    public void ShowGuildListData(int crowd)
    {
        ShowPages();
        GuildRowsToJoin.Fill(
            Membership.canApplyGuildList.Index(),
            (row, guild) =>
            {
                row.SetCallBack(joinGuildCallBack);
                row.Init(guild.Index + 1, guild.Item);
            }
        );
        if (Membership.canApplyGuildList.Count == 0 && CurPage == 1)
            guildListNote.Say(crowd == Full ? "暂无符合条件的联盟" : "暂无联盟，快快创建第1个联盟吧");
    }

    private void ShowPages()
    {
        btn_previous_page_guild_list.Usable = CurPage > 1;
        btn_next_page_guild_list.Usable = CurPage < MaxPage;
        lbl_page_guild_list.Text = $"{CurPage}/{MaxPage}";
    }

    /// <param name="code">What an application has come to.</param>
    public void joinGuildCallBack(int code)
    {
        if (code == UI_GuildItem.JoinedAtOnce)
            MoveIn();
    }

    public void btn_quick_join_onClick(SceneObject? btn)
    {
        Audio_Util.Play("ui_click");
        MyHttpUtil.quickJoinGuild(reply =>
        {
            if (reply.IsDone())
                MoveIn();
        });
    }

    /// <summary>The player has a guild now. Who hears so only after he has gone sees its hall another time.</summary>
    private void MoveIn()
    {
        if (!guildListPanel.Active)
        {
            getGuildInfo();
            return;
        }
        closeGuildListPaneBtnClick();
        openGuildWindow();
    }
}
