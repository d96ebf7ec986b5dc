namespace EmberWilds.KorruEngine;

/// <summary>An upright box in the world. The object's scale doesn't change its size, but a mirrored object has a mirrored offset.</summary>
public readonly record struct Box(float X, float Y, float Width, float Height)
{
    public float Left => X;
    public float Right => X + Width;
    public float Bottom => Y;
    public float Top => Y + Height;
    public Vector2 Middle => new(X + Width / 2, Y + Height / 2);

    /// <summary>The box of a collider where it is now.</summary>
    public static Box Of(Collider collider) => At(collider.Position, collider);

    /// <summary>The box of a collider if its object were at this place.</summary>
    public static Box At(Vector2 place, Collider collider)
    {
        var scale = collider.Object.LocalScale;
        var offset = collider.Offset * new Vector2(scale.X > 0 ? 1 : -1, scale.Y > 0 ? 1 : -1);
        var corner = place + offset - collider.Size / 2;
        return new(corner.X, corner.Y, collider.Size.X, collider.Size.Y);
    }
}
