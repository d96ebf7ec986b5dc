/*
 * Draws each step of a run as a square over the level, larger and red where the hero jumps; with
 * no Steps set, nothing is drawn.
 */
using System.Numerics;
using Engine;

namespace Play;

/// <summary>Draws the way of a run over its level.</summary>
internal sealed class Trail : Drawable
{
    private static readonly Colour Way = new(1, 1, 1, 0.8f),
        Jump = new(1, 0.2f, 0.2f);
    private const float Dot = 0.08f,
        BigDot = 0.2f;

    public IReadOnlyList<(Vector2 Place, bool Jumps)> Steps = [];

    public override Pass Passes => Pass.Over;
    public override float DrawnRadius => float.MaxValue;

    public override void Draw(QuadBatch batch, Pass pass)
    {
        foreach (var (place, jumps) in Steps)
        {
            // Half the side of the square: 0.08 gives one 0.16 wide, and 0.2 for a jump gives 0.4.
            float half = jumps ? BigDot : Dot;
            Vector2 Corner(float x, float y) =>
                Vector2.Transform(place + new Vector2(x, y) * half, batch.View);
            World.Fonts.Fill(
                batch,
                jumps ? Jump : Way,
                Corner(-1, 1),
                Corner(1, 1),
                Corner(1, -1),
                Corner(-1, -1)
            );
        }
    }
}
