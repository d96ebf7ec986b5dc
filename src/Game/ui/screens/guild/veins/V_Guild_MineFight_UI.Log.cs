/*
 * Fills the two texts beside the vein: the log, which the server sends on request, and the list of
 * bonuses and burdens, which is built from guildMineData.
 */
using System.Text.Json;

namespace EmberWilds;

public partial class V_Guild_MineFight_UI
{
    public ScrollView guild_fightLog_ScrollView,
        guild_buff_ScrollView;
    public Label fightLogTxt,
        buffLogTxt;

    public ServerListNote fightLogNote;

    /// <summary>
    /// The buff list is redrawn at once from the data at hand, while the log follows when its reply
    /// arrives.
    /// </summary>
    public void updateBuffLog()
    {
        AskForLog();
        buffLogTxt.Text = getMineBuffInfo();
    }

    private void AskForLog() => fightLogNote.Ask(MyHttpUtil.getGuildMineLog, getGuildMineLogInfoSucc);

    public void getGuildMineLogInfoSucc(JsonElement reply)
    {
        guildMineData.SetMineLog(reply);
        fightLogTxt.Text = getMineLogInfo();
        guild_fightLog_ScrollView.ScrollToStart();
        if (guildMineData.logbuffs.Count == 0)
            fightLogNote.Say("矿脉里还没有动静");
    }

    public string getMineLogInfo() =>
        string.Concat(guildMineData.logbuffs.Select(line => $"{GuildConst.GetLogInfo(line)}\n"));

    public string getMineBuffInfo() =>
        $"[FFFB5EFF]{LangUtil.getStr("联盟增减益")}[-]:\n"
        + (
            guildMineData.HelpsAndBurdens.Count == 0
                ? LangUtil.getStr("今天还没有人出手")
                : string.Concat(guildMineData.HelpsAndBurdens.Select(getBuffInfo))
        );

    /// <summary>
    /// For the monsters' attack, defence and health a value below 0 helps the player; for speeds a
    /// value above 0 does. Attack at -0.1 is therefore green and Digging at -0.1 red.
    /// </summary>
    private static string getBuffInfo(GuildMineBuff buff)
    {
        // The test compares numbers, so the kinds about monsters must not be numbered above
        // Health.
        const int LastAboutFoes = RunBuffKind.Health;
        bool isAboutFoes = buff.type <= LastAboutFoes,
            helps = isAboutFoes ? buff.value < 0 : buff.value > 0;
        return $"[{(helps ? "3EFF00FF" : "FF0000FF")}]{GuildConst.GetBuffInfo(buff.type, buff.value)}[-]\n";
    }
}
