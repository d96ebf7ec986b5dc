using System.Text.Json;

namespace EmberWilds;

// The ways into the guild's house
public partial class V_Gameing_UI_Guild_Sys
{
    /// <summary>The guild's level from which on its chapters are open.</summary>
    private const int LevelOfChapters = 2;

    public Button btn_open_guild;

    private static int PlayerLevel => Registry.Player.curLevel;

    private void WireEntry()
    {
        btn_open_guild.OnClick(openGuildWindow);
        EntryKey.TellLevel(btn_open_guild.Object, Consts.GuildOpensAt);
    }

    /// <summary>Opens the hall of the player's guild, or the list of guilds if he has none.</summary>
    public void openGuildWindow(SceneObject? btn = null)
    {
        if (Registry.IsInGuildBossFight)
            return;
        if (IsOpenFrom(Consts.GuildOpensAt, "{0}级开启"))
            MyHttpUtil.getUserGuildInfo(
                OnSameMap.Call<JsonElement>(getUserGuildInfoSucc),
                getUserGuildInfoFail
            );
    }

    /// <summary>Reads the hall anew after the player has changed something in the guild. Does nothing when he has left the hall since.</summary>
    public void ReadHallAnew()
    {
        if (guildHallPanel.Active)
            openGuildWindow();
    }

    public void getUserGuildInfoSucc(JsonElement reply)
    {
        if (TakeGuild(reply))
            OpenGuildHallPanel();
        else
            OpenGuildListPanel();
    }

    /// <summary>Does nothing, since the request itself shows the player why it has failed.</summary>
    public void getUserGuildInfoFail(string info) { }
}
