using Microsoft.Xna.Framework.Graphics;

namespace Engine;

/// <summary>A colour over the whole screen with a different strength at each place. The strengths are given for the points of a grid.</summary>
internal sealed class SoftVeil
{
    private readonly int _columns,
        _rows;
    private readonly float[] _strength;

    /// <param name="strength">The colour's strength at a place from 0 0 (upper left) to 1 1.</param>
    public SoftVeil(int columns, int rows, Func<Vector2, float> strength)
    {
        (_columns, _rows) = (columns, rows);
        _strength =
        [
            .. Enumerable
                .Range(0, (columns + 1) * (rows + 1))
                .Select(i =>
                    strength(new((float)(i % (columns + 1)) / columns, (float)(i / (columns + 1)) / rows))
                ),
        ];
    }

    public void Draw(QuadBatch batch, Texture2D white, int width, int height, Colour colour)
    {
        Vector2 cell = new((float)width / _columns, (float)height / _rows);
        for (int y = 0; y < _rows; y++)
        for (int x = 0; x < _columns; x++)
        {
            int at = y * (_columns + 1) + x,
                below = at + _columns + 1;
            float a = _strength[at],
                b = _strength[at + 1],
                c = _strength[below + 1],
                d = _strength[below];
            if (a + b + c + d <= 1 / 255f)
                continue; // too weak to be seen
            Vector2 low = cell * new Vector2(x, y),
                high = low + cell;
            batch.Quad(
                white,
                low,
                new(high.X, low.Y),
                high,
                new(low.X, high.Y),
                from: default,
                Vector2.One,
                colour.Fade(a),
                colour.Fade(b),
                colour.Fade(c),
                colour.Fade(d)
            );
        }
    }
}
