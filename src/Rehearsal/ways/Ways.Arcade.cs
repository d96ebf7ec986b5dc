/*
 * Lists the ways to the windows of the arcade machines. Each way travels to the game room and
 * talks to a machine; those into a game go on through its start buttons. Way.Walk takes the steps
 * in order and then waits for the layout. The "passed" pages are reached by calling the game's own
 * methods, not by playing.
 */
using EmberWilds.KorruEngine;
using static EmberWilds.System_Name_All;

namespace EmberWilds.Rehearsal;

public static partial class Ways
{
    public static readonly Account ArcadeVisitor = Account.Mid with { Level = Consts.SpaceGameOpensAt };

    /// <summary>
    /// Each read builds the ways anew.
    /// </summary>
    private static Way[] Arcade =>
        [
            InGameRoom("game_2048", game_2048),
            InGameRoom("jewels", game_clear_three),
            InGameRoom("space_enter", game_airPlane),
            new(
                "space_fight",
                ToGameRoom,
                Step.Talk(System_Name_All.game_airPlane),
                "enter_btn_1",
                "game_pause_btn"
            )
            {
                Account = ArcadeVisitor,
                ClosingIsntTried = true,
            },
            new(
                "space_fight",
                ToGameRoom,
                Step.Talk(System_Name_All.game_airPlane),
                "enter_btn_1",
                new Step(session => session.RunUntil(() => Registry.SpaceGameWindow != null)),
                Step.Call(PassTheShooter)
            )
            {
                // Two ways lead to the same layout, so the page keeps their names apart:
                // "space_fight" and "space_fight.passed".
                Page = "passed",
                Account = ArcadeVisitor,
                ClosingIsntTried = true,
            },
            InGameRoom("adventure", game_jump),
            InAdventure("adventure", "pause_btn") with
            {
                Page = "pause",
                CloseKey = "pause_go_home_btn",
            },
            new(
                "adventure",
                ToGameRoom,
                Step.Talk(System_Name_All.game_jump),
                "UI_AdventureItem[0]/unlock_img"
            )
            {
                Page = "level",
                Account = ArcadeVisitor,
                ClosingIsntTried = true,
            },
            InAdventure(
                "adventure",
                Step.Call(PassTheLevel),
                new Step(session => session.Run(seconds: 1.5f))
            ) with
            {
                Page = "passed",
                CloseKey = "go_home_btn",
            },
            InAdventure("adventure_hud"),
            InAdventure("adventure_talk", new Step(ReadSign)),
        ];

    /// <summary>
    /// The extra steps run after the level has been entered. Since closing isn't tried,
    /// SharesItsGame is false for these ways.
    /// </summary>
    private static Way InAdventure(string layout, params Step[] steps) =>
        new(
            layout,
            [
                ToGameRoom,
                Step.Talk(System_Name_All.game_jump),
                "UI_AdventureItem[0]/unlock_img",
                "enter_map_btn",
                .. steps,
            ]
        )
        {
            Account = ArcadeVisitor,
            ClosingIsntTried = true,
        };

    /// <summary>
    /// Needs the game window to exist, which is why the way waits for it one step earlier.
    /// </summary>
    private static void PassTheShooter()
    {
        SpaceShooter.PlaneGameManager.Instance!.mainController.GameTest();
        Registry.SpaceGameWindow!.curScore = 8600;
        Registry.SpaceGameWindow!.GamePass();
    }

    /// <summary>
    /// Leaves one bolt untaken: of 10 in the level, 9 count as taken when the result opens.
    /// </summary>
    private static void PassTheLevel()
    {
        Registry.BoltsTaken = Registry.BoltsInLevel - 1;
        Registry.AdventureGameWindow!.onOpenResultPanel(isWon: true);
    }

    private static void ReadSign(Session session)
    {
        const float SignX = 5.5f;
        // Until the scene has loaded there may be no player whose position could be read below.
        session.RunUntil(() =>
            GameManager.Instance.player != null && !KorruSceneManager.Instance.isLoadingNewScene
        );
        session.World.Input.Press(Key.D);
        session.RunUntil(() => GameManager.Instance.player!.Position.X > SignX);
        // D stays down during the whole walk and must be lifted here, or the player would go on
        // past the sign.
        session.World.Input.Release(Key.D);
        session.Press(Key.W);
    }

    /// <summary>
    /// Keeps the defaults for closing and needs, so these ways can share a game, unlike those that
    /// enter one.
    /// </summary>
    private static Way InGameRoom(string layout, System_Name_All machine) =>
        new(layout, ToGameRoom, Step.Talk(machine)) { Account = ArcadeVisitor };

    public static Step ToGameRoom => Travel(MapId.GameRoom);
}
