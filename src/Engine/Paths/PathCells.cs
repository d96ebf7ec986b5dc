namespace Engine;

/// <summary>The coarse cells of a ground, and how many obstacles lie on each.</summary>
internal sealed class PathCells
{
    /// <summary>Cells along one world unit.</summary>
    public const int InUnit = 5;

    /// <summary>The value of a cell that isn't part of the ground.</summary>
    public const byte Never = 255;
    private const int Fine = WalkableGround.CellsInUnit / InUnit;

    public PathCells(WalkableGround ground)
    {
        Width = (ground.Width + Fine - 1) / Fine;
        Height = (ground.Height + Fine - 1) / Fine;
        Blocked = [.. ground.BarredCells ??= BarredOn(ground)];
    }

    public int Width { get; }
    public int Height { get; }

    /// <summary>The number of obstacles on each cell, or <see cref="Never"/>, row by row from the bottom.</summary>
    public byte[] Blocked { get; }

    public bool IsOpen(int x, int y, int most = 0) =>
        x >= 0 && y >= 0 && x < Width && y < Height && Blocked[y * Width + x] <= most;

    private byte[] BarredOn(WalkableGround ground)
    {
        var barred = new byte[Width * Height];
        for (int i = 0; i < barred.Length; i++)
            if (!IsOpen(ground, i % Width, i / Width))
                barred[i] = Never;
        return barred;
    }

    /// <summary>Whether a coarse cell is walkable: at least three quarters of its fine cells must be.</summary>
    private static bool IsOpen(WalkableGround ground, int x, int y)
    {
        int open = 0;
        for (int j = 0; j < Fine; j++)
        for (int i = 0; i < Fine; i++)
        {
            int cx = x * Fine + i,
                cy = y * Fine + j;
            if (cx < ground.Width && cy < ground.Height && ground.Cells[cy * ground.Width + cx])
                open++;
        }
        return open * 4 >= Fine * Fine * 3;
    }
}
