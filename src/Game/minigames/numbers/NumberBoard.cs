using System.Globalization;

namespace EmberWilds;

public enum MoveDirection
{
    Right,
    Left,
    Up,
    Down,
}

/// <summary>A step of a move: a tile slides on by one field, or merges with its neighbour.</summary>
/// <param name="Number">The number in the field after the step.</param>
public readonly record struct NumberStep(int From, int To, int Number, bool IsMerge);

/// <summary>The rules of 2048. The fields are numbered row by row from the upper left; an empty one is 0.</summary>
public sealed class NumberBoard
{
    public const int Side = 4;

    public const int Fields = Side * Side;

    /// <summary>One new tile out of this many is a 4.</summary>
    private const int FoursAreOneIn = 10;

    /// <summary>The four lines for each direction, each from the field at which its tiles arrive.</summary>
    private static readonly int[][][] Lines =
    [
        [.. Range.Select(row => Line(i => row * Side + Side - 1 - i))],
        [.. Range.Select(row => Line(i => row * Side + i))],
        [.. Range.Select(column => Line(i => i * Side + column))],
        [.. Range.Select(column => Line(i => (Side - 1 - i) * Side + column))],
    ];

    private readonly int[] _numbers = new int[Fields];
    private readonly bool[] mergedThisTurn = new bool[Fields];

    public int this[int field] => _numbers[field];

    private static IEnumerable<int> Range => Enumerable.Range(0, Side);

    private static int[] Line(Func<int, int> field) => [.. Range.Select(field)];

    public static int[][] LinesTowards(MoveDirection way) => Lines[(int)way];

    /// <summary>Reads a saved board. A text that can't be one gives an empty board.</summary>
    public static NumberBoard Read(string saved)
    {
        var board = new NumberBoard();
        string[] fields = saved.Split('|');
        if (fields.Length < Fields)
            return board;
        for (int i = 0; i < Fields; i++)
        {
            bool isNumber = int.TryParse(
                fields[i],
                NumberStyles.None,
                CultureInfo.InvariantCulture,
                out int number
            );
            if (!isNumber || number == 1 || (number & (number - 1)) != 0)
                return new();
            board._numbers[i] = number;
        }
        return board;
    }

    public string GetMapData() => string.Concat(_numbers.Select(number => $"{number}|"));

    public void ResetMergedFlags() => Array.Clear(mergedThisTurn);

    /// <summary>
    /// Returns the next step in a line of fields; null when nothing can move. The line begins where the tiles arrive.
    /// </summary>
    public NumberStep? Step(int[] line)
    {
        for (int i = 1; i < Side; i++)
        {
            int to = line[i - 1],
                from = line[i],
                number = _numbers[from];
            if (number == 0)
                continue;
            bool merges = _numbers[to] == number && !mergedThisTurn[to] && !mergedThisTurn[from];
            if (_numbers[to] != 0 && !merges)
                continue;
            (_numbers[to], _numbers[from]) = (merges ? 2 * number : number, 0);
            mergedThisTurn[to] |= merges;
            return new(from, to, _numbers[to], merges);
        }
        return null;
    }

    /// <summary>Moves all tiles one way, and returns their steps; none when no tile can go that way.</summary>
    public List<NumberStep> Move(MoveDirection way)
    {
        ResetMergedFlags();
        var steps = new List<NumberStep>();
        foreach (int[] line in LinesTowards(way))
            while (Step(line) is { } step)
                steps.Add(step);
        return steps;
    }

    public List<int> EmptyTiles() => [.. Enumerable.Range(0, Fields).Where(field => _numbers[field] == 0)];

    /// <summary>Puts a 2, or seldom a 4, on an empty field, and returns the field's number; null on a full board.</summary>
    public int? Generate(Chance chance)
    {
        var empty = EmptyTiles();
        if (empty.Count == 0)
            return null;
        int field = chance.Pick(empty);
        _numbers[field] = chance.Range(0, FoursAreOneIn) == 0 ? 4 : 2;
        return field;
    }

    public bool CanMove() =>
        Array.IndexOf(_numbers, 0) >= 0
        || Lines[(int)MoveDirection.Left].Concat(Lines[(int)MoveDirection.Up]).Any(HasTwins);

    private bool HasTwins(int[] line) =>
        Enumerable.Range(1, Side - 1).Any(i => _numbers[line[i]] == _numbers[line[i - 1]]);
}
