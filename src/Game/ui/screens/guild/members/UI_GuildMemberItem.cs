/*
 * Draws a member's row and offers the buttons that fit the case. Init stores the member and the
 * guild, wires the buttons and calls updateInfo, which weighs three questions: whether the row is
 * the player's own, whether it is the leader's, and whether the player leads the guild. DrawLeader
 * adds what belongs to the leader's row alone.
 */
namespace EmberWilds;

/// <summary>The row of a member of the player's guild.</summary>
public sealed partial class UI_GuildMemberItem : GuildPerson
{
    /// <summary>The number of days after which somebody's absence is shown.</summary>
    private const int DaysWorthTelling = 2;

    public Label contribution_txt,
        lastLogin_txt,
        loader_txt,
        impeach_txt,
        leave_txt;

    public Button transferBtn;
    public Button kickOutBtn,
        autoOutBtn,
        impeachBtn;

    public GuildMemberData data = new();
    public GuildData guildData = new();

    private bool IsOwn => Registry.UserId == data.id;

    /// <summary>
    /// Tells whether this row's member leads the guild; guildData.LeadsGuild tells it of the
    /// player.
    /// </summary>
    private bool IsLeader => guildData.LeaderId == data.id;
    /// <summary>
    /// A leader who is the only member may quit; with two or more in the list he has to hand over
    /// first.
    /// </summary>
    private bool LeadsOthers => IsLeader && guildData.members.Count > 1;

    public void Init(GuildMemberData data, GuildData guildData)
    {
        (this.data, this.guildData) = (data, guildData);
        transferBtn.OnClick(clickTransferBtn);
        kickOutBtn.OnClick(clickKickGuildBtn);
        autoOutBtn.OnClick(clickQuitGuildBtn);
        impeachBtn.OnClick(clickImpeachBtn);
        updateInfo(data.flag);
    }

    public void updateInfo(string nameLook)
    {
        DrawPerson(data.id, data.name, nameLook, data.level, data.look);
        contribution_txt.Text = LangUtil.getStr("贡献点:{0}", $"{data.contribution}");
        // Emptied first, because the branches below fill these labels only in some cases and old
        // words would otherwise stay when the row is drawn again.
        loader_txt.Text = impeach_txt.Text = lastLogin_txt.Text = "";
        int days = DaysAway;
        // The leader may remove others or hand over to them, but not to himself.
        bool mayRule = guildData.LeadsGuild && !IsOwn;
        if (mayRule && days >= DaysWorthTelling)
            lastLogin_txt.Text = LangUtil.getStr("超过{0}天未上线", $"{days}");
        viewBtn.Object.Active = !IsOwn;
        autoOutBtn.Object.Active = IsOwn;
        // The button stays visible on a leader's own row, but refuses with the reason as long as
        // there are other members.
        autoOutBtn.Refuses = KeyRefusals.Tell(IsOwn && LeadsOthers ? "先转让领袖" : null, leave_txt);
        transferBtn.Object.Active = kickOutBtn.Object.Active = mayRule;
        // Impeaching is offered to those who do not lead, on the leader's row alone, and only when
        // his data allows it with a 1.
        impeachBtn.Object.Active = IsLeader && data.impeach == 1 && !guildData.LeadsGuild;
        if (IsLeader)
            DrawLeader(days);
    }

    /// <summary>
    /// Has to run after the impeach button is switched, as it reads whether that button is showing.
    /// </summary>
    private void DrawLeader(int days)
    {
        // Formats the translated sign with nothing in it and cuts the colon, which leaves the bare
        // title without a translation of its own.
        if (!impeachBtn.Object.Active)
            loader_txt.Text = LangUtil.getStr("领袖:{0}", "").TrimEnd(':');
        // The absence shown is no longer than the time since guildData.joined: a leader away for
        // 10 days reads as 3 if that was 3 days ago.
        days = Math.Min(days, DaysSince(guildData.joined));
        if (!guildData.LeadsGuild && data.impeach == 0 && days >= DaysWorthTelling)
            impeach_txt.Text = LangUtil.getStr("超过{0}天未上线（超过5天可弹劾）", $"{days}");
    }

    private int DaysAway => DaysSince(data.lastlogin.ToWhole());

    /// <summary>
    /// Counts whole days and drops the rest: 47 hours are 1 day, too few to be told, and 48 hours
    /// are 2.
    /// </summary>
    private static int DaysSince(long time) => (Registry.LastServerTime - ClacUtil.intToTime(time)).Days;
}
