using System.Collections;
using System.IO.Compression;

namespace Engine;

/// <summary>The places where people can stand, as a grid of small cells: 20 along one world unit.</summary>
public sealed class WalkableGround(Vector2 origin, int width, int height, BitArray cells)
{
    public const int CellsInUnit = 20;

    /// <summary>Lower left corner in world units.</summary>
    public Vector2 Origin { get; } = origin;

    public int Width { get; } = width;
    public int Height { get; } = height;

    /// <summary>The cells, row by row from the bottom; true for walkable ones.</summary>
    public BitArray Cells { get; } = cells;

    /// <summary>The value of <see cref="PathCells.Blocked"/> before any obstacle lies on the ground.</summary>
    internal byte[]? BarredCells { get; set; }

    public bool IsWalkable(Vector2 at)
    {
        var cell = (at - Origin) * CellsInUnit;
        return cell.X >= 0
            && cell.Y >= 0
            && cell.X < Width
            && cell.Y < Height
            && Cells[(int)cell.Y * Width + (int)cell.X];
    }

    /// <summary>A point that lies inside an even number of outlines isn't ground.</summary>
    public static WalkableGround Of(params ReadOnlySpan<Vector2[]> outlines)
    {
        Vector2 low = new(float.MaxValue),
            high = new(float.MinValue);
        foreach (var outline in outlines)
        foreach (var p in outline)
            (low, high) = (Vector2.Min(low, p), Vector2.Max(high, p));
        int width = (int)MathF.Ceiling((high.X - low.X) * CellsInUnit),
            height = (int)MathF.Ceiling((high.Y - low.Y) * CellsInUnit);
        var cells = new BitArray(width * height);
        foreach (var outline in outlines)
        {
            var shape = new Outline(outline, outline.Length, round: 0, isStraightBox: false);
            for (int y = 0; y < height; y++)
            for (int x = 0; x < width; x++)
                if (shape.Contains(low + new Vector2(x + 0.5f, y + 0.5f) / CellsInUnit))
                    cells[y * width + x] ^= true;
        }
        return new(low, width, height, cells);
    }

    public void Save(string path)
    {
        using var writer = new BinaryWriter(new DeflateStream(File.Create(path), CompressionLevel.Optimal));
        writer.WriteVector(Origin);
        writer.Write(Width);
        writer.Write(Height);
        var bytes = new byte[(Cells.Length + 7) / 8];
        Cells.CopyTo(bytes, 0);
        writer.Write(bytes);
    }

    public static WalkableGround Load(string path)
    {
        using var reader = new BinaryReader(
            new DeflateStream(File.OpenRead(path), CompressionMode.Decompress)
        );
        var origin = reader.ReadVector();
        int width = reader.ReadInt32(),
            height = reader.ReadInt32();
        return new(
            origin,
            width,
            height,
            new BitArray(reader.ReadBytes((width * height + 7) / 8)) { Length = width * height }
        );
    }
}
