namespace EmberWilds.SpaceShooter;

public sealed partial class Serpent
{
    public enum StartSide
    {
        Left,
        Right,
        Top,
        Bottom,
        Fixed,
    }

    public StartSide startPosition = StartSide.Right;

    /// <summary>How far out the train enters when <see cref="bounds"/> aren't given: 1 = at the edge of the screen.</summary>
    public float autoboundsMultiplier = 1;

    /// <summary>Half the size of the area outside of which the train enters. 0 0 = the area that the camera shows.</summary>
    public Vector2 bounds;

    public void _SetStartPosition()
    {
        const float BeyondEdge = 0.5f; // units outside of the screen
        var place = _RandomPosition();
        Position = startPosition switch
        {
            StartSide.Left => new(-BeyondEdge - bounds.X, place.Y),
            StartSide.Right => new(BeyondEdge + bounds.X, place.Y),
            StartSide.Top => new(place.X, BeyondEdge + bounds.Y),
            _ => new(place.X, -BeyondEdge - bounds.Y),
        };
    }

    public Vector2 _RandomPosition() =>
        new(Util.rndFloat(-bounds.X, bounds.X), Util.rndFloat(-bounds.Y, bounds.Y));
}
