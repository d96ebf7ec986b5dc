namespace Engine;

/// <summary>What a layout says about a widget's place in its parent. Values that are null depend on the content or on the parent.</summary>
public sealed record Placement
{
    /// <summary>Distances of the widget from the parent's edges, positive inwards.</summary>
    public float? Left { get; init; }

    public float? Right { get; init; }
    public float? Top { get; init; }
    public float? Bottom { get; init; }
    public float? Width { get; init; }
    public float? Height { get; init; }

    /// <summary>Where the widget's pivot lies, seen from the parent's middle, with y upwards.</summary>
    public Vector2? At { get; init; }

    /// <summary>The point of the parent on which the widget's middle sits: -1 -1 = lower left corner, 1 0 = middle of the right edge.</summary>
    public Vector2? Corner { get; init; }

    public Vector2 Shift { get; init; }

    public bool Fill { get; init; }

    /// <summary>Left, top, right, bottom.</summary>
    public Vector4 Pad { get; init; }

    /// <summary>Whether the widget has a place of its own, so that its row or column doesn't arrange it.</summary>
    public bool IsFree =>
        At != null || Corner != null || Left != null || Right != null || Top != null || Bottom != null;

    /// <summary>Whether the height is given or follows from the parent, and not from the content.</summary>
    public bool SetsHeight => Height != null || Fill || (Top != null && Bottom != null);

    public static readonly Placement Nothing = new();

    internal Vector2 ShiftOnGrowth(Vector2 more, Vector2 pivot)
    {
        Vector2 shift = default;
        if (Left != null)
            shift.X = more.X * pivot.X;
        else if (Right != null)
            shift.X = -more.X * (1 - pivot.X);
        if (Bottom != null)
            shift.Y = more.Y * pivot.Y;
        else if (Top != null)
            shift.Y = -more.Y * (1 - pivot.Y);
        return shift;
    }
}
