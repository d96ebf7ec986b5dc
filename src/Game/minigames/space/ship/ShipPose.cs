/*
 * Leans the ship by how fast it climbs or sinks, and lets the flame flicker and the scarf sway by
 * the clock.
 */
namespace EmberWilds.SpaceShooter;

/// <summary>Moves the parts of the ship's picture.</summary>
public sealed class ShipPose : Component
{
    private const float MostLean = 9,
        LeanSeconds = 0.08f,
        MostWave = 8;

    public SceneObject flame,
        scarf;

    private float _lastHeight;

    protected override void Update()
    {
        // A frame in which no time passes would divide by zero below.
        if (Clock.Delta <= 0)
            return;
        float climb = (Position.Y - _lastHeight) / Clock.Delta;
        _lastHeight = Position.Y;
        // Climbing at 2 units a second leans the ship by 4 degrees; from 4.5 on it stays at 9.
        float lean = Math.Clamp(climb * 2, -MostLean, MostLean);
        // Closes about 63 percent of the gap in 0.08 seconds, whatever the frame rate.
        Object.LocalAngle += (lean - Object.LocalAngle) * (1 - MathF.Exp(-Clock.Delta / LeanSeconds));

        flame.LocalScale = new(1 + 0.2f * MathF.Sin(Clock.Now * 47) * MathF.Cos(Clock.Now * 29), 1);
        scarf.LocalAngle = MostWave * MathF.Sin(Clock.Now * 9);
    }
}
