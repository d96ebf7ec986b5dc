/*
 * Writes the signs of the guild's hall from Membership.selfGuild. ShowGuild first copies the
 * member count and experience into curGuildMemberCount and curGuildExp, fills the labels, and then
 * calls the other Show methods. ShowMemberCount reads the copied count, so it can run alone when a
 * member comes or goes.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Guild_Sys
{
    public GuildCrest hallCrest;
    public Label lbl_hall_title,
        lbl_hall_owner,
        lbl_hall_member;

    public Label lbl_hall_rank;
    public Label lbl_hall_level,
        lbl_hall_exp,
        chapterRefusal,
        veinRefusal;

    /// <summary>The server's last numbers, changed by what the player has done since.</summary>
    public int curGuildMemberCount,
        curGuildExp;

    private GearLook LeaderLook => field ??= new(btn_hall_owner_view);

    private void ShowGuild()
    {
        _listensAgainIn = ListenAgainSeconds;
        // A guild must be set before this is called: the null check is only silenced here.
        var guild = Membership.selfGuild!;
        (curGuildMemberCount, curGuildExp) = (guild.memberCount, guild.exp);
        lbl_hall_title.Text = Markup.Quoted(guild.name);
        lbl_hall_owner.Text = LangUtil.getStr(
            "领袖:{0}",
            ShownName.Of(guild.LeaderName, otherwise: "神秘组织")
        );
        // A rank below 1 means that the guild has no place yet, so 0 reads 未上榜 while 7 reads 7.
        lbl_hall_rank.Text = LangUtil.getStr(
            "排名:{0}",
            guild.rank < 1 ? LangUtil.getStr("未上榜") : $"{guild.rank}"
        );
        lbl_hall_level.Text = LangUtil.getStr("等级:{0}", $"{guild.level}");
        hallCrest.Show(guild.id);
        LeaderLook.Set(Membership.LeaderId, guild.LeaderName);
        ShowMemberCount();
        ShowExp();
        ShowReview();
        ShowAnnouncement();
        ShowPeople();
        ShowDots();
    }

    private void ShowMemberCount()
    {
        int most = Membership.selfGuild!.Seats;
        // One text serves both the hall and the member window, so the two cannot differ: 12
        // members with 30 seats read 12/30.
        lbl_hall_member.Text = lbl_member_count.Text = LangUtil.getStr(
            "成员:{0}",
            $"{curGuildMemberCount}/{most}"
        );
        Tally.Show(memberMugs, curGuildMemberCount, most);
    }
}
