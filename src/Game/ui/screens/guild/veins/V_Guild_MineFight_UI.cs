/*
 * Runs the main window of the ore vein and ties its panels together. openGuildmineFight checks the
 * level, picks the guild's VeinDay and sends the requests; the window itself opens only in
 * getGuildMineInfoSucc, which reads the reply and calls ShowDay. ShowDay then draws the standing,
 * the ways in and the dots. The other parts of the class work on the same guildMineData and have
 * their buttons wired in Awake.
 */
using System.Text.Json;

namespace EmberWilds;

/// <summary>The window of the ore vein, where the guilds compete in digging on three days of the week.</summary>
public partial class V_Guild_MineFight_UI : Component
{
    public const int OpeningHour = 8;

    public SceneObject guild_mineFight_main,
        guild_mineFight_close_btn,
        guild_mineFight_rank_btn;

    public SceneObject guild_mineFight_getreward_btn;
    public SceneObject guild_mineFight_rush_btn,
        guild_mineFight_help_btn;

    public Button guild_mineFight_challenge_btn;
    public Label countLabel;

    /// <summary>The <see cref="GuildData.VeinDay"/> of the guild for which the window was opened.</summary>
    public GuildMineData guildMineData = new();

    /// <summary>
    /// Whether the last known server time falls on a contest day. ShowDay sets it; ShowWaysIn and
    /// the red dots read it.
    /// </summary>
    public bool canChallenge;
    public bool IsOpen => VeinDoor.IsOpen;

    /// <summary>
    /// Only the start needs a test, since the hour falls back to 0 at midnight: 7:59 is false, 8:00
    /// and 23:59 are true.
    /// </summary>
    private static bool IsDaytime => Registry.ServerNow.Hour >= OpeningHour;

    private WindowDoor VeinDoor =>
        new(guild_mineFight_main, guild_mineFight_close_btn_click, Door.ClosesOnBackKey);

    protected override void Awake()
    {
        guild_mineFight_close_btn.OnClick(guild_mineFight_close_btn_click);
        guild_mineFight_challenge_btn.OnClick(guild_mineFight_challenge_btn_click);
        // The conditions are passed as a function because guildMineData is replaced on opening and
        // its counts change; a value taken in Awake would go stale.
        guild_mineFight_challenge_btn.RefusesWhile(() =>
            guildMineData.EntriesLeft < 1 || !IsDaytime || GuildRoad.Refusal != null
        );
        guild_mineFight_rush_btn.OnClick(guild_mineFight_rush_btn_click);
        guild_mineFight_help_btn.OnClick(guild_mineFight_help_btn_click);
        guild_mineFight_getreward_btn.OnClick(guild_mineFight_getreward_btn_click);
        guild_up_buff_btn.OnClick(openGuildUpBuffBtnClick);
        guild_down_buff_btn.OnClick(openGuildDownBuffBtnClick);
        // BuffNote gives null while the buff can be given, and names the used-up count only on
        // contest days.
        guild_up_buff_btn.RefusesFor(() => BuffNote(BuffType.Add), upBuffRefusal);
        guild_down_buff_btn.RefusesFor(() => BuffNote(BuffType.Sub), downBuffRefusal);
        WireBoard();
        WireRewards();
        titleTipLabel.Text = LangUtil.getStr("进入矿脉获取尽可能多的矿石");
    }

    /// <summary>
    /// Null means that the player's level is high enough; otherwise the text names the level
    /// needed.
    /// </summary>
    public static string? Refusal() =>
        Registry.Player.curLevel < Consts.GuildVeinOpensAt
            ? LangUtil.getStr("{0}级开启", $"{Consts.GuildVeinOpensAt}")
            : null;

    public void openGuildmineFight(SceneObject? btn)
    {
        if (Refusal() is { } refusal)
        {
            Announce.Toast(refusal, seconds: 1);
            return;
        }
        // Chosen before the requests go out, because the handlers of both replies write into this
        // object.
        guildMineData = Registry.GuildWindows.Membership.VeinDay;
        MyHttpUtil.getGuildMineInfo(getGuildMineInfoSucc);
        AskForLog();
    }

    /// <summary>
    /// Opens the window, unless it is open already or the player has left the guild's hall meanwhile.
    /// </summary>
    public void getGuildMineInfoSucc(JsonElement reply)
    {
        // The order matters: the door is tried only while the hall is showing, and when it doesn't
        // open the reply is left unread.
        if (!Registry.GuildWindows.guildHallPanel.Active || !VeinDoor.Open())
            return;
        guildMineData.ReadContest(reply);
        ShowDay();
    }

    /// <summary>
    /// Redraws the window from guildMineData and does nothing while it is closed. canChallenge has
    /// to be set first, as ShowWaysIn decides by it.
    /// </summary>
    public void ShowDay()
    {
        if (!VeinDoor.IsOpen)
            return;
        canChallenge = GuildMineData.IsContestDay(Registry.LastServerTime);
        ShowStanding();
        ShowWaysIn();
        Registry.GuildWindows.ShowDots();
    }

    /// <summary>
    /// The default of null lets the sweep and the challenge close the window without a button of
    /// their own.
    /// </summary>
    public void guild_mineFight_close_btn_click(SceneObject? btn = null)
    {
        fightLogNote.Forget();
        // Blanked so that the next opening doesn't start with the old log and buffs.
        fightLogTxt.Text = buffLogTxt.Text = "";
        VeinDoor.Close(btn);
    }

    public void guild_mineFight_help_btn_click(SceneObject? btn) =>
        Registry.RewardWindows.ShowHelp(HelpTopic.OreVein);

    public void guild_mineFight_getreward_btn_click(SceneObject? btn) =>
        Registry.Hud.OpenMilestones(MilestoneKind.OreVeinRank);

    /// <summary>Returns why the button for this buff is off; null when it is on.</summary>
    private string? BuffNote(BuffType type) =>
        guildMineData.BuffRefusal(type) is not { } refusal ? null
        : guildMineData.IsContestToday() ? refusal
        : "";

    private void ShowWaysIn()
    {
        guild_mineFight_challenge_btn.Usable = canChallenge;
        // A day without a contest comes first, then whatever GuildRoad refuses, then the opening
        // hours. The last two also tell how many entries are left.
        countLabel.Text =
            !canChallenge ? LangUtil.getStr("每周二、四、六开启！")
            : GuildRoad.Refusal is { } refusal
                ? refusal + "，" + LangUtil.getStr("今日剩余{0}次", $"{guildMineData.EntriesLeft}")
            : LangUtil.getStr("8:00-24:00开启，今日剩余{0}次", $"{guildMineData.EntriesLeft}");
        // The sweep is offered only for the last entry: with 2 or 0 left the button is hidden,
        // even at a sufficient level.
        guild_mineFight_rush_btn.Active =
            canChallenge
            && guildMineData.EntriesLeft == 1
            && Registry.Player.curLevel >= Consts.const_guild_mine_rush_level;
    }
}
