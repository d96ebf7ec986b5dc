/*
 * Shows a single boss with his health, stars, state and log. Opening draws at once what is already
 * known of the boss and then asks the server for the log, which showGuildOperateLogData fills in
 * when it comes. Drawing also corrects the boss's status from his newest numbers and stores him in
 * curShowBoss, which the entry to the fight and the clock work with.
 */
using System.Text.Json;

namespace EmberWilds;

public partial class V_Guild_Operate_UI
{
    /// <summary>
    /// Also the length that star_obj must have, since every star is switched on or off by its
    /// index.
    /// </summary>
    private const int MostStars = 8;

    public SceneObject guild_operate_battle_main;
    public SceneObject btn_operate_battle_close,
        btn_operate_battle_enter,
        btn_operate_battle_help,
        obj_operate_killer,
        obj_operate_no_times;
    public Label boss_name_txt,
        boss_hp_txt,
        boss_finder_txt,
        boss_killer_txt,
        boss_challge_time_txt,
        boss_escape_time_txt,
        boss_log_txt,
        remain_challenge_time_txt;
    public Bar slider;
    public Puppet boss_figure;

    [Count(MostStars)]
    public SceneObject[] star_obj;
    public ScrollView bossLogScrollView;
    public ServerListNote bossLogNote;

    public List<GuildOperateLog> guildOperateLogs = [];

    /// <summary>The boss that is shown, or was shown last: after its fight this window opens again.</summary>
    public GuildOperateBoss? curShowBoss;

    private WindowDoor BossDoor =>
        new(guild_operate_battle_main, operate_battle_close_btn_click, Door.ClosesOnBackKey);

    private void WireBoss()
    {
        btn_operate_battle_close.OnClick(operate_battle_close_btn_click);
        btn_operate_battle_enter.OnClick(operate_battle_enter_btn_click);
        // Given as a function, so it can be judged anew as the boss or the road changes. Without a
        // shown boss only the road can refuse.
        btn_operate_battle_enter.RefusesWhile(() =>
            curShowBoss is { TriesLeftToday: < 1 } || GuildRoad.Refusal != null
        );
        btn_operate_battle_help.OnClick(operate_battle_help_btn_click);
    }

    public void openGuildOperateBattleUI(GuildOperateBoss boss)
    {
        BossDoor.Open();
        showOperateBossBattleData(boss);
        bossLogNote.Ask(
            (hear, fail) => MyHttpUtil.getGuildBossLog(boss.IdOnServer, hear, fail),
            showGuildOperateLogData
        );
    }

    public void operate_battle_close_btn_click(SceneObject? btn = null)
    {
        bossLogNote.Forget();
        boss_log_txt.Text = "";
        BossDoor.Close(btn);
    }

    public void operate_battle_help_btn_click(SceneObject? btn) =>
        Registry.RewardWindows.ShowHelp(HelpTopic.GuildBosses);

    /// <summary>
    /// The boss's data must be known. Fresh numbers have to be in the boss before the call, as
    /// bossView does it.
    /// </summary>
    public void showOperateBossBattleData(GuildOperateBoss boss)
    {
        curShowBoss = boss;
        var kind = boss.data!;
        (boss_name_txt.Text, boss_name_txt.Tint) = (
            LangUtil.getStr(kind.name),
            Util.getColor32ByRarity(kind.rarity)
        );
        boss_figure.Kind = kind.Figure;
        slider.Value = boss.HealthShare;
        boss_hp_txt.Text = $"{LangUtil.getStr("剩余生命:")}{boss.HealthPercent}%";
        boss_finder_txt.Text = LangUtil.getStr(
            "发现者:{0}",
            ShownName.Of(boss.finderName, otherwise: "神秘组织")
        );
        // The status dates from the reading of the list, while tries and health may be newer.
        // Health is checked last so that a defeat outweighs a used try: an open boss with 0 tries
        // and 0 health becomes TriedByPlayer and then Beaten.
        if (boss.status == GuildOperateBoss.Open && boss.TriesLeftHere < 1)
            boss.status = GuildOperateBoss.TriedByPlayer;
        if (boss.bossHP <= 0)
            boss.status = GuildOperateBoss.Beaten;
        // With 5 stars, indexes 0 to 4 are shown and 5 to 7 hidden; hiding matters because the
        // same objects served the boss shown before.
        for (int i = 0; i < MostStars; i++)
            star_obj[i].Active = i < kind.star;
        // Must follow the corrections above, since it picks the visible parts by status.
        ShowState(boss);
        // Otherwise the log of the boss shown before would stand here until the new one arrives.
        boss_log_txt.Text = "";
        string left = LangUtil.getStr("今日剩余挑战次数:{0}", $"{boss.TriesLeftToday}");
        // What keeps the player from fighting goes before the number of tries left today. An open
        // boss on a free road has no obstacle, and a beaten or fled one needs no reason, so the
        // number stands alone.
        string? obstacle = boss.status switch
        {
            GuildOperateBoss.Open => GuildRoad.Refusal,
            GuildOperateBoss.TriedByPlayer => LangUtil.getStr("每个首领只能挑战一次"),
            _ => null,
        };
        remain_challenge_time_txt.Text = obstacle == null ? left : $"{obstacle}，{left}";
    }

    public void showGuildOperateLogData(JsonElement reply)
    {
        guildOperateLogs = GuildRows.Of(reply, "logs", GuildOperateLog.Read);
        // A line of unknown type turns into empty text and so leaves a blank line.
        boss_log_txt.Text = string.Concat(guildOperateLogs.Select(line => $"{line}\n"));
        bossLogScrollView.ScrollToStart();
    }
}
