namespace EmberWilds;

/// <summary>The part of the screen that a shared card fills, in whole pixels from the lower left corner.</summary>
/// <param name="Shift">How far the card has to move so that its edges lie on whole pixels.</param>
public readonly record struct ShareFrame(Vector2 Shift, int X, int Y, int Width, int Height)
{
    /// <summary>
    /// Leaves out the card's pixels at the left and at the bottom, so that nothing behind the card gets into the
    /// picture.
    /// </summary>
    public static ShareFrame Of(Vector2 topLeft, Vector2 topRight, Vector2 bottomLeft)
    {
        var corner = new Vector2(MathF.Round(bottomLeft.X), MathF.Round(bottomLeft.Y));
        return new(
            corner - bottomLeft,
            (int)corner.X + 1,
            (int)corner.Y + 1,
            (int)MathF.Floor(topRight.X - topLeft.X) - 1,
            (int)MathF.Floor(topLeft.Y - bottomLeft.Y) - 1
        );
    }

    /// <summary>Returns the same part of the screen, counted from the upper left corner.</summary>
    public Box OnScreen(float screenHeight) =>
        new(new(X, screenHeight - Y - Height), new(X + Width, screenHeight - Y));
}
