namespace EmberWilds.SpaceShooter;

/// <summary>Shows the whole field of the space shooter.</summary>
public sealed class FieldView : BorrowedView
{
    /// <summary>Hundredths in a unit, twice: the camera tells half the size of its picture.</summary>
    private const float HundredthsTwice = 200;

    public Vector2 Middle = new(8, 0);

    /// <summary>What is always seen, in hundredths of a unit.</summary>
    public Vector2 Size = new(1778, 1000);

    /// <summary>The right border and all who enter there. A wider screen shows a longer field.</summary>
    public SceneObject rightEnd;

    // Undoes Lights.ActorsBrightened: actors keep the colours that they are drawn in
    protected override AmbientLight AmbientLight { get; } =
        new(
            Ground: Colour.White,
            Actors: new Colour(0.935f, 0.935f, 0.935f),
            Sun: Colour.Black,
            SunStrength: 0
        );

    /// <summary>On a narrow screen more is seen above and below, so that the field is always whole.</summary>
    protected override void Look()
    {
        CameraHelpers.SetOrthographic(Size.X, Size.Y);
        Vector2 longer = new(World.Camera.HalfSize.X - Size.X / HundredthsTwice, 0);
        World.Camera.Position = Middle + longer;
        rightEnd.Position = longer * 2;
    }
}
