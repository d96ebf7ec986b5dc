/*
 * Names the two facing axes with the values -1, 0 and 1, which KorruPhysics casts straight into
 * ray directions.
 */
namespace EmberWilds.KorruEngine;

/// <summary>Where something faces.</summary>
public sealed class Direction
{
    public enum Horizontal
    {
        Left = -1,
        Neutral = 0,
        Right = 1,
    }

    public enum Vertical
    {
        Down = -1,
        Neutral = 0,
        Up = 1,
    }

    public Horizontal horizontal;
    public Vertical vertical;
}
