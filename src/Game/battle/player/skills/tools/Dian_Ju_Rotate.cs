namespace EmberWilds;

/// <summary>One of three saws that circle the player.</summary>
public class Dian_Ju_Rotate : Component
{
    private const float TurnsASecond = 1;

    public Vector2 dir;

    /// <param name="place">The saw's place in the circle, 1 to 3.</param>
    public void init(int place)
    {
        dir = place switch
        {
            3 => new(0.5f, 0.86f),
            2 => new(0.5f, -0.86f),
            _ => new(-1, 0),
        };
        Follow();
    }

    protected override void Update()
    {
        dir = Vector2.Transform(dir, Matrix3x2.CreateRotation(MathF.Tau * TurnsASecond * Clock.Delta));
        Follow();
    }

    private void Follow() => Position = Registry.Hero.Middle.Position + dir;
}
