/*
 * Opens and closes the window that lists visitors or invitations, and keeps the red dots that
 * announce them. MarkVisitsAndInvitations lights the dots from the saved lists. The buttons wired
 * in WireVisitors lead to openVisitList, which shows the window, lets TellVisitors or
 * TellInvitations use up the saved list, and then calls ShowGuestBook.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    public SceneObject visitListMain,
        visitListCloseBtn,
        rankVisitLitBtn,
        rankInviteListBtnForForst;

    public SceneObject rankInviteLitAlertIcon;
    public SceneObject rankInviteLitsAlertIconForForst;
    public SceneObject rankVisitLitAlertIcon;

    /// <summary>
    /// Returns the field itself by reference, so an assignment to NewVisitsDot replaces
    /// rankVisitLitAlertIcon.
    /// </summary>
    public ref SceneObject NewVisitsDot => ref rankVisitLitAlertIcon;

    public Label visitListTitle;
    public Label visitListResultLabel;
    public ScrollView visitListScrollView;

    private void WireVisitors()
    {
        rankVisitLitBtn.OnClick(openVisitListClick);
        rankInviteListBtn.OnClick(openInviteListClick);
        rankInviteListBtnForForst.OnClick(openInviteListClick);
        visitListCloseBtn.OnClick(closeVisitList);
        ClosesOnBack.Bind(visitListMain, closeVisitList);
    }

    public void openVisitListClick(SceneObject? btn) => openVisitList(Visitors);

    public void openInviteListClick(SceneObject? btn = null) => openVisitList(Invitations);

    /// <summary>Marks new visits and invitations with red dots.</summary>
    public void MarkVisitsAndInvitations()
    {
        NewVisitsDot.Active = SaveUtil.getNewVisitList() != "";
        rankInviteLitAlertIcon.Active = rankInviteLitsAlertIconForForst.Active =
            SaveUtil.getNewInviteList() != "";
    }

    /// <param name="visits"><see cref="Visitors"/> or <see cref="Invitations"/>.</param>
    public void openVisitList(int visits)
    {
        Audio_Util.Play("ui_alert");
        visitListMain.Active = true;
        // A value other than Visitors counts as an invitation here and in the choice of the text
        // below, while ShowTraceScene is told by a comparison with Invitations. A third kind would
        // need a change in each of these places.
        visitListTitle.Text = LangUtil.getStr(visits == Visitors ? "访客列表" : "助战记录");
        ShowTraceScene(isInvitation: visits == Invitations);
        // The visits are deleted and their coins saved in one step, so that the coins are paid exactly once
        SaveUtil.AllOrNothing(() =>
            visitListResultLabel.Text = visits == Visitors ? TellVisitors() : TellInvitations()
        );
        // Comes last because the Tell methods have to fill _traces and the label first.
        ShowGuestBook();
    }

    public void closeVisitList(SceneObject? btn)
    {
        Audio_Util.Play("ui_click");
        visitListMain.Active = false;
    }
}
