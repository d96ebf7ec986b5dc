namespace EmberWilds;

// The people in the hall: the leader in the middle, and the members who have done most for the guild
public partial class V_Gameing_UI_Guild_Sys
{
    private const int PeopleInHall = 5;

    [Count(PeopleInHall)]
    public GuildFigure[] hallPeople;

    private void ShowPeople()
    {
        string guild = Membership.selfGuild!.id;
        MyHttpUtil.getGuildMembersQuietly(
            guild,
            reply =>
            {
                if (guildHallPanel.Active && Membership.selfGuild?.id == guild)
                    LetIn(GuildRows.Of(reply, "members", GuildMemberData.Read));
            }
        );
    }

    private void LetIn(List<GuildMemberData> members)
    {
        for (int i = 0; i < PeopleInHall; i++)
            if (i < members.Count)
                hallPeople[i].Show(members[i]);
            else
                hallPeople[i].Object.Active = false;
    }
}
