/*
 * Counts a sweep towards daily, season, feature and theme quests. Report first counts the mode
 * itself, then the monsters, elites and boss of the planned run. It works from the plan and not
 * from what was paid: openRushResult calls it once at the start, and settling an unfinished sweep
 * does not call it again.
 */
namespace EmberWilds;

/// <summary>Advances the player's quests after a sweep, as if he had fought the run.</summary>
public static class SweepProgress
{
    /// <summary>
    /// Only above this player level does a sweep of the abyss advance the daily and season quests to enter the abyss.
    /// </summary>
    private const int AbyssQuestsAboveLevel = 30;

    public static void Report(int kind, SweptRun run, int chapterId)
    {
        ReportMode(kind, chapterId);
        // Daily counts one deed per call, so a run with 250 monsters makes 250 calls.
        for (int i = 0; i < run.Monsters; i++)
            Daily(DailyQuestKind.KillMonster);
        for (int i = 0; i < run.Elites; i++)
            Daily(DailyQuestKind.KillLittleBoss);
        if (run.Extras.Contains(Encounter.Boss))
            Daily(DailyQuestKind.BeatChapterBoss);
    }

    private static void ReportMode(int kind, int chapterId)
    {
        // Headquarters, special quests and the graveyard have no case here, so they advance no
        // quest for their mode.
        switch (kind)
        {
            case SweepKind.Chapter:
                Daily(DailyQuestKind.ClearGivenChapter, chapterId);
                Pass(PassQuestKind.SweepChapter, chapterId);
                break;
            case SweepKind.Abyss:
                ReportAbyss();
                break;
            case SweepKind.ShelterRaid:
                Daily(DailyQuestKind.ReadRaidReport);
                Registry.Account.FeatureTasks.CountUse(FeatureKind.ShelterRaid);
                Pass(PassQuestKind.SweepShelterRaid);
                break;
            case SweepKind.BrokenUpMeeting:
                Daily(DailyQuestKind.BreakUpMeeting);
                Registry.Account.FeatureTasks.CountUse(FeatureKind.SecretRealm);
                break;
            case SweepKind.Mine:
                Registry.Account.FeatureTasks.CountUse(FeatureKind.Mine);
                break;
        }
    }

    private static void ReportAbyss()
    {
        Pass(PassQuestKind.SweepAbyss);
        // At level 30 these three are skipped, and from 31 they count. The season quest for
        // sweeping and the theme day deed count at any level.
        if (Registry.Player.curLevel > AbyssQuestsAboveLevel)
        {
            Daily(DailyQuestKind.EnterAbyss);
            Pass(PassQuestKind.EnterAbyss);
            Registry.Account.FeatureTasks.CountUse(FeatureKind.Abyss);
        }
        Registry.Player.ThemeDays.CountDeed(EventQuestKind.EnterAbyss);
    }

    /// <summary>
    /// The chapter id goes in as which; quests that are not about a certain chapter leave it at 0.
    /// </summary>
    private static void Daily(int quest, int which = 0) =>
        Registry.Player.DailyQuests.CountDeed(quest, count: 1, which);

    private static void Pass(int quest, int which = 0) =>
        Registry.Account.SeasonQuests.CountDeed(quest, count: 1, which);
}
