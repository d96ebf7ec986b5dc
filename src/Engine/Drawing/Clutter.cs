namespace Engine;

/// <summary>Knows where on the screen many decorations lie over one another, such as sparks, smoke and numbers.</summary>
public sealed class Clutter(Camera camera, Clock clock)
{
    private const int Columns = 16,
        Rows = 9;
    private const float CellPixels = 80;

    /// <summary>Decorations are counted in squares of three by three cells.</summary>
    private const float SquarePixels = 9 * CellPixels * CellPixels;

    /// <summary>A place with fewer decorations than the first number isn't cluttered at all; with the second, it is full.</summary>
    private const float Few = 0.75f,
        Many = 2.5f;

    private const float SettleSeconds = 0.15f;

    private readonly float[] _drawn = new float[Columns * Rows],
        _depths = new float[Columns * Rows];
    private float _settledAt;
    private bool _isMinded;

    /// <summary>Asks the game whether it clears up clutter now. If not, no place is cluttered.</summary>
    public Func<bool> IsMinded { get; set; } = static () => true;

    /// <summary>Notes a decoration that is drawn now.</summary>
    /// <param name="at">In the world.</param>
    /// <param name="pixels">The area that it covers, on a screen that is 720 pixels high.</param>
    public void Add(Vector2 at, float pixels)
    {
        var cell = CellOf(at) + new Vector2(0.5f);
        if (cell.X >= 0 && cell.X < Columns && cell.Y >= 0 && cell.Y < Rows)
            _drawn[(int)cell.Y * Columns + (int)cell.X] += Math.Min(pixels, SquarePixels) / SquarePixels;
    }

    /// <summary>Returns 0 where decorations hide nothing, and up to 1 where they hide nearly everything.</summary>
    /// <param name="at">In the world.</param>
    public float At(Vector2 at) => _isMinded ? Math.Clamp((DepthAt(at) - Few) / (Many - Few), 0, 1) : 0;

    /// <summary>Returns how many decorations lie over one another.</summary>
    private float DepthAt(Vector2 at)
    {
        var cell = Vector2.Clamp(CellOf(at), default, new(Columns - 1, Rows - 1));
        int x = Math.Min((int)cell.X, Columns - 2),
            y = Math.Min((int)cell.Y, Rows - 2),
            first = y * Columns + x;
        return float.Lerp(
            float.Lerp(_depths[first], _depths[first + 1], cell.X - x),
            float.Lerp(_depths[first + Columns], _depths[first + Columns + 1], cell.X - x),
            cell.Y - y
        );
    }

    /// <summary>Takes in what was noted since the last call. Call this before a frame is drawn.</summary>
    public void Settle()
    {
        _isMinded = IsMinded();
        float old = MathF.Exp(-(clock.RealNow - _settledAt) / SettleSeconds);
        _settledAt = clock.RealNow;
        for (int y = 0; y < Rows; y++)
        for (int x = 0; x < Columns; x++)
        {
            ref float depth = ref _depths[y * Columns + x];
            depth = float.Lerp(DrawnAround(x, y), depth, old);
        }
        Array.Clear(_drawn);
    }

    private float DrawnAround(int x, int y)
    {
        float sum = 0;
        for (int row = Math.Max(0, y - 1); row <= Math.Min(Rows - 1, y + 1); row++)
        for (int column = Math.Max(0, x - 1); column <= Math.Min(Columns - 1, x + 1); column++)
            sum += _drawn[row * Columns + column];
        return sum;
    }

    /// <summary>Returns the place of a point among the middles of the cells.</summary>
    private Vector2 CellOf(Vector2 at) =>
        ((at - camera.Position) / camera.HalfSize * 0.5f + new Vector2(0.5f)) * new Vector2(Columns, Rows)
        - new Vector2(0.5f);
}
