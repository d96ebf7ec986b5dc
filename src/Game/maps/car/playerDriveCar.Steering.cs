namespace EmberWilds;

// Steering: from the stick to the wheels
public partial class playerDriveCar
{
    /// <summary>Its speed.</summary>
    public readonly CarMotion motion = new();

    /// <summary>The stick since the last step, and which of the ways of <see cref="CarMotion"/> that is.</summary>
    public Vector2 joyVec2;
    public string JoyKeyStr = CarMotion.StickAtRest;

    /// <summary>The stick has been read since the last step.</summary>
    private bool _isStickFresh;

    /// <summary>Where the player holds the stick.</summary>
    public void JoyMoveing(float x, float y) => (joyVec2, _isStickFresh) = (new(x, y), true);

    /// <summary>Reads from the stick where he wants to go.</summary>
    public void JoyMoveCheck()
    {
        JoyKeyStr = CarMotion.KeyOf(joyVec2);
        if (JoyKeyStr != CarMotion.StickAtRest)
            Registry.Hero.Movement.faceAngel = Facing.DegreesOf(joyVec2);
    }

    /// <summary>Drives on for a step.</summary>
    public void Move()
    {
        var velocity = motion.Step(JoyKeyStr);
        Registry.Hero.MovingBody.Velocity = velocity;
        TurnWheels(velocity.X);
        if (velocity.X >= 0)
            smoke.Active = velocity.X > 0;
    }

    /// <summary>Plays its clip as fast as it drives.</summary>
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
