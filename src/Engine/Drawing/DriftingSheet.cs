namespace Engine;

/// <summary>Many copies of a picture that drift through a box together, without end.</summary>
public sealed class DriftingSheet : Drawable
{
    /// <summary>How much a shining copy grows and fades while it drifts.</summary>
    private const float Swell = 0.22f;

    /// <summary>About how many times a second a shining copy swells and fades.</summary>
    private const float Beat = 0.16f;

    [PictureName]
    public string Art { get; set; } = "";

    /// <summary>Size of the box, whose middle is the object's place.</summary>
    public Vector2 Size { get; set; }

    /// <summary>The way from one copy to the next.</summary>
    public Vector2 Step { get; set; } = Vector2.One;

    /// <summary>Speed of the drift in world units a second; below 0 to the left.</summary>
    public float Speed { get; set; }

    /// <summary>How far copies stray from their places in the grid, as a share of <see cref="Step"/>.</summary>
    public float Stray { get; set; } = 0.6f;

    /// <summary>Whether the copies add light instead of covering what is below.</summary>
    public bool Shines { get; set; }

    public Pass Pass { get; set; } = Pass.Floor;
    public override Pass Passes => Pass;
    public override float DrawnRadius => Size.Length() / 2;

    private Picture? _picture;

    public override void Draw(QuadBatch batch, Pass pass)
    {
        var picture = _picture ??= World.Pictures[Art];
        if (picture == null)
            return;
        var camera = World.Camera;
        Vector2 low = Vector2.Max(Position - Size / 2, camera.Position - camera.HalfSize - Vector2.One),
            high = Vector2.Min(Position + Size / 2, camera.Position + camera.HalfSize + Vector2.One);
        if (low.X >= high.X || low.Y >= high.Y)
            return;
        Vector2 upperLeft = camera.ToScreen(new(low.X, high.Y)),
            lowerRight = camera.ToScreen(new(high.X, low.Y));
        batch.Clip = new(upperLeft, lowerRight.X, lowerRight.Y);

        (low, high) = (low - Position, high - Position);
        float gone = World.Clock.Now * Speed;
        var reach = new Vector2(picture.Width, picture.Height) / Units.PerWorldUnit + Step * Stray;
        int firstRow = (int)MathF.Floor((low.Y - reach.Y) / Step.Y),
            lastRow = (int)MathF.Ceiling((high.Y + reach.Y) / Step.Y),
            first = (int)MathF.Floor((low.X - reach.X - gone) / Step.X),
            last = (int)MathF.Ceiling((high.X + reach.X - gone) / Step.X);
        for (int row = firstRow; row <= lastRow; row++)
        for (int column = first; column <= last; column++)
            DrawCopy(batch, picture, row, column, gone);
        batch.Clip = null;
    }

    private void DrawCopy(QuadBatch batch, Picture picture, int row, int column, float gone)
    {
        uint lot = Lot(row, column);
        // returns a number from 0 to 1
        float Share(int bits) => (lot >> bits & 0xff) / 255f;
        var at =
            Position
            + new Vector2(column + (row & 1) * 0.5f, row) * Step
            + (new Vector2(Share(bits: 0), Share(bits: 8)) - new Vector2(0.5f)) * Stray * Step
            + new Vector2(gone, 0);
        float swell =
            MathF.Sin((World.Clock.Now * Beat * (0.7f + Share(bits: 24)) + Share(bits: 16)) * MathF.Tau)
            * Swell;
        float size = (1 + (Share(bits: 16) - 0.5f) * Stray * 0.7f) / Units.PerWorldUnit;
        var place =
            Matrix3x2.CreateScale(Shines ? size * (1 + swell) : size, -size) * Matrix3x2.CreateTranslation(at);
        batch.Draw(picture, place, Shines ? Tint.Fade(1 - Swell + swell) : Tint, additive: Shines);
    }

    /// <summary>Returns a number that looks random, but is always the same for the same copy.</summary>
    private static uint Lot(int row, int column)
    {
        uint lot = (uint)row * 0x9e3779b1 ^ (uint)column * 0x85ebca6b;
        lot = (lot ^ lot >> 15) * 0x2c1b3c6d;
        return lot ^ lot >> 13;
    }
}
