using EmberWilds;
using EmberWilds.Rehearsal;

namespace Play;

/// <summary>A chapter from its entry to its exit, past its boss.</summary>
internal static class ChapterRuns
{
    private const int MostDeaths = 6;

    /// <summary>So far only the first chapter has its map, and a new account begins there.</summary>
    public static Run Of(int chapter) =>
        chapter == MapId.FirstChapter
            ? new($"chapter_{chapter}", new SessionSetup(), trial => Cross(trial, chapter))
            : throw new FormatException($"chapter {chapter} has no map yet");

    private static void Cross(Trial trial, int chapter)
    {
        var player = trial.Session.Player;
        string scene = MapScenes.Of(chapter);
        bool hasMetBoss = false;
        // The save counts him as gone as soon as the boss is dead
        bool HasLeft() => MyGameGolbal.TMP_CUR_MAP_SCENE != scene;
        trial.Player.PlayUntil(() =>
        {
            hasMetBoss |= TestPlayer.Living.Any(monster => monster.isBigBoss());
            return HasLeft() || trial.Player.Deaths > MostDeaths;
        });
        if (!HasLeft())
            throw trial.Player.Failure("the player dies again and again");
        if (!hasMetBoss || player.getChapterProcessId(0) <= chapter)
            throw trial.Player.Failure("the player has left the chapter without winning it");
        trial.Player.PlayUntil(() => Entrance.HasArrived && MyGameGolbal.isGuide != 1);
    }
}
