/*
 * Plays the number game in a full session and checks the account's record: one test plays a whole
 * day, the other lets a new day begin in the middle of a game. The saved board must be in place
 * before the machine is opened.
 */
using EmberWilds.Rehearsal;
using Engine;

namespace EmberWilds.Tests;

public class NumberGameTests
{
    private static Game2048Obj Record => Registry.Account.NumberGame;

    [Fact]
    public void A_player_who_has_reached_512_and_lost_is_paid_once()
    {
        using var session = new Session(Ways.ArcadeVisitor);
        new NumberPlayer(session).PlayTheDay();
    }

    [Fact]
    public void At_midnight_a_new_game_replaces_the_one_that_is_being_played()
    {
        using var session = new Session(Ways.ArcadeVisitor);
        Record.GamesLeft = 1;
        SaveUtil.saveGame2048MapData("512|512|0|0|0|0|0|0|0|0|0|0|0|0|0|0|");
        Ways.ToGameRoom.Take(session);
        session.Talk(System_Name_All.game_2048);
        session.Run(Session.GlanceSeconds);
        // The two 512s lie side by side in one row, so a single move to the left merges them for
        // 1024 points.
        session.Press(Key.Left);
        Assert.Equal((1024, 1), (Record.curScore, Record.GamesLeft));

        Registry.Account.BeginDay();
        session.Run(Session.GlanceSeconds);
        // The new day resets the score and the games left but keeps the highest score.
        Assert.Equal(
            (0, Game2048Obj.GamesADay, 1024),
            (Record.curScore, Record.GamesLeft, Record.curHighestScore)
        );
        var board = NumberBoard.Read(Registry.NumberGameWindow!.game2048Manager.GetMapData());
        // A new game starts with two tiles, so the old one, with its 1024, is gone from the
        // window.
        Assert.Equal(NumberBoard.Fields - 2, board.EmptyTiles().Count);
        Assert.Equal("", SaveUtil.loadGame2048MapData());
    }
}
