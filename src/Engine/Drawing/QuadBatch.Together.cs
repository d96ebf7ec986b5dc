using Microsoft.Xna.Framework.Graphics;
using Xna = Microsoft.Xna.Framework;

namespace Engine;

/// <summary>Fades many overlapping pictures as if they were one.</summary>
public sealed partial class QuadBatch
{
    private readonly RenderTargetBinding[] _outer = new RenderTargetBinding[1];
    private RenderTarget2D? _together;
    private bool _gathers;
    private Vector2 _low,
        _high;

    /// <summary>Draws all that follows aside, until <see cref="EndTogether"/>; else parts that overlap would shine through each other.</summary>
    public void BeginTogether()
    {
        Flush();
        _device.GetRenderTargets(_outer);
        var target = (RenderTarget2D)_outer[0].RenderTarget;
        if (_together?.Width != target.Width || _together.Height != target.Height)
        {
            _together?.Dispose();
            _together = new RenderTarget2D(_device, target.Width, target.Height);
        }
        _device.SetRenderTarget(_together);
        _device.Clear(Xna.Color.Transparent);
        (_gathers, _low, _high) = (true, new(float.MaxValue), new(float.MinValue));
    }

    /// <summary>Puts what was drawn aside onto the target.</summary>
    public void EndTogether(float alpha)
    {
        Flush();
        _gathers = false;
        _device.SetRenderTargets(_outer);
        var size = new Vector2(_together!.Width, _together.Height);
        Vector2 low = Vector2.Max(_low, default),
            high = Vector2.Min(_high, size);
        if (low.X >= high.X || low.Y >= high.Y)
            return;
        var white = Colour.White.Fade(alpha);
        Quad(
            _together,
            low,
            new(high.X, low.Y),
            high,
            new(low.X, high.Y),
            low / size,
            high / size,
            white,
            white,
            white,
            white
        );
        Flush(); // the next group draws into the same target
    }

    /// <summary>Notes which part of the target the waiting quads cover.</summary>
    private void Gather()
    {
        foreach (ref readonly var corner in _corners.AsSpan(0, _count * 4))
        {
            var at = new Vector2(corner.Position.X, corner.Position.Y);
            (_low, _high) = (Vector2.Min(_low, at), Vector2.Max(_high, at));
        }
    }
}
