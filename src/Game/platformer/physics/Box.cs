namespace EmberWilds.KorruEngine;

/// <summary>
/// The area of a collision box. The object's scale doesn't change the box's size, but a mirrored object has a mirrored
/// offset.
/// </summary>
public readonly record struct Box(float X, float Y, float Width, float Height)
{
    public float Left => X;
    public float Right => X + Width;
    public float Bottom => Y;
    public float Top => Y + Height;
    public Vector2 Middle => new(X + Width / 2, Y + Height / 2);

    public static Box Of(Collider collider) => At(collider.Position, collider);

    public static Box At(Vector2 place, Collider collider)
    {
        var scale = collider.Object.LocalScale;
        var offset = collider.Offset * new Vector2(scale.X > 0 ? 1 : -1, scale.Y > 0 ? 1 : -1);
        var corner = place + offset - collider.Size / 2;
        return new(corner.X, corner.Y, collider.Size.X, collider.Size.Y);
    }
}
