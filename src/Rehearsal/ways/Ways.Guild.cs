/*
 * Lists the routes to the guild's windows, which all start with ToGuild. InGuild appends the steps
 * for a player who has a guild. WithoutGuild uses the same start for an account whose role is
 * None, and there it leads to the list of guilds and the founding of one.
 */
namespace EmberWilds.Rehearsal;

public static partial class Ways
{
    private static readonly Step[] ToGuild = ["btnBarOpen", "ui_Guild_Btn"];

    private static Way[] Guild =>
        [
            InGuild("guild_hall"),
            InGuild("guild_members", "btn_hall_member_view"),
            InGuild("guild_rankings", "btn_hall_rank_view"),
            InGuild("guild_rankings", "btn_hall_rank_view", "btn_rank_server_area_on") with
            {
                Page = "everywhere",
            },
            InGuild("guild_signin", "btn_hall_signin"),
            InGuild("guild_applicants", "btn_hall_member_view", "btn_member_apply") with
            {
                Account = Account.Late,
            },
            WithoutGuild("guild_list"),
            WithoutGuild("guild_list", "btn_tab_full_guild_list") with
            {
                Page = "full",
            },
            WithoutGuild("guild_founding", "btn_create_guild"),
        ];

    private static Way InGuild(string layout, params Step[] steps) =>
        new(layout, [.. ToGuild, .. steps]) { Account = Account.Mid };

    /// <summary>
    /// The role is changed on a copy of the mid account, so the other routes keep their guild.
    /// OnlyForItsAccount ties the route to that copy.
    /// </summary>
    private static Way WithoutGuild(string layout, params Step[] steps) =>
        new(layout, [.. ToGuild, .. steps])
        {
            Account = Account.Mid with { Guild = GuildRole.None },
            OnlyForItsAccount = true,
        };
}
