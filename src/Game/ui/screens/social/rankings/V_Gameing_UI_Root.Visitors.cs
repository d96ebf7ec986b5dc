namespace EmberWilds;

// The traces of others: who has visited, liked or invited the player
public partial class V_Gameing_UI_Root
{
    public SceneObject visitListMain,
        visitListCloseBtn,
        rankVisitLitBtn,
        rankInviteListBtnForForst;

    /// <summary>The red dot: somebody has asked the player to fight beside him.</summary>
    public SceneObject rankInviteLitAlertIcon;

    /// <summary>In the lumber camp's window: somebody has asked the player to fight beside him.</summary>
    public SceneObject rankInviteLitsAlertIconForForst;

    /// <summary>The red dot: somebody has visited or liked the player.</summary>
    public SceneObject rankVisitLitAlertIcon;

    public ref SceneObject NewVisitsDot => ref rankVisitLitAlertIcon;

    public Label visitListTitle;

    /// <summary>What each of the guests did, a line for each.</summary>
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

    /// <summary>Marks the keys of lists that the player hasn't read, also after a restart.</summary>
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
        visitListTitle.Text = LangUtil.getStr(visits == Visitors ? "访客列表" : "助战记录");
        ShowTraceScene(isInvitation: visits == Invitations);
        // The list goes from the save together with what it pays.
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
