using System.Numerics;
using Engine;

namespace Play;

public enum OddityKind
{
    /// <summary>Something changes for a few frames, and then looks as before.</summary>
    Blink,

    /// <summary>Something comes or goes without a fade, or its fade ends too early.</summary>
    Jump,
}

public sealed record Oddity(OddityKind Kind, int Frame, float Share, Box Area)
{
    public override string ToString() => $"{Kind} {Share:0}%";
}

/// <summary>Compares consecutive frames, cell by cell, and finds changes that don't look like motion.</summary>
public sealed class FrameJudge
{
    public const int Delay = 6;

    private const int Needed = Delay + 3,
        CellPixels = 4,
        Clear = 10, // of 255: the least change that is visible
        Faint = 4,
        Sharper = 3; // a jump is at least this many times as large as the changes just before and after it
    private const float LeastPercent = 1.5f;

    private readonly List<Glance> _last = [];
    private int _seen;

    /// <summary>To be called when the next frame shows something else than the last ones.</summary>
    public void Forget() => _last.Clear();

    /// <summary>Returns what is odd about an earlier frame; null if nothing is.</summary>
    public Oddity? Judge(Pixels frame)
    {
        _seen++;
        _last.Add(new(frame.Half().Half()));
        if (_last.Count < Needed)
            return null;
        if (_last.Count > Needed)
            _last.RemoveAt(0);
        return Find(OddityKind.Blink, Blinks) ?? Find(OddityKind.Jump, Jumps);
    }

    private Oddity? Find(OddityKind kind, Func<int, bool> isOdd)
    {
        var (width, height) = (_last[0].Width, _last[0].Height);
        int count = 0;
        Vector2 low = new(width, height),
            high = default;
        for (int cell = 0; cell < width * height; cell++)
        {
            if (!isOdd(cell))
                continue;
            count++;
            var at = new Vector2(cell % width, cell / width);
            (low, high) = (Vector2.Min(low, at), Vector2.Max(high, at + Vector2.One));
        }
        float percent = 100f * count / (width * height);
        return percent < LeastPercent
            ? null
            : new(kind, _seen - 1 - Delay, percent, new(low * CellPixels, high * CellPixels));
    }

    private bool Blinks(int cell)
    {
        if (Change(cell, earlier: 1, later: 2) < Clear)
            return false;
        for (int later = 3; later < Needed; later++)
            if (Change(cell, earlier: 1, later) <= Faint)
                return true;
        return false;
    }

    private bool Jumps(int cell)
    {
        int change = Change(cell, earlier: 1, later: 2);
        return change >= Clear
            && change
                >= Sharper * Math.Max(Change(cell, earlier: 0, later: 1), Change(cell, earlier: 2, later: 3));
    }

    private int Change(int cell, int earlier, int later) =>
        Math.Max(_last[earlier].Lacks(_last[later], cell), _last[later].Lacks(_last[earlier], cell));
}

/// <summary>A small copy of a frame.</summary>
internal sealed class Glance
{
    private const int Channels = 4;

    private readonly byte[] _colours,
        _low,
        _high;

    public Glance(Pixels small)
    {
        (Width, Height) = (small.Width, small.Height);
        _colours = small.Rgba.ToArray();
        (_low, _high) = ([.. _colours], [.. _colours]);
        int row = Width * Channels;
        for (int y = 1; y < Height - 1; y++)
        for (int i = y * row + Channels; i < (y + 1) * row - Channels; i++)
        for (int above = i - row; above <= i + row; above += row)
        for (int near = above - Channels; near <= above + Channels; near += Channels)
        {
            _low[i] = Math.Min(_low[i], _colours[near]);
            _high[i] = Math.Max(_high[i], _colours[near]);
        }
    }

    public int Width { get; }
    public int Height { get; }

    public int Lacks(Glance other, int cell)
    {
        int most = 0;
        for (int i = cell * Channels; i < cell * Channels + 3; i++)
            most = Math.Max(most, Math.Max(_low[i] - other._colours[i], other._colours[i] - _high[i]));
        return most;
    }
}
