/*
 * Shows the hunters of one guild in a panel over the hunt window. A click on a guild's row opens
 * it, the board of that guild is asked for, and the reply fills the rows. Closing the hunt window
 * closes this panel too.
 */
using System.Globalization;
using System.Text.Json;

namespace EmberWilds;

public partial class V_Activity_Hunting_UI
{
    private const int ShownMembers = 50;

    public SceneObject guildMemberPanel,
        btn_member_close,
        guildMemberItemPb;
    public Grid memberGrid;
    public ServerListNote memberNote;
    public List<UI_HuntingGuildMemberItem> uiGuildMemberList = [];

    public SceneObject btnGotoGuild;
    public SceneObject noGuildPromptObj;

    private RowList<UI_HuntingGuildMemberItem> Members =>
        field ??= new(guildMemberItemPb, memberGrid, uiGuildMemberList);
    private WindowDoor MembersDoor =>
        new(guildMemberPanel, closeGuildMemberPanelBtnClick, Door.OpensOverAnother);

    public void onHuntingGuildRankItemClick(HuntingGuildData data) =>
        openGuildMemberPanel(data.guildid.ToString(CultureInfo.InvariantCulture));

    public void openGuildMemberPanel(string guildId)
    {
        if (!MembersDoor.Open())
            return;
        // Removes the rows of the guild shown before, so they don't stand under the new one while
        // its reply is awaited.
        Members.Clear();
        string board = $"guild_user_hunting_rank_{Registry.Account.HuntingContest.ContestId}_{guildId}";
        memberNote.Ask(
            (hear, fail) => MyHttpUtil.getRank(hear, board, ShownMembers, fail),
            getGuildMembersSucc
        );
    }

    public void getGuildMembersSucc(JsonElement reply)
    {
        var members = reply.List<HuntingGuildMemberData>("rank");
        // Each row gets the highest value beside its own: with 30, 80 and 50, most is 80.
        // DefaultIfEmpty makes it 0 for an empty list, where Max alone would throw.
        long most = members.Select(member => (long)member.rankValue).DefaultIfEmpty().Max();
        Members.Fill(members, (row, member) => row.Init(member, most));
        if (members.Count == 0)
            memberNote.Say("还没有人出猎");
    }

    public void closeGuildMemberPanelBtnClick(SceneObject? btn = null)
    {
        if (MembersDoor.Close(btn))
            memberNote.Forget();
    }

    public void btnGotoGuildClick(SceneObject? btn)
    {
        rankingMainCloseBtnClick(btn);
        Registry.GuildWindows.openGuildWindow();
    }
}
