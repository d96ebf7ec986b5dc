/*
 * Turns events in the game into completed achievement levels. Count adds to a stored counter and
 * compares it with the goal, while Reach tests a condition on the player's present state. Both ask
 * Open for the current level first and do nothing when there is none, and both hand a met goal to
 * getNewAchieve.
 */
namespace EmberWilds;

// Each call of these methods completes one level of an achievement at most, however high the counter is. Only a cleared
// chapter can complete several
public partial class AchieveListObj
{
    /// <summary>
    /// The counter is passed by reference, so that Count raises the number in Registry itself
    /// before it is saved.
    /// </summary>
    public void check_Achieve_kill_monster_count() => Count(AchieveKind.Kills, ref Registry.TotalKills);

    public void check_Achieve_kill_little_boss_count() =>
        Count(AchieveKind.LittleBosses, ref Registry.TotalEliteKills);

    public void check_Achieve_kill_boss_count() => Count(AchieveKind.BigBosses, ref Registry.TotalBossKills);

    public void check_Achieve_crtical_kill_monster_count() =>
        Count(AchieveKind.CriticalKills, ref Registry.TotalCriticalKills);

    /// <summary>Does nothing: no achievement counts crates or cars yet.</summary>
    public void check_Achieve_kill_box_count() { }

    public void check_Achieve_kill_car_count() { }

    public void check_Achieve_player_level_up() =>
        Reach(AchieveKind.PlayerLevel, goal => Registry.Player.curLevel >= goal.value1);

    /// <summary>Counts a cleared chapter.</summary>
    public void check_Achieve_player_chapter_clear(int curMapId, int difficult)
    {
        const int kind = AchieveKind.Chapters;
        // Open is asked anew on each turn, so the loop relies on getNewAchieve to move the
        // achievement on. If the open goals are chapters 2, 3 and 5, clearing chapter 3 completes
        // the first two and stops at 5.
        while (difficult == Difficulty.Normal && Open(kind) is { } info && info.Record.value1 <= curMapId)
            getNewAchieve(kind, info.curLevel);
    }

    /// <summary>
    /// Unlike the other goals this one must be exceeded: a goal of 2 is met only when the reached
    /// difficulty is 3 or more.
    /// </summary>
    public void check_difficult_clear() =>
        Reach(AchieveKind.Difficulties, goal => Registry.Player.Reached.Difficulty > goal.value1);

    public void check_Achieve_safe_survivor_count() => Count(AchieveKind.Rescues, ref Registry.TotalRescues);

    public void check_Achieve_little_fallDown_count() =>
        Count(AchieveKind.KnockedOver, ref Registry.TotalPropsKnockedOver);

    public void check_Achieve_search_count() => Count(AchieveKind.Searches, ref Registry.TotalSearches);

    /// <summary>
    /// The condition does work of its own: it passes the key to SaveUtil, whose answer decides
    /// whether the level is complete. Reach runs it only while the achievement is open, so after
    /// the last level this method passes on no more keys.
    /// </summary>
    public void check_Achieve_get_cd_diary_count(string key) =>
        Reach(AchieveKind.PagesAndRecords, _ => SaveUtil.saveCdDiaryAbout(key));

    public void CountPageOrRecord(string key) => check_Achieve_get_cd_diary_count(key);

    /// <summary>
    /// Works like the pages and records above: the key is passed on inside the condition, and only
    /// while a level is open.
    /// </summary>
    public void check_Achieve_get_s_survivor(string key) =>
        Reach(AchieveKind.SpecialSurvivors, _ => SaveUtil.saveSSurvivorAbout(key));

    public void CountSpecialSurvivor(string key) => check_Achieve_get_s_survivor(key);

    public void check_baseCity_level_up() =>
        Reach(AchieveKind.ShelterLevel, goal => Registry.Account.ShelterLevel >= goal.value1);

    public void check_science_point_count() =>
        Reach(AchieveKind.Research, goal => Registry.Player.Research.CountLevelsReached() >= goal.value1);

    public void check_Achieve_survior_quest_count() => Count(AchieveKind.Missions, ref Registry.TotalMissions);

    public void check_Achieve_get_count() => Count(AchieveKind.Achievements, ref Registry.TotalAchievements);

    /// <summary>
    /// The counter stands still once all levels are complete, because the early return comes before
    /// the addition. It is saved on each count, whether or not the goal is met: with a goal of 100,
    /// going from 98 to 99 only saves, and the next count completes the level.
    /// </summary>
    private void Count(int achieveKind, ref int counter, int by = 1)
    {
        if (Open(achieveKind) is not { } info)
            return;
        counter += by;
        SaveUtil.saveAchieveCountAbout();
        if (counter >= info.Record.value1)
            getNewAchieve(achieveKind, info.curLevel);
    }

    /// <summary>
    /// Nothing is stored here, so the caller has to report after the state has changed; isMet gets
    /// the record of the current level only.
    /// </summary>
    private void Reach(int achieveKind, Func<GDEAchieveRootData, bool> isMet)
    {
        if (Open(achieveKind) is { } info && isMet(info.Record))
            getNewAchieve(achieveKind, info.curLevel);
    }

    /// <summary>
    /// Null when the kind has no entry or its last level is done: with a max_level of 5, level 5 is
    /// still open and 6 is complete.
    /// </summary>
    private AchieveCurInfo? Open(int achieveKind) =>
        curAchieveDict.GetValueOrDefault(achieveKind) is { IsComplete: false } info ? info : null;
}
