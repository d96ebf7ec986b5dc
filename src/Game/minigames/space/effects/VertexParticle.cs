/*
 * Pulls a spark ever faster to its parent's position and destroys it when the next step would
 * reach or pass that point.
 */
namespace EmberWilds.SpaceShooter;

/// <summary>A spark of <see cref="EnergyVertex"/>.</summary>
public sealed class VertexParticle : Component
{
    /// <summary>In units a second.</summary>
    public float speed = 1;

    protected override void Update()
    {
        speed += 0.01f * Clock.ThirtyFifthsPassed;
        var (middle, step) = (Object.Parent!.Position, speed * Clock.Delta);
        if (Vector2.Distance(Position, middle) <= step)
            Object.Destroy();
        else
            Position = PlaneUtil.StepTowards(Position, middle, step);
    }
}
