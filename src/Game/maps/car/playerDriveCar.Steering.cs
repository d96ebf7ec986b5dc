namespace EmberWilds;

// How the stick steers the car
public partial class playerDriveCar
{
    /// <summary>How the car moves.</summary>
    public readonly CarMotion motion = new();

    /// <summary>
    /// The position of the stick, and what it asks of the car: one of the texts in <see cref="CarMotion"/>.
    /// </summary>
    public Vector2 joyVec2;
    public string JoyKeyStr = CarMotion.StickAtRest;

    /// <summary>Whether the stick has been read in this frame.</summary>
    private bool _isStickFresh;

    /// <summary>Notes the position of the stick.</summary>
    public void JoyMoveing(float x, float y) => (joyVec2, _isStickFresh) = (new(x, y), true);

    /// <summary>Finds out what the stick asks of the car.</summary>
    public void JoyMoveCheck()
    {
        JoyKeyStr = CarMotion.KeyOf(joyVec2);
        if (JoyKeyStr != CarMotion.StickAtRest)
            Registry.Hero.Movement.faceAngel = Facing.DegreesOf(joyVec2);
    }

    /// <summary>Moves the car for one time step (0.02 s).</summary>
    public void Move()
    {
        var velocity = motion.Step(JoyKeyStr);
        Registry.Hero.MovingBody.Velocity = velocity;
        TurnWheels(velocity.X);
        if (velocity.X >= 0)
            smoke.Active = velocity.X > 0;
    }

    /// <summary>Plays the clip of the turning wheels, as fast as the car drives.</summary>
    private void TurnWheels(float carSpeed)
    {
        const float SpeedOfTheClip = 6;
        bool stands = carSpeed == 0;
        string state = stands ? "idle" : "move";
        if (carAnim.State != state)
            carAnim.Play(state);
        carAnim.Speed = stands ? 1 : Math.Abs(carSpeed) / SpeedOfTheClip;
    }
}
