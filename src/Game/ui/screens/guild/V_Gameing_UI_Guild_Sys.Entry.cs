/*
 * Opens the guild's house from its button. openGuildWindow asks the server for the player's guild
 * on each call, and the reply decides what is shown: the hall for a member, the list of guilds for
 * anyone else.
 */
using System.Text.Json;

namespace EmberWilds;

public partial class V_Gameing_UI_Guild_Sys
{
    /// <summary>
    /// The guild level, not the player's, from which chapters are open; both the chapter page and
    /// its dot test it.
    /// </summary>
    private const int LevelOfChapters = 2;

    public Button btn_open_guild;

    private static int PlayerLevel => Registry.Player.curLevel;

    private void WireEntry()
    {
        btn_open_guild.OnClick(openGuildWindow);
        EntryKey.TellLevel(btn_open_guild.Object, Consts.GuildOpensAt);
    }

    public void openGuildWindow(SceneObject? btn = null)
    {
        if (Registry.IsInGuildBossFight)
            return;
        if (DemandLevel(Consts.GuildOpensAt, "{0}级开启"))
            MyHttpUtil.getUserGuildInfo(
                OnSameMap.Call<JsonElement>(getUserGuildInfoSucc),
                getUserGuildInfoFail
            );
    }

    /// <summary>
    /// Goes through the whole request again, so a player who has lost his guild meanwhile lands on
    /// the list.
    /// </summary>
    public void ReadHallAnew()
    {
        if (guildHallPanel.Active)
            openGuildWindow();
    }

    public void getUserGuildInfoSucc(JsonElement reply)
    {
        // TakeGuild is more than a test: it stores the guild or forgets it, so it must run before
        // either panel opens.
        if (TakeGuild(reply))
            OpenGuildHallPanel();
        else
            OpenGuildListPanel();
    }

    /// <summary>Does nothing, since the request itself shows the player why it has failed.</summary>
    public void getUserGuildInfoFail(string info) { }
}
