/*
 * Brings the game to the level of a recorded run and replays the run's keys. GoTo takes the
 * shortest way there, through the result window if it can and otherwise through the game room and
 * Enter; Play is called once the level has started. Play times the keys by the game's time steps,
 * not by frames, so that a replay doesn't depend on the frame rate.
 */
using EmberWilds.KorruEngine;

namespace EmberWilds.Rehearsal;

/// <summary>Plays recorded runs through levels of the adventure.</summary>
public sealed class AdventurePlayer(Session session)
{
    private const int LevelsOnPage = 15,
        StepsToResult = 100;

    public void Enter(int level, Game_Adventure_Type difficulty)
    {
        session.Talk(System_Name_All.game_jump);
        if (difficulty == Game_Adventure_Type.difficult)
            session.Tap("difficult_map__btn");
        // Pages count from 1: level 15 is on page 1, level 16 on page 2.
        int page = (level - 1) / LevelsOnPage + 1;
        while (Registry.AdventureGameWindow!.helper.curIndex != page)
        {
            session.Tap(
                Registry.AdventureGameWindow!.helper.curIndex > page ? "left_page_btn" : "right_page__btn"
            );
            // Waits for the page to finish turning before the loop looks at the index again.
            session.RunUntil(() => !Registry.AdventureGameWindow!.helper.isPlay);
        }
        session.Tap($"UI_AdventureItem[{level - 1}]/unlock_img");
        session.Tap("enter_map_btn");
        AwaitStart();
    }

    public void GoTo(LevelRun run)
    {
        // A run from a later flag repeats the level just won; a run of the level after it takes
        // the button for the next chapter.
        bool isAgain = !run.IsFromStart && HasWon(run.Level, run.Difficulty);
        if (isAgain || HasWon(run.Level - 1, run.Difficulty))
        {
            session.Tap(isAgain ? "re_start_btn" : "next_chapter_btn");
            AwaitLevel();
            return;
        }
        GoHome();
        Enter(run.Level, run.Difficulty);
    }

    /// <summary>
    /// True only while the result window shows a win of just this level and difficulty.
    /// </summary>
    private static bool HasWon(int level, Game_Adventure_Type difficulty) =>
        Registry.AdventureGameWindow is { result_main.Active: true, isWinThisGame: true }
        && (Registry.AdventureLevel?.Number, Registry.AdventureMode) == (level, difficulty);

    public void GoHome()
    {
        if (Registry.AdventureGameWindow is not { result_main.Active: true })
        {
            Ways.ToGameRoom.Take(session);
            return;
        }
        session.Tap("go_home_btn");
        session.RunUntil(() => Entrance.HasArrived && session.Player.getCurMapId() == MapId.GameRoom);
    }

    /// <summary>
    /// Waits for loading to begin first; otherwise the old level, still in place, would pass for
    /// the new one.
    /// </summary>
    public void AwaitLevel()
    {
        session.RunUntil(() => KorruSceneManager.Instance.isLoadingNewScene);
        AwaitStart();
    }

    private void AwaitStart() =>
        session.RunUntil(() =>
            GameManager.Instance.player != null
            && !KorruSceneManager.Instance.isLoadingNewScene
            && !PhysicsManager.Instance.isSceneLoading
        );

    public void Play(LevelRun run)
    {
        var counter = session.World.Scenes.Make("steps").Add(new StepCounter());
        int next = 0,
            changesAt = 0;
        void Feed()
        {
            // The present keys stay down until the counter reaches the sum of all holds so far:
            // R10 RJ5 changes keys at steps 0, 10 and 15.
            if (counter.Steps < changesAt)
                return;
            // After the last hold all keys are up. Its length is what is left up to int.MaxValue,
            // so the sum can't overflow.
            var hold = next < run.Holds.Count ? run.Holds[next++] : new("-", int.MaxValue - changesAt);
            changesAt += hold.Steps;
            hold.PressKeys(session.World.Input);
        }
        session.BeforeFrame += Feed;
        try
        {
            session.RunUntil(
                () => Registry.AdventureGameWindow!.result_main.Active,
                (run.Steps + StepsToResult) * Clock.StepSeconds,
                $"run {run.Name} comes to its end; duzu is at {GameManager.Instance.player?.Position}"
            );
        }
        finally
        {
            // Also done when the run fails, so that no handler, pressed key or counter reaches
            // into the next run.
            session.BeforeFrame -= Feed;
            new Hold("-", Steps: 0).PressKeys(session.World.Input);
            counter.Object.Destroy();
        }
    }
}
