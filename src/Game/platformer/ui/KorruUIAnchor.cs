/*
 * Works out a place from the camera's half size and a chosen edge or corner, and puts the object
 * there. This happens once in Start, or whenever SnapToAnchor is called; a later change of the
 * camera's size is not followed.
 */
namespace EmberWilds.KorruEngine;

/// <summary>Puts a thing at a set distance from an edge or corner of the screen.</summary>
public sealed class KorruUIAnchor : Component
{
    public enum Anchor
    {
        Center,
        Upper,
        UpperRight,
        Right,
        LowerRight,
        Lower,
        LowerLeft,
        Left,
        UpperLeft,
    }

    public Anchor anchor;
    public Vector2 distanceFromAnchor;
    public bool isAnchoredByDefault = true;

    protected override void Start()
    {
        if (isAnchoredByDefault)
            SnapToAnchor();
    }

    public void SnapToAnchor() => Object.LocalPosition = GetAnchoredPosition();

    public Vector2 GetAnchoredPosition()
    {
        Vector2 side = anchor switch
        {
            Anchor.Upper => new(0, 1),
            Anchor.UpperRight => new(1, 1),
            Anchor.Right => new(1, 0),
            Anchor.LowerRight => new(1, -1),
            Anchor.Lower => new(0, -1),
            Anchor.LowerLeft => new(-1, -1),
            Anchor.Left => new(-1, 0),
            Anchor.UpperLeft => new(-1, 1),
            _ => default,
        };
        // With a half size of (8, 4.5), UpperRight and a distance of (-1, -0.5) give (7, 4).
        // Center leaves just the distance.
        return side * World.Camera.HalfSize + distanceFromAnchor;
    }
}
