/*
 * Moves monsters and bullets among fixed boxes and counts the pairs that begin or cease to touch.
 * The constructor places them all from a fixed seed; each Step moves the bodies, rebuilds the cell
 * lists and compares the touching pairs with those of the step before. A body's index tells its
 * kind, and since _speed leaves out the boxes, its length is the index of the first box.
 */
using System.Numerics;
using Engine;

namespace Bench;

/// <summary>The contacts of a fight in their simplest form, with arrays and a uniform grid.</summary>
public sealed class BareGrid
{
    private const int Width = 30,
        Height = 20,
        Boxes = 200;

    /// <summary>The size of the grid in cells.</summary>
    private const int Columns = Width + 3,
        Rows = Height + 3;
    private const float MonsterRadius = 0.25f,
        BulletRadius = 0.08f,
        HalfBox = 0.3f,
        MonsterSpeed = 1.5f,
        BulletSpeed = 11;

    // First the monsters, then the bullets, then the boxes
    private readonly Vector2[] _at,
        _speed;
    private readonly int _monsters;
    private readonly int[] _next,
        _heads = new int[Columns * Rows];
    private HashSet<int> _now = [],
        _before = [];

    public int Enters { get; private set; }
    public int Exits { get; private set; }

    public BareGrid(int monsters, int bullets)
    {
        var random = new Random(5);
        _monsters = monsters;
        _at = new Vector2[monsters + bullets + Boxes];
        _speed = new Vector2[monsters + bullets];
        _next = new int[_at.Length];
        for (int i = 0; i < _at.Length; i++)
            _at[i] = new(random.NextSingle() * Width, random.NextSingle() * Height);
        for (int i = 0; i < _speed.Length; i++)
        {
            var (sin, cos) = MathF.SinCos(random.NextSingle() * MathF.Tau);
            _speed[i] = new Vector2(cos, sin) * (i < monsters ? MonsterSpeed : BulletSpeed);
        }
    }

    public void Step()
    {
        Move();
        Array.Fill(_heads, -1);
        // Ascending order matters: each index goes to the head, so a list runs from high to low
        // and FindPairs can stop at the first index that is too small.
        for (int i = 0; i < _at.Length; i++)
        {
            ref int head = ref _heads[Cell(_at[i])];
            (_next[i], head) = (head, i);
        }
        (_now, _before) = (_before, _now);
        _now.Clear();
        for (int i = 0; i < _speed.Length; i++)
            FindPairs(i);
        foreach (int pair in _before)
            if (!_now.Contains(pair))
                Exits++;
    }

    private void Move()
    {
        for (int i = 0; i < _speed.Length; i++)
        {
            var at = _at[i] += _speed[i] * Clock.StepSeconds;
            if (at.X is < 0 or > Width)
                _speed[i].X = -_speed[i].X;
            if (at.Y is < 0 or > Height)
                _speed[i].Y = -_speed[i].Y;
        }
    }

    private void FindPairs(int mover)
    {
        // Monsters look for bullets and boxes, bullets only for boxes, so a pair is found once.
        // Nine cells suffice, since a cell is 1 wide and the longest reach is 0.25 + 0.3 = 0.55.
        int middle = Cell(_at[mover]),
            firstOfOtherKind = mover < _monsters ? _monsters : _speed.Length;
        for (int row = middle - Columns; row <= middle + Columns; row += Columns)
        for (int cell = row - 1; cell <= row + 1; cell++)
        for (int other = _heads[cell]; other >= firstOfOtherKind; other = _next[other])
        {
            // With 1000 bodies, mover 2 and other 350 give 2350. The product has to fit an int,
            // which it does up to about 46,000 bodies.
            int pair = mover * _at.Length + other;
            if (Touch(mover, other) && _now.Add(pair) && !_before.Contains(pair))
                Enters++;
        }
    }

    private bool Touch(int mover, int other)
    {
        float reach = mover < _monsters ? MonsterRadius : BulletRadius;
        // For a box, the gap is cut down to the distance from its edge: (0.5, 0.1) becomes (0.2,
        // 0), and a monster touches it because 0.04 <= 0.0625.
        var gap = Vector2.Abs(_at[mover] - _at[other]);
        if (other < _speed.Length)
            reach += BulletRadius;
        else
            gap = Vector2.Max(gap - new Vector2(HalfBox), default);
        return gap.LengthSquared() <= reach * reach;
    }

    /// <summary>
    /// The clamp holds a body that has overshot the edge, and the + 1 leaves an empty border so
    /// that the neighbours of an edge cell exist too.
    /// </summary>
    private static int Cell(Vector2 at) =>
        (Math.Clamp((int)at.Y, 0, Height) + 1) * Columns + Math.Clamp((int)at.X, 0, Width) + 1;
}
