namespace EmberWilds;

/// <summary>The part of the screen that a shared card fills, in whole pixels counted from the lower left.</summary>
/// <param name="Shift">How far the card has to move to lie on whole pixels; else its edges would be blurred.</param>
public readonly record struct ShareFrame(Vector2 Shift, int X, int Y, int Width, int Height)
{
    /// <summary>Without the card's first pixels on the left and below, and without broken ones on the right and above, so that nothing from behind the card gets in.</summary>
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

    /// <summary>The part of the screen that the card fills, counted from the upper left.</summary>
    public Box OnScreen(float screenHeight) =>
        new(new(X, screenHeight - Y - Height), new(X + Width, screenHeight - Y));
}
