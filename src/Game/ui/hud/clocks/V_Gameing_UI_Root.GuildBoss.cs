using EmberWilds.Wire;

namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    /// <summary>Null once the reward is in the player's mailbox.</summary>
    public MailInfoData? mailInfoDataForGuildBoss;

    /// <summary>The code for an answer that is missing or can't be read.</summary>
    private const string NoCode = "";

    private void EndGuildBoss()
    {
        if (Registry.GuildWindows?.GuildBossWindow.curShowBoss is { } boss)
            ReportFight(boss);
        goToMap(MapId.Shelter, Player_in_area_id.area0);
    }

    private void ReportFight(GuildOperateBoss boss)
    {
        float damage = BossReport.DamageAt(Registry.Player.curLevel);
        var report = new BossReport(
            boss.IdOnServer,
            damage,
            GoldForLastBlow: boss.bossHP <= damage ? HubMails.ShareOf(boss.bossId) : 0
        );
        SaveUtil.saveBossReports([.. SaveUtil.loadBossReports(), report]);
        Send(report);
    }

    /// <summary>
    /// Repeats the reports about guild bosses that the server hasn't answered yet. The player gets his reward only with
    /// the answer, and the server counts each fight only once.
    /// </summary>
    public void RepeatBossReports()
    {
        foreach (var report in SaveUtil.loadBossReports())
            Send(report);
    }

    private void Send(BossReport report) =>
        MyHttpUtil.commitGuildBossDamage(
            report.Boss,
            report.Damage,
            boss =>
                Reward(report, share: boss.killerId == Registry.UserId ? HubMails.ShareOf(boss.bossId) : 0),
            code =>
            {
                if (code == GuildRefusal.BossFoughtAlready) // the server has counted this fight already, but its answer was lost
                    Reward(report, report.GoldForLastBlow);
                else if (code is not (NoCode or RefusalCode.SystemError) && Close(report))
                    Registry.GuildWindows?.HearFightRefused(code);
            }
        );

    private void Reward(BossReport report, int share)
    {
        if (!Close(report))
            return;
        mailInfoDataForGuildBoss = Letter(
            "联盟首领作战奖",
            share > 0
                ? "由你的最终一击\n打败了联盟首领！\n\n你为全体联盟成员带来了分红奖励，大家将共同向你提出由衷的感谢！"
                : "感谢你参与攻打联盟首领，请查收奖励！",
            (ItemKey.Gold, 5 + share),
            (ItemKey.GearAdvance, 1),
            (ItemKey.Coins, 200 + HubMails.CoinsOfAShare * share)
        );
        updateGuildBossCallBack();
        if (share > 0 && Registry.IsMapChanging)
            TellOnArrival(LangUtil.getStr("你的最终一击打败了联盟首领！"));
    }

    /// <summary>False if an earlier answer has already removed the report.</summary>
    private static bool Close(BossReport report)
    {
        var open = SaveUtil.loadBossReports();
        if (!open.Remove(report))
            return false;
        SaveUtil.saveBossReports(open);
        return true;
    }

    public void updateGuildBossCallBack()
    {
        if (mailInfoDataForGuildBoss == null)
            return;
        SaveUtil.saveOneMail(mailInfoDataForGuildBoss);
        mailInfoDataForGuildBoss = null;
        string news = LangUtil.getStr("联盟首领奖励已发送至邮箱");
        showAlertTxt(news, seconds: 7);
        if (Registry.IsMapChanging)
            TellOnArrival(news); // shown again after the journey
    }
}
