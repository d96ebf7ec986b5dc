namespace EmberWilds.KorruEngine;

/// <summary>Shows a part of the level that is fifteen cells high.</summary>
public sealed class LevelView : BorrowedView
{
    public float HalfHeight = 7.5f;

    // Undoes Lights.ActorsBrightened: actors keep the colours that they are drawn in
    protected override AmbientLight AmbientLight { get; } =
        new(
            Ground: Colour.White,
            Actors: new Colour(0.935f, 0.935f, 0.935f),
            Sun: Colour.Black,
            SunStrength: 0
        );

    protected override int EmbersInAir => 10;

    protected override void Look() => World.Camera.HalfHeight = HalfHeight;
}
