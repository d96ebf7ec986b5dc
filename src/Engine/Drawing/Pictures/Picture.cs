using System.Diagnostics.CodeAnalysis;

namespace Engine;

/// <summary>One baked drawing. 1 texel is 1 drawing unit, and objects stand or turn on the picture's pivot.</summary>
public sealed class Picture(string name, int width, int height, Vector2 pivot)
{
    public string Name { get; } = name;

    /// <summary>The size in texels, each of which is one drawing unit.</summary>
    public int Width { get; } = width;

    /// <inheritdoc cref="Width"/>
    public int Height { get; } = height;

    /// <summary>The place of the pivot, from the upper left corner.</summary>
    public Vector2 Pivot { get; } = pivot;

    /// <summary>The distance from the pivot to the farthest corner.</summary>
    internal float FarthestCorner { get; } = Vector2.Max(pivot, new Vector2(width, height) - pivot).Length();

    /// <summary>
    /// The texels at the left and right (X) and at the top and bottom (Y) that keep their size when the picture is stretched; 0 0 = it is
    /// never stretched.
    /// </summary>
    public Vector2 Border { get; init; }

    /// <summary>The width and depth of the ground that the thing covers, in drawing units; 0 0 = none.</summary>
    public Vector2 FootSize { get; init; }

    /// <summary>Whether no pack has the picture, so that this is a placeholder.</summary>
    internal bool IsMissing { get; init; }

    /// <summary>The pictures of which this one is made, the lowest first; null when it has texels of its own.</summary>
    internal Picture[]? Layers { get; init; }

    /// <summary>Where the picture lies on its page; valid from <see cref="Pictures.Use"/> to the end of the frame.</summary>
    public float U0 { get; private set; }

    /// <inheritdoc cref="U0"/>
    public float V0 { get; private set; }

    /// <inheritdoc cref="U0"/>
    public float U1 { get; private set; }

    /// <inheritdoc cref="U0"/>
    public float V1 { get; private set; }

    /// <summary>The row of a page on which the picture lies; null while it is on none.</summary>
    public PictureRow? Row { get; private set; }

    /// <summary>Whether the picture lies on a page, and can be drawn without delay.</summary>
    [MemberNotNullWhen(true, nameof(Row))]
    public bool HasPlace => Row != null;

    public int LastDrawnFrame { get; set; }

    /// <summary>Whether the picture waits for its place on the page.</summary>
    internal bool IsPreloading { get; set; }

    /// <summary>
    /// How far the window around the picture had faded in, from 0 to 1, when the picture was unpacked.
    /// </summary>
    internal float AlphaWhenReady { get; set; }

    /// <summary>Whether the picture's texels are on the page.</summary>
    internal bool IsUploaded { get; set; }

    /// <summary>The distance from the left edge of the page, in texels.</summary>
    internal int Left { get; private set; }

    /// <summary>Gives the picture a place in a row of a page. Null takes it off its page.</summary>
    internal void Put(PictureRow? row, int left = 0)
    {
        (Row, Left, IsUploaded) = (row, left, false);
        if (row == null)
            return;
        float across = 1f / row.Page.Width,
            down = 1f / row.Page.Height;
        (U0, V0, U1, V1) = (left * across, row.Top * down, (left + Width) * across, (row.Top + Height) * down);
    }
}
