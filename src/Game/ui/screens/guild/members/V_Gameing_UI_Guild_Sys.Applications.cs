/*
 * Runs the window where the guild's applicants are accepted or refused. Opening it clears the old
 * list and asks the server; the reply fills curMemberApplyList, from which ShowMemberApplyListData
 * draws both the rows and the figures at the door. A decided applicant stays in that list with his
 * verdict, and Waiting leaves him out. Each row reports its decision to UpdateMemberApplyListData,
 * which redraws and adjusts the hall.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Guild_Sys
{
    public SceneObject guildMemberApplyPanel,
        guildMemberApplyItemPb,
        applicantListFiller,
        btn_memberApply_close,
        btn_member_apply_setting_on,
        btn_member_apply_setting_off;
    public ScrollView memberApplyScrollView;
    public Grid memberApplyGrid;
    public ServerListNote memberApplyNote;

    // The picture of the street in front of the guild's house, where applicants wait
    public GuildCrest doorCrest;
    /// <summary>
    /// The length of this array sets how many applicants are seen at the door; the rows list them
    /// all.
    /// </summary>
    public GuildDoll[] doorCallers;

    public List<UI_GuildMemberApplyItem> uiGuildMemberApplyItem = [];
    public List<GuildApplyData> curMemberApplyList = [];

    private WindowDoor ApplicationDoor =>
        new(guildMemberApplyPanel, closeGuildMemberApplyPanelBtnClick, Door.ClosesOnBackKey);

    /// <summary>
    /// Built on first use and then kept, unlike the door above, which is made anew at each read.
    /// </summary>
    private RowList<UI_GuildMemberApplyItem> ApplicantRows =>
        field ??= new(guildMemberApplyItemPb, memberApplyGrid, uiGuildMemberApplyItem)
        {
            Filler = applicantListFiller,
        };

    private void WireApplications()
    {
        btn_memberApply_close.OnClick(closeGuildMemberApplyPanelBtnClick);
        btn_member_apply_setting_on.OnClick(memberApplySettingOnClick);
        btn_member_apply_setting_off.OnClick(memberApplySettingOffClick);
    }

    public void openMemberApplyPanel(SceneObject? btn)
    {
        // If the window does not open, the member window stays open and no request is sent.
        if (!ApplicationDoor.Open())
            return;
        closeGuildMemberPanelBtnClick();
        // Must be emptied before ShowCallers, which reads it and would otherwise bring back the
        // figures of the last visit.
        curMemberApplyList = [];
        ApplicantRows.Clear();
        ShowCallers();
        string guild = Membership.selfGuild!.id;
        doorCrest.Show(guild);
        memberApplyNote.Ask(
            (hear, fail) => MyHttpUtil.getGuildApply(guild, hear, fail),
            reply =>
            {
                curMemberApplyList = GuildRows.Of(reply, "users", GuildApplyData.Read);
                ShowMemberApplyListData();
            }
        );
    }

    public void closeGuildMemberApplyPanelBtnClick(SceneObject? btn)
    {
        // Done on closing so that the note no longer waits for the applicants.
        memberApplyNote.Forget();
        ApplicationDoor.Close(btn);
    }

    public void ShowMemberApplyListData()
    {
        ApplicantRows.Fill(
            Waiting,
            (row, applicant) =>
            {
                row.SetCallBack(UpdateMemberApplyListData);
                row.Init(applicant);
            }
        );
        ShowCallers();
        // Also reached when the last applicant has just been decided on, not only when the server
        // sends none.
        if (ApplicantRows.Rows.Count == 0)
            memberApplyNote.Say("还没有人敲门");
    }

    /// <summary>
    /// The filter runs anew at each use, so a verdict set since the last drawing counts at once.
    /// </summary>
    private IEnumerable<GuildApplyData> Waiting =>
        curMemberApplyList.Where(applicant => applicant.Verdict == GuildApplyData.Waiting);

    private void ShowCallers()
    {
        // Gathered once, so that the loop can index it. With 2 waiting and 4 figures, the first
        // two are dressed and the other two hidden.
        var waiting = Waiting.ToList();
        for (int i = 0; i < doorCallers.Length; i++)
            if (i < waiting.Count)
                doorCallers[i].Show(waiting[i].id, waiting[i].look);
            else
                doorCallers[i].Object.Active = false;
    }

    public void UpdateMemberApplyListData(MemberAction action)
    {
        // The redraw comes first, because the count of rows below must no longer include the
        // applicant just decided on.
        ShowMemberApplyListData();
        // An accepted applicant is counted without asking the server again; a refusal changes no
        // number.
        if (action == MemberAction.Agree)
            ChangeMemberCount(change: 1);
        // With nobody left to decide on, the guild's flag is lowered here rather than by a new
        // reply.
        if (ApplicantRows.Rows.Count == 0)
            Membership.selfGuild!.HasApplicants = false;
        ShowDots();
    }
}
