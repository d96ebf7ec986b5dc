/*
 * Moves the counter of the mode being played and ends chapters of survival. KillRewards.Give calls
 * CountForMode for a kill it rewards, where the first mode that matches wins, and
 * WinSurvivalChapter when a boss or elite falls in survival. WinTimedFight follows if that was a
 * big boss whose fight was being timed.
 */
namespace EmberWilds;

public static partial class KillRewards
{
    private const int GuildPointsOfALittleBoss = 5;

    private static void CountForMode(V_Monster monster)
    {
        if (Registry.IsBreakingUpMeeting)
            Registry.Account.GainMeetingExperience(gained: 1);
        else if (Registry.IsInLimitChallenge)
            Registry.Account.GainLimitChallengeExperience(gained: 1);
        else if (Registry.IsInRescue)
            Registry.Account.GainRescueExperience(gained: 1);
        else if (Registry.IsInGuildMine)
            MineForGuild(monster);
    }

    private static void MineForGuild(V_Monster monster)
    {
        Registry.GuildOreToBring++;
        if (!monster.IsElite)
        {
            Announce.Toast(LangUtil.getStr("为联盟增加矿产:{0}", "1"));
            return;
        }
        GuildData.addContribution(GuildPointsOfALittleBoss);
        Announce.Toast(LangUtil.getStr("获得贡献点: {0}", $"{GuildPointsOfALittleBoss}"), seconds: 3);
    }

    private static void WinSurvivalChapter(V_Monster boss)
    {
        int chapter = Registry.SurvivalIsland;
        Registry.Account.FurthestIslandWon = Math.Max(Registry.Account.FurthestIslandWon, chapter);
        // Chapters count from 1 and the array from 0: chapter 3 sets index 2. SurvivalIsland must
        // be at least 1 here.
        Registry.Account.IslandsWon[chapter - 1] = 1;
        SaveUtil.SaveSurvival();
        if (SurvivalIsland.CanRush(chapter))
            ChapterWin.Celebrate(static hud => hud.ShowIslandWon());
        if (boss.isBigBoss() && Registry.SurvivalBossSince != 0)
            WinTimedFight(boss.Clock.Now);
    }

    private static void WinTimedFight(float now)
    {
        int seconds = Math.Max(1, (int)(now - Registry.SurvivalBossSince)); // rankings refuse a fight of 0 seconds
        // Zero means that no fight is timed, so this comes after the seconds are taken and keeps a
        // later boss from ending the same fight.
        Registry.SurvivalBossSince = 0;
        Announce.To(() => Registry.Hud?.hideBossHpBar());
        Registry.Hud?.MapClock?.Object.Active = false;
        ChapterWin.Celebrate(hud => hud.ShowLastIslandWon(seconds));
        if (RunTime.IsRanked(seconds))
            MyHttpUtil.updateLiveBossTimeForRank(seconds);
    }
}
