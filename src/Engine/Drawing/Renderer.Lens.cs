/*
 * Redraws the finished picture through offscreen targets, either bent by shock waves or blurred.
 * Bend draws a grid from _picture into _bent and then swaps the two fields, so the bent picture is
 * the one that the interface is drawn on and that Show presents. Blur works in place: it shrinks
 * _picture step by step into _smaller, enlarges it again, and lays the result over the sharp
 * picture. Both leave _picture as the device's target.
 */
using Microsoft.Xna.Framework.Graphics;

namespace Engine;

/// <summary>Changes the finished picture: shock waves bend it, and it is blurred behind windows.</summary>
public sealed partial class Renderer
{
    /// <summary>Draws the finished picture once more through a grid whose points the shock waves move.</summary>
    private void Bend(int width, int height)
    {
        const int Columns = 64,
            Rows = 36;
        const float Unseen = 0.05f; // a shift of less than this part of a pixel
        var bent = _bent = Target(_bent, width, height);
        Batch.Flush();
        _device.SetRenderTarget(bent);
        Batch.Begin(width, height, BlendState.Opaque, sampler: SamplerState.LinearClamp);
        var size = new Vector2(width, height);
        Span<Vector2> above = stackalloc Vector2[Columns + 1],
            below = stackalloc Vector2[Columns + 1];
        // Row 0 only fills the first line of shifts; each later row draws the cells between its
        // own line and the one above.
        for (int y = 0; y <= Rows; y++)
        {
            for (int x = 0; x <= Columns; x++)
                below[x] = _world.ShockWaves.ShiftAt(At(x, y), _world.Camera);
            // Neighbours without a shift are drawn as one quad
            for (int x = 0, end; y > 0 && x < Columns; x = end)
            {
                // A calm row becomes a single quad from column 0 to 64, while a cell with a moving
                // point at either side stays alone.
                end = x + 1;
                if (IsStill(above, below, x) && IsStill(above, below, end))
                    while (end < Columns && IsStill(above, below, end + 1))
                        end++;
                Vector2 a = At(x, y - 1),
                    c = At(end, y);
                Batch.Quad(
                    _picture,
                    a,
                    new(c.X, a.Y),
                    c,
                    new(a.X, c.Y),
                    (a + above[x]) / size,
                    (c + below[end]) / size,
                    Colour.White,
                    Colour.White,
                    Colour.White,
                    Colour.White
                );
            }
            below.CopyTo(above);
        }
        Batch.Flush();
        _device.Textures[0] = null;
        (_picture, _bent) = (_bent, _picture);

        Vector2 At(int x, int y) => new((float)width * x / Columns, (float)height * y / Rows);

        static bool IsStill(Span<Vector2> above, Span<Vector2> below, int x) =>
            Math.Max(above[x].LengthSquared(), below[x].LengthSquared()) < Unseen * Unseen;
    }

    /// <summary>Blurs the finished picture.</summary>
    private void Blur(float share)
    {
        var (picture, width, height) = (_picture!, _picture!.Width, _picture.Height);
        // A 1280x720 picture gives 640x360, 320x180 and 160x90; the minimum of 1 keeps tiny
        // pictures from shrinking to size 0.
        for (int i = 0; i < _smaller.Length; i++)
            _smaller[i] = Target(_smaller[i], Math.Max(1, width >> (i + 1)), Math.Max(1, height >> (i + 1)));
        Copy(picture, _smaller[0]!);
        Copy(_smaller[0]!, _smaller[1]!);
        Copy(_smaller[1]!, _smaller[2]!);
        Copy(_smaller[2]!, _smaller[1]!);
        Copy(_smaller[1]!, _smaller[0]!);
        // With a share below 1 the blurred copy is blended over the sharp picture; with 1 it
        // replaces it.
        Copy(_smaller[0]!, picture, share);
        Batch.Begin(width, height);
    }

    private void Copy(RenderTarget2D from, RenderTarget2D to, float share = 1)
    {
        _device.SetRenderTarget(to);
        Batch.Begin(
            to.Width,
            to.Height,
            share < 1 ? null : BlendState.Opaque,
            sampler: SamplerState.LinearClamp
        );
        Full(from, to.Width, to.Height, share);
        Batch.Flush();
        // Unbinds the source, since a later copy may use it as its target.
        _device.Textures[0] = null;
    }
}
