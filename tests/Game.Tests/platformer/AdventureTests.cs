/*
 * Plays the adventure through real sessions and checks what remains in the game's shared state
 * after each step. Most tests go the same way: they open a Session on a chosen day, let an
 * AdventurePlayer enter a level and play a run from RunBook, then read the outcome from Registry,
 * GameManager and the session's world. A level has to be entered before its run is played. The
 * tests of losing, pausing and leaving press the keys and buttons themselves, since there the
 * moment of each press matters.
 */
using EmberWilds.KorruEngine;
using EmberWilds.Rehearsal;
using Engine;

namespace EmberWilds.Tests;

public sealed class AdventureTests
{
    /// <summary>
    /// Levels open day by day, as the midnight test shows, so a session must begin late enough for
    /// the levels that it enters.
    /// </summary>
    private const int DayOfDifficultTrack = 23,
        DayOfAllLevels = 45;

    /// <summary>
    /// The common setup. Tests copy it with changes through "with" and leave this shared one as it
    /// is.
    /// </summary>
    private static readonly SessionSetup Visitor = new() { Account = Ways.ArcadeVisitor };

    [Theory]
    [InlineData(Game_Adventure_Type.simple)]
    [InlineData(Game_Adventure_Type.difficult)]
    public void Every_level_is_won_unhurt_with_all_bolts_in_one_visit(Game_Adventure_Type difficulty)
    {
        using var session = new Session(Visitor with { Day = DayOfAllLevels });
        var player = new AdventurePlayer(session);
        player.GoHome();
        var room = session.World.Sounds.Ambience;
        // How home looks and sounds before the first level. The tuple holds plain values, so it
        // stays as it was and can be compared after the return.
        var view = (session.World.Camera.HalfHeight, session.World.Lights.AmbientLight, room.Volume);
        var runs = RunBook.Of(difficulty);
        foreach (var run in runs)
        {
            player.GoTo(run);
            player.Play(run);
            Assert.Equal(0, room.Volume);
            // Three hearts are the full number, so current = 3 means that duzu was never left with
            // a wound. The bolts are compared with the count of the level just played.
            Assert.Equivalent(
                new
                {
                    Number = run.Level,
                    isWinThisGame = true,
                    BoltsTaken = Registry.BoltsInLevel,
                    current = 3,
                },
                new
                {
                    Registry.AdventureLevel!.Number,
                    Registry.AdventureGameWindow!.isWinThisGame,
                    Registry.BoltsTaken,
                    GameManager.Instance.player!.hp!.current,
                }
            );
        }

        player.GoHome();
        // One second at home gives camera, light and sound time to return before they are
        // compared.
        session.Run(1);
        Assert.Equal(view, (session.World.Camera.HalfHeight, session.World.Lights.AmbientLight, room.Volume));
        Assert.DoesNotContain(session.World.Scenes.Loaded, scene => scene.Name.StartsWith("adventure_"));
        // After a restart the account shows what was really kept, not just what the running game
        // remembered.
        session.Restart();
        // Levels are numbered from 1 and the list from 0, so level 1 is at index 0. The expected
        // pair is three stars and a claim value of 1, read from the fields of the difficulty that
        // was played.
        Assert.All(
            runs.Select(static run => Registry.Account.AdventureGame.Levels[run.Level - 1]),
            level =>
                Assert.Equal(
                    (3, 1),
                    difficulty == Game_Adventure_Type.simple
                        ? (level.simpleStar, level.SimplePassClaim)
                        : (level.difficultStar, level.DifficultPassClaim)
                )
        );
    }

    [Fact]
    public void Each_world_of_the_adventure_has_its_own_music()
    {
        using var session = new Session(Visitor with { Day = DayOfAllLevels });
        var player = new AdventurePlayer(session);
        List<string> heard = [];
        // The music changes between these two levels: 9 still belongs to the yard and 10 to the
        // works.
        foreach (var run in RunBook.Of(Game_Adventure_Type.simple).Where(static run => run.Level is 9 or 10))
        {
            player.GoTo(run);
            player.Play(run);
            heard.Add(session.World.Sounds.MusicName);
        }
        // Distinct keeps the order of first appearance, so this checks the order of the two pieces
        // as well.
        Assert.Equal(["adventure_yard", "adventure_works"], heard.Distinct());
        player.GoHome();
        session.Run(10);
        Assert.Equal(
            Registry.AreaEnteredLast!.Get<EnterAreaSetNormal>().music_key,
            session.World.Sounds.MusicName
        );
    }

    /// <summary>
    /// Slow and fast frames must both carry a recorded run to a win with all bolts.
    /// </summary>
    [Theory]
    [InlineData(30)]
    [InlineData(144)]
    public void A_run_succeeds_at_every_frame_rate(float framesASecond)
    {
        using var session = new Session(Visitor with { FramesASecond = framesASecond });
        var run = RunBook.Of(Game_Adventure_Type.simple).Single(static run => run.Level == 2);
        var player = new AdventurePlayer(session);
        player.GoTo(run);
        player.Play(run);
        Assert.Equal(
            (true, Registry.BoltsInLevel),
            (Registry.AdventureGameWindow!.isWinThisGame, Registry.BoltsTaken)
        );
    }

    [Fact]
    public void All_bodies_take_the_same_ways_at_every_frame_rate()
    {
        // The measure is a run with exactly one frame for each physics step. The other rates have
        // to give the same list, step by step.
        var calm = WaysAt(1 / Clock.StepSeconds);
        foreach (float rate in (float[])[60, 144])
            Assert.Equal(calm, WaysAt(rate));

        static List<string> WaysAt(float framesASecond)
        {
            const int level = 7;
            using var session = new Session(
                Visitor with
                {
                    Day = DayOfAllLevels,
                    FramesASecond = framesASecond,
                }
            );
            var run = RunBook.Of(Game_Adventure_Type.simple).First(static run => run.Level == level);
            var player = new AdventurePlayer(session);
            player.GoTo(run);
            // The log joins after the level is entered and before the run begins, so the lists of
            // different rates start at the same point.
            var log = session.World.Scenes.Make("log").Add(new StepLog());
            player.Play(run);
            return log.Steps;
        }
    }

    private sealed class StepLog : Component
    {
        public List<string> Steps { get; } = [];

        /// <summary>
        /// Writes one line for each physics step, not for each frame, so the number of lines
        /// doesn't depend on the frame rate. The bodies are written in the order of the manager's
        /// list, so a changed order shows as a difference too.
        /// </summary>
        protected override void FixedUpdate() =>
            Steps.Add(
                string.Join(' ', PhysicsManager.Instance.physicsObjects.Select(static body => body.Position))
            );
    }

    [Fact]
    public void A_player_who_has_lost_can_try_the_level_again()
    {
        using var session = new Session(Visitor with { Day = DayOfDifficultTrack });
        Ways.ToGameRoom.Take(session);
        var player = new AdventurePlayer(session);
        player.Enter(level: 1, Game_Adventure_Type.difficult);
        // Kept from the first attempt, to show that the second one has the same number of bolts.
        int all = Registry.BoltsInLevel;
        // D stays down through the whole defeat, so duzu keeps running into danger until he is
        // dead.
        session.World.Input.Press(Key.D);
        session.Run(1.5f);
        session.Press(Key.Space, seconds: 0.1f);
        session.RunUntil(() => GameManager.Instance.player!.isDead, mostSeconds: 20);
        // Escape is pressed between death and result. The result must still appear, and the game
        // must not be left paused.
        session.Press(Key.Escape, seconds: 0.05f);
        session.RunUntil(() => Registry.AdventureGameWindow!.result_main.Active);
        session.World.Input.Release(Key.D);
        Assert.Equal(
            (false, false),
            (Registry.AdventureGameWindow!.isWinThisGame, PauseManager.IsGamePaused())
        );
        Assert.True(KorruSoundManager.Instance.isPaused);
        session.Run(Session.GlanceSeconds);
        GameManager.Instance.SetSavedScene("adventure_01", checkpointID: "a flag"); // duzu has passed a flag, so the back key asks before the player leaves
        session.Press(Key.Escape);
        session.Run(Session.GlanceSeconds);
        Assert.True(V_Gameing_Message.IsShown);
        // The first Escape brought up the question. The second may close only that, and the result
        // stays.
        session.Press(Key.Escape);
        session.Run(Session.GlanceSeconds);
        Assert.True(Registry.AdventureGameWindow!.result_main.Active && !V_Gameing_Message.IsShown);
        // Real time is used because the game's own clock can be slowed or stopped.
        float lost = session.World.Clock.RealNow;
        // Enter begins the new attempt, and the Escape right after it must not disturb that.
        session.Press(Key.Enter, seconds: 0.02f);
        session.Press(Key.Escape, seconds: 0.02f);
        player.AwaitLevel();
        // The fade is taken off the waiting time. With a fade of 0.5 seconds and a level that is
        // ready after 1.2, 0.7 remains, which is within the one second allowed.
        Assert.InRange(session.World.Clock.RealNow - lost - ScreenFade.Instance.currentFadeDuration, 0, 1);
        Assert.NotEqual(ScreenFade.FadeType.Out, ScreenFade.Instance.fadeType);
        var duzu = GameManager.Instance.player!;
        Assert.Equal((0, all, 3), (Registry.BoltsTaken, Registry.BoltsInLevel, duzu.hp!.current));
        // A place left of 4 shows that duzu stands near the beginning of the level again.
        Assert.True(duzu.Position.X < 4 && duzu.Object.ActiveInHierarchy, $"he is at {duzu.Position}");
        Assert.False(KorruSoundManager.Instance.isPaused);
        session.Run(1);
        Assert.False(PauseManager.IsGamePaused());

        session.Press(Key.Escape);
        session.Run(0.1f);
        Assert.Equal(0, session.World.Clock.Scale);
        // The button must set the clock going at once: no time passes between the tap and the
        // check.
        session.Tap("pause_chapter_btn");
        Assert.Equal(1, session.World.Clock.Scale);
        session.Press(Key.Escape);
        session.Run(0.1f);
        // Here Escape itself closes the pause that the Escape before it opened.
        session.Press(Key.Escape);
        session.Run(0.1f);
        Assert.Equal(1, session.World.Clock.Scale);
    }

    [Fact]
    public void Midnight_opens_the_next_level_even_while_the_player_looks_at_his_result()
    {
        using var session = new Session(Visitor with { Day = 1 });
        var player = new AdventurePlayer(session);
        player.GoHome();
        var last = RunBook.Of(Game_Adventure_Type.simple).First(static run => run.Level == 2);
        player.GoTo(last);
        player.Play(last);
        session.Skip(TimeSpan.FromDays(1));
        // The skipped day reaches the game only when it asks for the server's time, and the five
        // seconds after that leave room for the answer.
        MyHttpUtil.getServerTime();
        session.Run(5);
        session.Tap("next_chapter_btn");
        player.AwaitLevel();
        Assert.Equal(3, Registry.AdventureLevel!.Number);
    }

    [Fact]
    public void A_player_who_leaves_while_the_world_stands_still_comes_home()
    {
        using var session = new Session(Visitor with { Day = DayOfAllLevels });
        var player = new AdventurePlayer(session);
        player.GoHome();
        const int levelWithWeapon = 34;
        player.Enter(levelWithWeapon, Game_Adventure_Type.simple);
        session.Run(1);
        // Duzu is put right onto the weapon. Picking it up stops the clock, which is the moment
        // this test needs.
        GameManager.Instance.player!.SetPosition(
            KorruSceneManager.Instance.InLevel<WeaponUpgradePowerup>().First().Position
        );
        session.RunUntil(() => session.World.Clock.Scale == 0);
        // The way home must work while the scale is 0, so nothing on it may wait for game time.
        session.Tap("pause_btn");
        session.Tap("pause_go_home_btn");
        session.RunUntil(() => Entrance.HasArrived && session.Player.getCurMapId() == MapId.GameRoom);
    }

    [Fact]
    public void A_change_of_difficulty_while_a_page_turns_ends_on_the_right_page()
    {
        using var session = new Session(Visitor with { Day = DayOfAllLevels });
        Ways.ToGameRoom.Take(session);
        session.Talk(System_Name_All.game_jump);
        var pages = Registry.AdventureGameWindow!.helper;
        // Waits for each page to arrive before the next tap, and ends on page 1, far from the last
        // page.
        for (int page = 2; page >= 1; page--)
        {
            session.Tap("left_page_btn");
            session.RunUntil(() => pages.curIndex == page);
        }
        // TapAtOnce is used for both taps, so the change of difficulty arrives while the page is
        // still turning. The book must come to rest on page 3, not on the page that the first tap
        // was heading for.
        session.TapAtOnce(Registry.AdventureGameWindow.right_page__btn.Object);
        session.TapAtOnce(Registry.AdventureGameWindow.difficult_map__btn.Object);
        session.Run(1);
        const int lastPage = 3;
        Assert.Equal((lastPage, false), (pages.curIndex, pages.isPlay));
        session.Tap("UI_AdventureItem[44]/unlock_img"); // rows count from 0
        Assert.Equal(45, Registry.AdventureGameWindow.curSelectObj!.Number);
    }

    /// <summary>
    /// With 4 of 4 bolts, passing makes the difference between 2 stars and 3. Passing alone earns
    /// nothing, as 7 of 20 shows, while 3 of 4 still give one star. A map without bolts gives 0, so
    /// there must be no division by zero.
    /// </summary>
    [Theory]
    [InlineData(4, 4, true, 3)]
    [InlineData(4, 4, false, 2)]
    [InlineData(3, 4, true, 1)]
    [InlineData(7, 20, true, 0)]
    [InlineData(0, 0, true, 0)]
    public void The_stars_of_a_map_depend_on_its_collected_bolts(int got, int all, bool isPassed, int stars) =>
        Assert.Equal(stars, AdventureStars.Of(got, all, isPassed));
}
