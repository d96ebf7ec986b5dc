/*
 * Builds one stretch for each chapter in ChapterRuns.All. The public Of raises the asked
 * difficulty to the first one that has the chapter, so asking for too low a difficulty still
 * yields a stretch. The private Of then uses that same pair for the account, the way back and the
 * end test, which must agree.
 */
using EmberWilds;
using EmberWilds.Rehearsal;

namespace Play;

internal static class ChapterStretches
{
    public static IEnumerable<Stretch> Of(int difficulty) =>
        from chapter in ChapterRuns.All
        select Of(chapter, Math.Max(difficulty, Util.FirstDifficultyWith(chapter)));

    private static Stretch Of(int chapter, int difficulty)
    {
        var account = ChapterRuns.AccountFor(chapter, difficulty);
        Action<TestPlayer> comeBack = player => player.SetOutFor(chapter, difficulty, resumes: true);
        return new(
            $"chapter_{chapter}",
            new SessionSetup { Account = account, Prepare = _ => Rest() },
            IsOver: session => IsOver(session.Player, chapter, difficulty),
            comeBack
        )
        {
            WaysBack = [comeBack],
        };
    }

    private static bool IsOver(PlayerObj player, int chapter, int difficulty)
    {
        if (chapter == MapId.FirstChapter && difficulty == Difficulty.Normal)
            return MapScenes.IsOn(MapId.Camp);
        // Normally the player must also have left the chapter's map. Where the chapter's number
        // equals ChaptersOn(difficulty), he may still stand on it, once the flag for a won chapter
        // or entering boss is down.
        bool beginsAnew = chapter == Util.ChaptersOn(difficulty) && !Registry.IsChapterWonOrBossEntering;
        return ChapterProgress.Of(player).HasPassed(difficulty, chapter)
            && (!MapScenes.IsOn(chapter) || beginsAnew);
    }

    /// <summary>Fills up the player's stamina.</summary>
    private static void Rest()
    {
        Registry.Stamina = Comforts.MostStaminaByRest;
        SaveUtil.SaveStamina();
    }
}
