namespace Engine;

/// <summary>One baked drawing: 1 texel is 1 drawing unit, with a pivot that objects stand or turn on.</summary>
public sealed class Picture(string name, int width, int height, Vector2 pivot)
{
    public string Name { get; } = name;
    public int Width { get; } = width;
    public int Height { get; } = height;

    /// <summary>The pivot, seen from the upper left corner.</summary>
    public Vector2 Pivot { get; } = pivot;

    /// <summary>Texels at the left and right (X) and at the top and bottom (Y) that keep their size when it is stretched; 0 0: not made for that.</summary>
    public Vector2 Border { get; init; }

    /// <summary>Where the picture lies on the page; valid while it is resident.</summary>
    internal float U0 { get; set; }
    internal float V0 { get; set; }
    internal float U1 { get; set; }
    internal float V1 { get; set; }
}
