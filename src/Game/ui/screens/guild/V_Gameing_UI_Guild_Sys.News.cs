/*
 * Fetches the player's guild from the server and passes the reply on to the dots, the rooms and
 * the notices. getGuildInfo asks quietly through HearNews when a guild is known, and otherwise
 * looks whether the player has one by now. TakeGuild is the shared reader for replies that open
 * the hall.
 */
using System.Text.Json;

namespace EmberWilds;

public partial class V_Gameing_UI_Guild_Sys
{
    public void getGuildInfo()
    {
        if (Registry.Player == null)
            return;
        if (Membership.selfGuild != null)
        {
            // Draws the dots from what is already known, without waiting for the reply.
            ShowDots();
            MyHttpUtil.getUserGuildInfoQuietly(HearNews);
        }
        else if (PlayerLevel >= Consts.GuildOpensAt)
            MyHttpUtil.getUserGuildInfo(
                json =>
                {
                    string? news = TakePlace(json);
                    // Tested again because TakePlace has just read the reply, which may have
                    // brought a guild.
                    if (Membership.selfGuild != null)
                    {
                        ShowDots();
                        AskForPlaceAtVein();
                    }
                    TellOfPlace(news);
                },
                getUserGuildInfoFail
            );
    }

    /// <summary>Acts on what the server tells of the guild.</summary>
    private void HearNews(JsonElement reply)
    {
        // The guild may be gone by the time the reply arrives, and the rest needs one.
        if (Membership.selfGuild == null)
            return;
        string? news = TakePlace(reply);
        ShowDots();
        AskForPlaceAtVein();
        ShowDayInRooms();
        // The notice comes last, when dots and rooms already match the reply.
        TellOfPlace(news);
    }

    /// <summary>Reads what the server tells of the player's guild. Returns false when he has none.</summary>
    private bool TakeGuild(JsonElement reply)
    {
        // The check for "guild" comes first because GetProperty throws on a missing name. The "is
        // var" part always matches and only names the value.
        if (reply.Has("guild") && reply.GetProperty("guild") is var guild && guild.Has("guildid"))
        {
            Membership.setUserGuildInfo(guild);
            PayUnansweredFounding();
            Registry.Hud.RepeatBossReports();
            return true;
        }
        Membership.ForgetGuild();
        // Needed here because updateRotStatus returns early without a guild and would leave the
        // dot lit.
        HideMarks();
        return false;
    }
}
