/*
 * Plays the jewel game through its window with a JewelPlayer that swaps, flicks or presses keys,
 * and compares the day's record with the moves made. A test that needs a known board saves its
 * text before Open, because the window loads it then. Window, GribManager.Instance and
 * JewelController.Instance are shared by the whole game, so they are used only after the session
 * has opened the game. A move goes on for some time after the input, so tests either await rest or
 * act on purpose while jewels still move.
 */
using EmberWilds.Rehearsal;
using Engine;

namespace EmberWilds.Tests;

public class JewelGameTests
{
    private static V_Game_Jewel_UI Window => Registry.JewelGameWindow!;
    private static GameJewelObj Record => Registry.Account.JewelGame;

    [Fact]
    public void A_player_plays_all_steps_of_the_day()
    {
        using var session = new Session(Ways.ArcadeVisitor);
        var player = new JewelPlayer(session);
        player.PlayTheDay();
        // The boards are random, so the score is checked against a range; the reported score must
        // still match it exactly.
        Assert.InRange(player.Score, 750, 2400);
        Assert.Equal((0, player.Score), (Record.MovesLeft, Record.ReportedScore));
    }

    [Fact]
    public void Two_magic_jewels_clear_the_board_and_each_jewel_counts_once()
    {
        using var session = new Session(Ways.ArcadeVisitor);
        // 88 is a magic jewel, and the other numbers are ten times the jewel's kind
        SaveUtil.saveGameJewelMapData(
            "88|88|10|20|30|10|20|30|40|0|20|30|40|0|10|30|40|0|10|20|40|0|10|20|30|"
        );
        var player = new JewelPlayer(session);
        player.Open();
        // The jewels come in the order of the saved fields, so the first two are the two 88s.
        player.Swap(GribManager.Instance.Board.Jewels.First(), GribManager.Instance.Board.Jewels.ElementAt(1));
        session.Run(0.5f);
        // 25 jewels at 5 points make 125. A jewel that both magic jewels counted would push the
        // score above that.
        const int jewels = 25,
            pointsOfEach = 5;
        Assert.Equal((jewels * pointsOfEach, GameJewelObj.MovesADay - 1), (Record.curScore, Record.MovesLeft));
        // Back comes half a second after the swap, before the board has settled, and must leave
        // the window open. After AwaitRest the same call closes it.
        session.Back();
        Assert.True(Window.game_main.Active);

        // The day changes in the middle of the move. What is left of that move must add no points
        // to the new day and take no step from it.
        Registry.Account.BeginDay();
        player.AwaitRest();
        Assert.Equal((0, GameJewelObj.MovesADay), (Record.curScore, Record.MovesLeft));
        session.Back();
        Assert.False(Window.game_main.Active);
    }

    [Fact]
    public void A_flick_moves_a_jewel_on_a_screen_of_another_size_too()
    {
        using var session = new Session(Ways.ArcadeVisitor);
        var player = new JewelPlayer(session);
        player.Open();
        // The size changes after the window has opened, so the flick only hits its jewel if places
        // on the screen are worked out anew.
        session.Resize(new(1024, 768));
        var (jewel, with) = GribManager.Instance.Board.FindMove()!.Value;
        player.Flick(jewel, with);
        Assert.Equal(GameJewelObj.MovesADay - 1, Record.MovesLeft);
    }

    [Fact]
    public void Keys_play_the_board_and_its_last_step_ends_the_day()
    {
        using var session = new Session(Ways.ArcadeVisitor);
        SaveUtil.saveGameJewelMapData(
            "10|40|30|20|0|10|30|20|30|0|20|10|40|0|20|40|30|20|40|30|30|40|30|20|40|"
        );
        var player = new JewelPlayer(session);
        player.Open();
        // The record is changed after Open, so that the one swap below is the last of the day.
        Record.MovesLeft = 1;
        var board = GribManager.Instance.Board;
        // The first key shows the frame, two lead it up, Space takes the jewel there, and the last key swaps it
        foreach (var key in (Key[])[Key.Left, Key.Up, Key.Up, Key.Space, Key.Down])
        {
            // Checked before each key, so the note about the day's end can't show up ahead of the
            // last swap. The swap is at (2, 4) and (2, 3): it brings a 0 up beside the two 0s at
            // the top of the first two columns.
            Assert.False(Window.day_over.Active);
            session.Press(key, seconds: 0.05f);
            session.Run(0.05f);
        }
        Assert.Equal(0, Record.MovesLeft);
        player.AwaitRest();
        Assert.True(Window.day_over.Active);
        // After the last step, six idle seconds must leave each jewel upright.
        session.Run(6);
        Assert.All(board.Jewels, jewel => Assert.Equal(0, JewelSpawner.Instance[jewel].anim.LocalAngle));
        Registry.Account.BeginDay();
        Assert.False(Window.day_over.Active);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_swipe_that_comes_a_little_early_counts_as_the_next_swap(bool rests)
    {
        using var session = new Session(Ways.ArcadeVisitor);
        var player = new JewelPlayer(session);
        player.Open();
        var (jewel, with) = GribManager.Instance.Board.FindMove()!.Value;
        player.Flick(jewel, with);
        // Stops in the short time when the board looks finished but the controller doesn't take
        // moves yet. The assertion below makes sure that the test really hits this gap.
        session.RunUntil(LooksReady);
        Assert.False(JewelController.Instance.TakesMoves);
        (jewel, with) = GribManager.Instance.Board.FindMove()!.Value;
        // One case hands Swap the condition that the controller takes moves again, and the other
        // flicks at once. Both have to cost a second step.
        if (rests)
            player.Swap(jewel, with, () => JewelController.Instance.TakesMoves);
        else
            player.Flick(jewel, with);
        session.RunUntil(() => Record.MovesLeft == GameJewelObj.MovesADay - 2);

        static bool LooksReady() =>
            GribManager.Instance.Board is { IsFull: true, HasLine: false } board
            && board.Jewels.All(jewel => JewelSpawner.Instance[jewel].IsInPlace);
    }

    [Theory]
    // The first four numbers are the rows of the swapped jewels, which are all in one column
    [InlineData(4, 3, 0, 1, 2)]
    [InlineData(0, 1, 4, 3, 1)]
    public void A_swap_waits_while_other_jewels_break_and_is_dropped_if_its_own_jewels_fall(
        int row,
        int beside,
        int laterRow,
        int laterBeside,
        int stepsPaid
    )
    {
        using var session = new Session(Ways.ArcadeVisitor);
        SaveUtil.saveGameJewelMapData(
            "10|40|30|20|0|10|30|20|30|0|20|10|40|0|20|40|30|20|40|30|30|40|30|20|40|"
        );
        var player = new JewelPlayer(session);
        player.Open();
        var board = GribManager.Instance.Board;
        // The first row swaps at the top, where three 0s break with nothing above them; the jewels
        // at y 0 and y 1 stay put, so the held swap follows and two steps are paid. The second row
        // swaps at the bottom, where three 1s break. The whole column falls, with the jewels of
        // the held swap in it, and only one step is paid.
        player.Flick(board[2, row]!, board[2, beside]!);
        player.Flick(board[2, laterRow]!, board[2, laterBeside]!);
        // The held swap can start only when the first has settled. The short run before each
        // AwaitRest gives a swap time to begin, and the second round covers the held one.
        session.Run(0.3f);
        player.AwaitRest();
        session.Run(0.3f);
        player.AwaitRest();
        Assert.Equal(GameJewelObj.MovesADay - stepsPaid, Record.MovesLeft);
    }

    [Fact]
    public void The_jewel_board_is_saved_even_if_the_help_closes_while_jewels_fall()
    {
        using var session = new Session(Ways.ArcadeVisitor);
        var player = new JewelPlayer(session);
        player.Open();
        var (jewel, with) = GribManager.Instance.Board.FindMove()!.Value;
        player.Flick(jewel, with);
        // The help opens and closes while the flicked jewels are still on their way, and the board
        // must be saved once it takes moves again.
        session.Tap(Window.help_btn);
        session.Back();
        session.RunUntil(() => JewelController.Instance.TakesMoves);
        Assert.Equal(GribManager.Instance.Board.Text, SaveUtil.loadGameJewelMapData());
    }

    [Fact]
    public void On_a_map_with_layers_the_player_can_bring_the_star_down()
    {
        using var session = new Session(Ways.ArcadeVisitor);
        var player = new JewelPlayer(session);
        Ways.ToGameRoom.Take(session);
        Window.OpenGame();
        var map = GribManager.Instance.Map;
        // 2 and 3 are layers, 15 is a plain cell under ice, and 14 one under a lock
        (map[1, 4], map[2, 4], map[0, 0], map[4, 1]) = (2, 3, 15, 14);
        session.Run(Session.GlanceSeconds);
        player.AwaitRest();
        // The star is null both before it appears and after it has come down. This flag tells the
        // two apart, or the loop would end before the first step.
        bool hasStar = false;
        Jewel? Star() => GribManager.Instance.Board.JewelStar;
        while (Record.MovesLeft > 0 && !(hasStar && Star() == null))
        {
            player.Step(drags: true);
            hasStar |= Star() != null;
        }
        Assert.True(hasStar && Star() == null, GribManager.Instance.Board.Text);
    }
}
