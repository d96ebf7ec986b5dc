namespace EmberWilds.SpaceShooter;

/// <summary>A spark of <see cref="EnergyVertex"/>. It flies towards the middle faster and faster.</summary>
public sealed class VertexParticle : Component
{
    /// <summary>The speed of the spark, in units a second.</summary>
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
