namespace EmberWilds.SpaceShooter;

/// <summary>A picture of the sky behind the fight.</summary>
/// <remarks>Half a texel is cut off at each side, since the edge would show as a line where two of these pictures meet.</remarks>
public sealed class Backdrop : Sprite
{
    /// <summary>In world units; 0 0 = the picture's own size.</summary>
    public Vector2 Covers;

    public override float DrawnRadius => float.MaxValue;

    /// <summary>In world units.</summary>
    public Vector2 Size =>
        Covers != default || Picture is not { } picture
            ? Covers
            : new Vector2(picture.Width, picture.Height) / UnitsInOne;

    public override void Draw(QuadBatch batch, Pass pass)
    {
        if (Picture is not { } picture)
            return;
        batch.Pictures.Use(picture);
        Vector2 from = new(picture.U0, picture.V0),
            to = new(picture.U1, picture.V1),
            texels = new(picture.Width, picture.Height),
            inwards = (to - from) / texels / 2,
            size = Size;
        var low = Position - new Vector2(picture.Pivot.X, texels.Y - picture.Pivot.Y) / texels * size;
        Vector2 Corner(float x, float y) => Vector2.Transform(low + size * new Vector2(x, y), batch.View);
        batch.Quad(Corner(0, 1), Corner(1, 1), Corner(1, 0), Corner(0, 0), from + inwards, to - inwards, Tint);
    }
}
