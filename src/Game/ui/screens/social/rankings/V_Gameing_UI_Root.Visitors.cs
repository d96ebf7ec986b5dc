namespace EmberWilds;

// The list of the guests who have visited, liked or invited the player
public partial class V_Gameing_UI_Root
{
    public SceneObject visitListMain,
        visitListCloseBtn,
        rankVisitLitBtn,
        rankInviteListBtnForForst;

    /// <summary>The red dot that shows that somebody has asked the player to fight beside him.</summary>
    public SceneObject rankInviteLitAlertIcon;

    /// <summary>
    /// The red dot in the lumber camp's window that shows that somebody has asked the player to fight beside him.
    /// </summary>
    public SceneObject rankInviteLitsAlertIconForForst;

    /// <summary>The red dot that shows that somebody has visited or liked the player.</summary>
    public SceneObject rankVisitLitAlertIcon;

    public ref SceneObject NewVisitsDot => ref rankVisitLitAlertIcon;

    public Label visitListTitle;

    /// <summary>The text that tells what the guests did, with a line for each.</summary>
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

    /// <summary>Shows who has asked the player to fight beside him.</summary>
    public void openInviteListClick(SceneObject? btn = null) => openVisitList(Invitations);

    /// <summary>
    /// Marks the buttons of the lists that the player hasn't read yet. The save keeps unread lists, so a restart
    /// doesn't lose the marks.
    /// </summary>
    public void MarkVisitsAndInvitations()
    {
        NewVisitsDot.Active = SaveUtil.getNewVisitList() != "";
        rankInviteLitAlertIcon.Active = rankInviteLitsAlertIconForForst.Active =
            SaveUtil.getNewInviteList() != "";
    }

    /// <param name="visits">The list that is shown, <see cref="Visitors"/> or <see cref="Invitations"/>.</param>
    public void openVisitList(int visits)
    {
        Audio_Util.Play("ui_alert");
        visitListMain.Active = true;
        visitListTitle.Text = LangUtil.getStr(visits == Visitors ? "访客列表" : "助战记录");
        ShowTraceScene(isInvitation: visits == Invitations);
        // The list leaves the save in the same step in which the coins for it are saved, so that they are paid exactly
        // once
        SaveUtil.AllOrNothing(() =>
            visitListResultLabel.Text = visits == Visitors ? TellVisitors() : TellInvitations()
        );
        ShowGuestBook();
    }

    public void closeVisitList(SceneObject? btn)
    {
        Audio_Util.Play("ui_click");
        visitListMain.Active = false;
    }
}
