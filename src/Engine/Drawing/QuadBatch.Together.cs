using Microsoft.Xna.Framework.Graphics;
using Xna = Microsoft.Xna.Framework;

namespace Engine;

/// <summary>Fades many overlapping pictures as if they were one.</summary>
public sealed partial class QuadBatch
{
    private readonly RenderTargetBinding[] _outer = new RenderTargetBinding[1];
    private RenderTarget2D? _groupTarget;
    private bool _isInGroup;
    private Vector2 _low,
        _high;

    /// <summary>Draws everything that follows into a picture of its own, until <see cref="EndGroup"/>.</summary>
    public void BeginGroup()
    {
        Flush();
        _device.GetRenderTargets(_outer);
        var target = (RenderTarget2D)_outer[0].RenderTarget;
        if (_groupTarget?.Width != target.Width || _groupTarget.Height != target.Height)
        {
            _groupTarget?.Dispose();
            _groupTarget = new RenderTarget2D(_device, target.Width, target.Height);
        }
        _device.SetRenderTarget(_groupTarget);
        _device.Clear(Xna.Color.Transparent);
        (_isInGroup, _low, _high) = (true, new(float.MaxValue), new(float.MinValue));
    }

    /// <summary>Ends the group, and draws it onto the target.</summary>
    /// <param name="thin">The only place at which the group fades, in the space of <see cref="View"/>; null = everywhere.</param>
    public void EndGroup(float alpha, ThinPlace? thin = null)
    {
        Flush();
        _isInGroup = false;
        _device.SetRenderTargets(_outer);
        var size = new Vector2(_groupTarget!.Width, _groupTarget.Height);
        Vector2 low = Vector2.Max(_low, default),
            high = Vector2.Min(_high, size);
        if (low.X >= high.X || low.Y >= high.Y)
            return;
        if (thin is { } place)
            PutAround(place, alpha, low, high, size);
        else
            PutTogether(low, high, size, alpha, alpha, alpha, alpha);
        Flush(); // the next group reuses _groupTarget
    }

    /// <summary>Draws the group onto the target, transparent at the thin place.</summary>
    private void PutAround(ThinPlace thin, float alpha, Vector2 low, Vector2 high, Vector2 size)
    {
        const int cellsAcross = 8;
        var middle = Vector2.Transform(thin.Middle, View);
        float reach = Vector2.TransformNormal(new(thin.Reach, 0), View).Length();
        float AlphaAt(float x, float y) =>
            float.Lerp(alpha, 1, ThinPlace.Solidity(Vector2.Distance(new(x, y), middle) / reach));

        float step = 2 * reach / cellsAcross;
        for (float y = low.Y; y < high.Y; y += step)
        for (float x = low.X; x < high.X; x += step)
        {
            var (right, bottom) = (Math.Min(x + step, high.X), Math.Min(y + step, high.Y));
            PutTogether(
                new(x, y),
                new(right, bottom),
                size,
                AlphaAt(x, y),
                AlphaAt(right, y),
                AlphaAt(right, bottom),
                AlphaAt(x, bottom)
            );
        }
    }

    private void PutTogether(Vector2 low, Vector2 high, Vector2 size, float a, float b, float c, float d) =>
        Quad(
            _groupTarget,
            low,
            new(high.X, low.Y),
            high,
            new(low.X, high.Y),
            low / size,
            high / size,
            Colour.White.Fade(a),
            Colour.White.Fade(b),
            Colour.White.Fade(c),
            Colour.White.Fade(d)
        );

    /// <summary>Notes that the group also covers the places of the waiting quads.</summary>
    private void GrowGroupBounds()
    {
        foreach (ref readonly var corner in _corners.AsSpan(0, _count * 4))
        {
            var at = new Vector2(corner.Position.X, corner.Position.Y);
            (_low, _high) = (Vector2.Min(_low, at), Vector2.Max(_high, at));
        }
    }
}

/// <summary>A round place at which a picture becomes transparent.</summary>
public readonly record struct ThinPlace(Vector2 Middle, float Reach)
{
    private const float ThinShare = 0.45f;

    /// <param name="distance">The distance from the middle; 1 is the rim.</param>
    /// <returns>0 in the middle, and 1 from the rim on.</returns>
    public static float Solidity(float distance)
    {
        float way = Math.Clamp((distance - ThinShare) / (1 - ThinShare), 0, 1);
        return way * way * (3 - 2 * way);
    }
}
