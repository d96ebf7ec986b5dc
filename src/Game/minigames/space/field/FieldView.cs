namespace EmberWilds.SpaceShooter;

public sealed class FieldView : BorrowedView
{
    /// <summary>Divide a size in hundredths of a unit by this to get half the size in units.</summary>
    private const float HundredthsTwice = 200;

    public Vector2 Middle = new(8, 0);

    /// <summary>The part of the playing field that is always visible, in hundredths of a unit.</summary>
    public Vector2 Size = new(1778, 1000);

    /// <summary>Carries the right border and the place where enemies enter.</summary>
    public SceneObject rightEnd;

    // Reverses Lights.ActorsBrightened: actors keep the colours in which they are drawn
    protected override AmbientLight AmbientLight { get; } =
        new(
            Ground: Colour.White,
            Actors: new Colour(0.935f, 0.935f, 0.935f),
            Sun: Colour.Black,
            SunStrength: 0
        );

    /// <summary>Fits the camera to the playing field.</summary>
    protected override void Look()
    {
        CameraHelpers.SetOrthographic(Size.X, Size.Y);
        Vector2 longer = new(World.Camera.HalfSize.X - Size.X / HundredthsTwice, 0);
        World.Camera.Position = Middle + longer;
        rightEnd.Position = longer * 2;
    }
}
