namespace Engine;

/// <summary>Shallow water. A round piece of its surface is drawn over the feet that stand in it.</summary>
/// <param name="surface">A round picture of the water's surface.</param>
public sealed class Shallows(Picture surface, Func<Vector2, bool> covers)
{
    /// <summary>The height of the piece of water, and how far its middle lies above the feet. Both are shares of its width.</summary>
    private const float Flat = 0.4f,
        Deep = 0.13f;

    private const float RingSeconds = 1.4f,
        RingGrows = 0.9f,
        RingShows = 0.7f;

    public bool Covers(Vector2 place) => covers(place);

    internal void DrawOver(QuadBatch batch, Vector2 feet, float width, Colour light) =>
        Draw(batch, feet, width, light);

    internal void DrawRing(QuadBatch batch, Vector2 feet, float width, float early, float now)
    {
        float age = now / RingSeconds + early;
        age -= MathF.Floor(age);
        Draw(batch, feet, width * (1 + age * RingGrows), Colour.White.Fade((1 - age) * RingShows));
    }

    private void Draw(QuadBatch batch, Vector2 feet, float width, Colour colour)
    {
        float scale = width / surface.Width;
        batch.Draw(
            surface,
            new Matrix3x2(
                scale,
                0,
                0,
                -scale * Flat * surface.Width / surface.Height,
                feet.X,
                feet.Y + width * Deep
            ),
            colour
        );
    }
}
