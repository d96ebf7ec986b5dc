/*
 * Turns the stick's position into the car's speed. KeyOf reduces the stick to one of the texts,
 * and Step adds thrust, brakes a car that rolls against the driver's wish, and lays the boost from
 * Steer on top. moveVec and the two boosts carry over between steps, so all three must be cleared
 * to bring the car to rest.
 */
namespace EmberWilds;

/// <summary>How the car changes its speed.</summary>
public sealed class CarMotion
{
    public const string Up = "W",
        Back = "A",
        Down = "S",
        StickAtRest = "";

    private const float LeastLeanSquared = 1e-10f,
        SteersAbove = 2,
        SteersBackBelow = -1,
        Swerve = 0.2f,
        SwerveBack = 0.104f,
        MostUp = 3.5f,
        MostDown = 1.75f,
        MostUpBack = 2.6f,
        MostDownBack = 1.2f;

    /// <summary>By how much the speed changes at each time step (0.02 s).</summary>
    private static readonly Vector2 Thrust = new(0.08f, -0.04f),
        Brake = new(0.16f, 0.08f);
    /// <summary>
    /// Both limits lie on the line of Thrust, so clamping does not bend the car's course: 10 / 0.08
    /// and 5 / 0.04 are both 125 steps.
    /// </summary>
    private static readonly Vector2 Least = new(-3, -5),
        Most = new(10, 1.5f);

    public Vector2 moveVec;

    /// <summary>The speed that steering adds.</summary>
    public float moveUp,
        moveDown;

    public static string KeyOf(Vector2 stick)
    {
        if (stick.LengthSquared() < LeastLeanSquared)
            return StickAtRest;
        // Angles outside both ranges, such as 10 or 345, count as Up.
        return Facing.DegreesOf(stick) switch
        {
            >= 150 and < 210 => Back,
            >= 210 and < 340 => Down,
            _ => Up,
        };
    }

    /// <summary>Computes the car's speed for the next time step (0.02 s), and returns it.</summary>
    public Vector2 Step(string key)
    {
        bool isBack = key == Back;
        // Any key but Back drives forwards, even the stick at rest.
        moveVec = Vector2.Clamp(moveVec + (isBack ? -Thrust : Thrust), Least, Most);
        bool isSteering = Steer(key);
        // Going back at (4, -2), thrust gives (3.92, -1.96) and the brake then (3.76, -1.88).
        if (!isSteering && (isBack ? moveVec.X > 0 : moveVec.X < 0))
            moveVec = new(TowardsZero(moveVec.X, Brake.X), TowardsZero(moveVec.Y, Brake.Y));
        // The boost is not stored in moveVec, or it would pile up with each step.
        return moveVec + new Vector2(Math.Sign(moveVec.X) * moveUp, Math.Sign(moveVec.Y) * moveDown);
    }

    private static float TowardsZero(float value, float by) =>
        Math.Sign(value) * Math.Max(0, Math.Abs(value) - by);

    private static float Boosted(float boost, bool grows, float by, float most) =>
        grows ? Math.Min(boost + by, most) : Math.Max(boost - by, 0);

    private bool Steer(string key)
    {
        bool isSteering = key is Up or Down && moveVec.X is > SteersAbove or < SteersBackBelow;
        bool goesUp = isSteering && key == Up,
            goesDown = isSteering && key == Down;
        if (moveVec.X > 0)
        {
            moveUp = Boosted(moveUp, goesUp, Swerve, MostUp);
            moveDown = Boosted(moveDown, goesDown, Swerve, MostDown);
        }
        else if (moveVec.X < 0)
        {
            // In reverse the boosts swap: Y is now positive, so moveDown is the one that lifts the
            // car.
            moveDown = Boosted(moveDown, goesUp, SwerveBack, MostDownBack);
            moveUp = Boosted(moveUp, goesDown, SwerveBack, MostUpBack);
        }
        return isSteering;
    }
}
