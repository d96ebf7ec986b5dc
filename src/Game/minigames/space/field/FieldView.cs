namespace EmberWilds.SpaceShooter;

/// <summary>Shows the whole field of the space shooter.</summary>
public sealed class FieldView : BorrowedView
{
    public Vector2 Middle = new(8, 0);

    /// <summary>What is always seen, in hundredths of a unit.</summary>
    public Vector2 Size = new(1778, 1000);

    protected override Air Air { get; } = new(Colour.White, new Colour(0.935f, 0.935f, 0.935f), Colour.Black, 0);

    /// <summary>On a narrow screen more is seen above and below, so that the field is always whole.</summary>
    protected override void Look()
    {
        World.Camera.Position = Middle;
        CameraHelpers.SetOrthographic(Size.X, Size.Y);
    }
}
