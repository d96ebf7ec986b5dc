/*
 * Chooses moves for 2048 by looking one move ahead and enters them as real key presses or swipes.
 * PlayTheDay plays to 64, restarts the session to check that board and score survive, then plays
 * each remaining game to its end and compares the account's record with its own count. PlayUntil
 * is the loop beneath it: it rates the four ways on copies of the board's text, adds up points and
 * best number itself, and then has Go make the move.
 */
namespace EmberWilds.Rehearsal;

/// <summary>Plays 2048 in its window.</summary>
public sealed class NumberPlayer(Session session)
{
    /// <summary>
    /// The player tries to keep the highest number on the first of these fields, the next one on the second, and so on.
    /// </summary>
    private static readonly int[] Snake = [0, 1, 2, 3, 7, 6, 5, 4, 8, 9, 10, 11, 15, 14, 13, 12];

    /// <summary>
    /// Order decides ties, since MaxBy takes the first of equals. Swipes count y downwards, so Up
    /// is -1.
    /// </summary>
    private static readonly (MoveDirection Way, Key Key, Vector2 Swipe)[] Hands =
    [
        (MoveDirection.Left, Key.Left, new(-1, 0)),
        (MoveDirection.Up, Key.W, new(0, -1)),
        (MoveDirection.Right, Key.D, new(1, 0)),
        (MoveDirection.Down, Key.Down, new(0, 1)),
    ];

    /// <summary>Once the player has reached this number, he no longer thinks ahead.</summary>
    private const int Goal = 512;
    private const int Finger = 1,
        SwipesEvery = 5,
        MostCoins = 2048,
        HighestUnrankedScore = 5000;
    private const float SwipePixels = 120;

    private int _moves,
        _points;
    /// <summary>
    /// Looked up anew at each use, like the board below, because PlayTheDay restarts the session in
    /// between.
    /// </summary>
    private static Game2048Obj Record => Registry.Account.NumberGame;
    private static string Board => Registry.NumberGameWindow!.game2048Manager.GetMapData();
    private static bool IsOver => Registry.NumberGameWindow!.game2048Manager.state == GameState.GameOver;

    public int Best { get; private set; }

    public int Score { get; private set; }

    /// <summary>Plays the day's games.</summary>
    public void PlayTheDay()
    {
        const int FirstStop = 64;
        Open();
        // Stops in the middle of a game, so that there is a board and a score to lose in the
        // restart.
        PlayUntil(() => Best >= FirstStop);
        string before = Board;
        session.Restart();
        Open();
        Expect((before, _points), (Board, Record.curScore), "board and score after the restart");

        // Counts what must be left after each game: with two games left, the rounds expect 1 and
        // then 0.
        for (int left = Record.GamesLeft - 1; left >= 0; left--)
        {
            int coins = Purse.Held(Currency.Coins);
            PlayUntil(() => false);
            // The record and the coins are compared only once the message is up, and before it is
            // tapped away.
            session.RunUntil(() => V_Gameing_Message.IsShown);
            Score = Math.Max(Score, _points);
            // Coins grow by the points up to 2048: 1500 points bring 1500 coins, 3000 points bring
            // 2048.
            Expect(
                (left, 0, Score, coins + Math.Min(_points, MostCoins)),
                (Record.GamesLeft, Record.curScore, Record.curHighestScore, Purse.Held(Currency.Coins)),
                "games left, score, best score and coins"
            );
            session.Tap("btn_ok");
            _points = 0;
        }
        if (Best < Goal)
            throw session.Failure($"neither game has reached {Goal}; the best number was {Best}");
        if (Registry.NumberGameWindow!.game_main.Active)
            throw session.Failure("the day's last game is over, and the window stays");
        if (Score > HighestUnrankedScore)
            Expect(Score, RankedScore(), "score in the ranking");
    }

    private void Open()
    {
        Ways.ToGameRoom.Take(session);
        session.Talk(System_Name_All.game_2048);
        session.Run(Session.GlanceSeconds);
    }

    /// <summary>
    /// Gives 0 if the player isn't among the rows of the answer, which then fails the comparison
    /// with his score.
    /// </summary>
    private int RankedScore() =>
        session
            .AwaitReply(tell => MyHttpUtil.getRank(tell, "game_2048", places: 50))
            .List<RankDataForOnePlayer>("rank")
            .Find(row => row.userid == Registry.UserId)
            ?.rankValue
        ?? 0;

    /// <summary>
    /// Callers pass tuples, which are equal only if each of their parts is, so one call checks
    /// several values.
    /// </summary>
    private void Expect<T>(T expected, T found, string what)
    {
        if (!Equals(expected, found))
            throw session.Failure($"{what}: {found} instead of {expected}");
    }

    private void PlayUntil(Func<bool> isSo)
    {
        while (!isSo() && !IsOver)
        {
            string before = Board;
            // A way that moves nothing gets -1 and loses to each way that does. From 512 on, the
            // others all get 0, so the first possible one in Hands is taken.
            var hand = Hands.MaxBy(hand =>
                After(before, hand.Way) is not { } next ? -1
                : Best < Goal ? Promise(next)
                : 0
            );
            var next = NumberBoard.Read(before);
            // A merge scores the number on its step. The move is made on a copy here, so points
            // and best number don't come from the game under test.
            _points += next.Move(hand.Way).Where(step => step.IsMerge).Sum(step => step.Number);
            Best = Math.Max(Best, Enumerable.Range(0, NumberBoard.Fields).Max(field => next[field]));
            Go(hand.Key, hand.Swipe);
            if (Board == before)
                throw session.Failure($"the board doesn't take a move: {before}");
        }
    }

    /// <summary>
    /// Averages the best follow-up over each empty field that could receive a 2. A move that slides
    /// or merges leaves a field empty, so there is something to average.
    /// </summary>
    private static double Promise(string board)
    {
        string[] fields = board.Split('|');
        return Enumerable
            .Range(0, NumberBoard.Fields)
            .Where(field => fields[field] == "0")
            .Average(field => Next(string.Join('|', [.. fields[..field], "2", .. fields[(field + 1)..]])));
    }

    /// <summary>
    /// A board without a further move counts 0, the worst result.
    /// </summary>
    private static double Next(string board) =>
        Hands.Max(hand => After(board, hand.Way) is { } next ? Weight(next) : 0);

    private static string? After(string board, MoveDirection way)
    {
        var next = NumberBoard.Read(board);
        return next.Move(way).Count > 0 ? next.GetMapData() : null;
    }

    /// <summary>
    /// Each place on the snake counts half of the one before: 4 on field 0 and 2 on field 1 give 4
    /// + 1 = 5.
    /// </summary>
    private static double Weight(string board)
    {
        var numbers = NumberBoard.Read(board);
        return Snake.Select((field, place) => numbers[field] * Math.Pow(2, -place)).Sum();
    }

    private void Go(Key key, Vector2 swipe)
    {
        // Moves 5, 10, 15 and so on are swipes, so both kinds of input are used in a game.
        if (++_moves % SwipesEvery != 0)
        {
            session.Press(key);
            return;
        }
        var middle = session.World.Camera.Screen / 2;
        session.World.Input.Touch(Finger, middle);
        // Gives the touch a frame of its own before the finger moves and lifts.
        session.Frame();
        session.World.Input.Drag(Finger, middle + swipe * SwipePixels);
        session.World.Input.Lift(Finger);
        session.Frame();
    }
}
