/*
 * Runs the window that lists the guild's members. Opening it asks the server; getGuildMembersSucc
 * stores the reply in Membership.members, fills the rows and corrects the member count shown in
 * the hall. Each row reports its actions to updateMemberListData, which redraws the list, reads
 * the hall anew or leaves it, depending on what was done.
 */
using System.Text.Json;

namespace EmberWilds;

public partial class V_Gameing_UI_Guild_Sys
{
    public SceneObject guildMemberPanel,
        guildMemberItemPb,
        btn_member_close,
        btn_member_apply,
        memberListFiller;
    public ScrollView memberScrollView;
    public Grid memberGrid;
    public ServerListNote memberNote;
    public Label lbl_member_count;
    public GuildCrest memberCrest;

    /// <summary>Ten mugs that show how full the guild is.</summary>
    public Image[] memberMugs;
    /// <summary>
    /// Wears the leader's gear, whoever opens the window.
    /// </summary>
    public GuildDoll memberHost;

    public List<UI_GuildMemberItem> uiGuildMemberItem = [];

    private WindowDoor MemberDoor =>
        new(guildMemberPanel, closeGuildMemberPanelBtnClick, Door.ClosesOnBackKey);

    /// <summary>
    /// Fills uiGuildMemberItem, whose length getGuildMembersSucc takes as the number of members.
    /// </summary>
    private RowList<UI_GuildMemberItem> MemberRows =>
        field ??= new(guildMemberItemPb, memberGrid, uiGuildMemberItem) { Filler = memberListFiller };

    private void WireMembers()
    {
        btn_member_close.OnClick(closeGuildMemberPanelBtnClick);
        btn_member_apply.OnClick(openMemberApplyPanel);
    }

    public void openGuildMemberPanel(SceneObject? btn)
    {
        if (!MemberDoor.Open())
            return;
        // Applicants can be reached from here only by the guild's leader.
        btn_member_apply.Active = Membership.LeadsGuild;
        // The rows of an earlier visit go before the request, so they are not on show while it is
        // under way.
        MemberRows.Clear();
        memberCrest.Show(Membership.selfGuild!.id);
        string guild = Membership.selfGuild!.id;
        memberNote.Ask((hear, fail) => MyHttpUtil.getGuildMembers(guild, hear, fail), getGuildMembersSucc);
    }

    public void closeGuildMemberPanelBtnClick(SceneObject? btn = null)
    {
        memberNote.Forget();
        MemberDoor.Close(btn);
    }

    public void getGuildMembersSucc(JsonElement reply)
    {
        Membership.members = GuildRows.Of(reply, "members", GuildMemberData.Read);
        // The rows must be filled before the next line counts them.
        ShowMemberListData();
        curGuildMemberCount = uiGuildMemberItem.Count; // somebody may have joined since the hall was entered
        ShowMemberCount();
    }

    public void ShowMemberListData()
    {
        btn_member_apply.Active = Membership.LeadsGuild;
        // A removed member stays in Membership.members with kickout set to 1, and this filter
        // keeps him out of the rows without another request.
        MemberRows.Fill(
            Membership.members.Where(member => member.kickout == 0),
            (row, member) =>
            {
                row.SetCallBack(updateMemberListData);
                row.Init(member, Membership);
            }
        );
        // If the leader is not among the members, the figure is left as it was.
        if (Membership.members.Find(member => member.id == Membership.LeaderId) is { } leader)
            memberHost.Show(leader.id, leader.look);
    }

    public void updateMemberListData(MemberAction action)
    {
        // Agree and Refuse come from the rows of applicants, which have their own callback, so
        // they have no case here.
        switch (action)
        {
            // Both actions change who leads, and with it which buttons each row offers, so the
            // window closes and the hall is read again.
            case MemberAction.Transfer or MemberAction.Impeach:
                closeGuildMemberPanelBtnClick();
                ReadHallAnew();
                break;
            case MemberAction.KickOut:
                // The row has already marked the member as removed, so refilling the list is
                // enough to drop him.
                ShowMemberListData();
                ChangeMemberCount(change: -1);
                break;
            case MemberAction.Quit:
                LeaveHouse();
                break;
        }
    }

    /// <summary>
    /// Changes only the count on show; selfGuild.memberCount stays as the server sent it, and
    /// ShowGuild copies that over this count again.
    /// </summary>
    private void ChangeMemberCount(int change)
    {
        curGuildMemberCount += change;
        ShowMemberCount();
    }
}
