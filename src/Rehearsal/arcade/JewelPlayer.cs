/*
 * Plays moves by touch and checks the game after each one. Open leads to the window and waits for
 * a resting board; Step then finds a move, makes it, and waits for rest again. PlayTheDay repeats
 * this until no moves are left, and ComeBack checks that board and score outlast a closed window
 * or a restart. A broken expectation ends the run with a session failure.
 */
namespace EmberWilds.Rehearsal;

/// <summary>Plays the jewel game in its window.</summary>
public sealed class JewelPlayer(Session session)
{
    private const int Finger = 1,
        Jewels = JewelBoard.Side * JewelBoard.Side,
        PointsOfAJewel = 5,
        StepsLeftAtBreak = 25,
        StepsLeftAtRestart = 10;
    private const float MostSeconds = 30;
    private static GameJewelObj Record => Registry.Account.JewelGame;
    private static JewelBoard Board => GribManager.Instance.Board;
    private static JewelController Controller => JewelController.Instance;

    public int Score => Record.curScore;

    /// <summary>Half way through, the window is closed and opened again. Later the game is restarted.</summary>
    public void PlayTheDay()
    {
        Open();
        // Keeps its own count beside the game's, so a move that costs nothing or too much is
        // noticed at once. Even counts are dragged, odd ones tapped.
        for (int steps = Record.MovesLeft; steps > 0; steps--)
        {
            if (steps is StepsLeftAtBreak or StepsLeftAtRestart)
                ComeBack(restart: steps == StepsLeftAtRestart);
            Step(drags: steps % 2 == 0);
            if (Record.MovesLeft != steps - 1)
                throw session.Failure($"after a move, {Record.MovesLeft} moves are left, not {steps - 1}");
        }
    }

    public void Open()
    {
        Ways.ToGameRoom.Take(session);
        session.Talk(System_Name_All.game_clear_three);
        session.Run(Session.GlanceSeconds);
        AwaitRest();
    }

    private void ComeBack(bool restart)
    {
        // Text and score are taken as values before leaving, to be compared after the window is
        // open again.
        var before = (Board.Text, Score);
        if (restart)
            session.Restart();
        else
            session.Tap(Registry.JewelGameWindow!.close_btn);
        if (Registry.JewelGameWindow!.game_main.Active)
            throw session.Failure("the window doesn't close");
        Open();
        if ((Board.Text, Score) != before)
            throw session.Failure($"board and score were {before}, and are {(Board.Text, Score)}");
    }

    public void Step(bool drags)
    {
        int score = Score;
        string before = Board.Text;
        var (jewel, with) = Board.FindMove() ?? throw session.Failure($"the board has no move: {before}");
        if (drags)
            Swap(jewel, with);
        else
        {
            Tap(jewel);
            Tap(with);
        }
        // Must come before AwaitRest: a board that still takes moves right after the input hasn't
        // accepted this one, while after the wait it takes moves in either case.
        if (Controller.TakesMoves)
            throw session.Failure($"the board ignored a move: {before}");
        AwaitRest();
        // A gain of 15 passes, as three jewels at 5 points; 0 or 7 fails.
        if (Score <= score || (Score - score) % PointsOfAJewel != 0)
            throw session.Failure($"a move has brought {Score - score} points");
    }

    /// <summary>
    /// Waits until the board takes moves and the window can close, then checks the resting board.
    /// The first flaw found is reported together with the board's text. The saved board is compared
    /// only if one is saved.
    /// </summary>
    public void AwaitRest()
    {
        session.RunUntil(
            () => Controller.TakesMoves && Registry.JewelGameWindow!.canClose,
            MostSeconds,
            "the board comes to rest"
        );
        string? flaw =
            Board.Jewels.Count() != Jewels ? "a place is empty"
            : Board.Jewels.Any(jewel => PlaceOf(jewel) != JewelSpawner.PlaceOf(jewel.JewelPosition))
                ? "a jewel lies beside its place"
            : JewelSpawner.Instance.JewelParent.Children.Count != Jewels ? "something else lies on the board"
            : Board.HasLine ? "a line is left"
            : Board.FindMove() == null ? "there is no move"
            : SaveUtil.loadGameJewelMapData() is { Length: > 0 } saved && saved != Board.Text
                ? "another board is saved"
            : null;
        if (flaw != null)
            throw session.Failure($"{flaw}: {Board.Text}");
    }

    private static Vector2 PlaceOf(Jewel jewel) => JewelSpawner.Instance[jewel].Object.LocalPosition;

    private Vector2 PixelOf(Jewel jewel) =>
        session.World.Interface.ToPixel(JewelSpawner.Instance[jewel].Object.Position);

    private void Tap(Jewel jewel) => session.TapAt(PixelOf(jewel));

    /// <summary>
    /// Runs a frame after each of touch, drag and lift, so the game meets them one at a time. With
    /// waitFor, the finger stays down until the condition holds, and only then is the target's
    /// position read.
    /// </summary>
    public void Swap(Jewel jewel, Jewel with, Func<bool>? waitFor = null)
    {
        session.World.Input.Touch(Finger, PixelOf(jewel));
        session.Frame();
        if (waitFor != null)
            session.RunUntil(waitFor);
        session.World.Input.Drag(Finger, PixelOf(with));
        session.Frame();
        session.World.Input.Lift(Finger);
        session.Frame();
    }

    /// <summary>
    /// Drag and lift fall into the same frame, and the finger goes twice the distance: from 100
    /// with the neighbour at 150, it ends at 200.
    /// </summary>
    public void Flick(Jewel jewel, Jewel with)
    {
        var from = PixelOf(jewel);
        session.World.Input.Touch(Finger, from);
        session.Frame();
        session.World.Input.Drag(Finger, from + 2 * (PixelOf(with) - from));
        session.World.Input.Lift(Finger);
        session.Frame();
    }
}
