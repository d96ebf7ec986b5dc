/*
 * Turns the pages of the guild list. CurPage and MaxPage pick the numbers of the tab on show, the
 * two arrow handlers keep within 1 and MaxPage, and TurnTo stores the new page and requests its
 * rows.
 */
namespace EmberWilds;

// Each tab of the guild list remembers its own page
public partial class V_Gameing_UI_Guild_Sys
{
    public Button btn_previous_page_guild_list,
        btn_next_page_guild_list;
    public Label lbl_page_guild_list;

    /// <summary>The page that is shown in each tab, from 1.</summary>
    public int curFullPage,
        curNoFullPage;

    /// <summary>
    /// TakePage works these out from the server's total, separately for each tab.
    /// </summary>
    public int maxFullPage,
        maxNoFullPage;

    private int CurPage => curGuildListCrowd == Full ? curFullPage : curNoFullPage;

    private int MaxPage => curGuildListCrowd == Full ? maxFullPage : maxNoFullPage;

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
        // The page is stored before the request, since updateGuildListByPage draws the page sign
        // from CurPage at once.
        if (curGuildListCrowd == Full)
            curFullPage = page;
        else
            curNoFullPage = page;
        updateGuildListByPage(page, curGuildListCrowd);
    }

    private void ShowPages()
    {
        // With a single page both buttons are unusable and the sign reads 1/1.
        btn_previous_page_guild_list.Usable = CurPage > 1;
        btn_next_page_guild_list.Usable = CurPage < MaxPage;
        lbl_page_guild_list.Text = $"{CurPage}/{MaxPage}";
    }
}
