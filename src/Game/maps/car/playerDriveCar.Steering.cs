/*
 * Passes the stick's input on to the player's body, which carries the car. In each physics step
 * JoyMoveCheck must run before Move, which reads the key it has set.
 */
namespace EmberWilds;

public partial class playerDriveCar
{
    public readonly CarMotion motion = new();

    /// <summary>The position of the stick, and what it asks of the car: one of the texts in <see cref="CarMotion"/>.</summary>
    public Vector2 joyVec2;
    public string JoyKeyStr = CarMotion.StickAtRest;

    /// <summary>
    /// Cleared in each LateUpdate; a frame without a new report from the stick puts it back to
    /// rest.
    /// </summary>
    private bool _isStickFresh;

    public void JoyMoveing(float x, float y) => (joyVec2, _isStickFresh) = (new(x, y), true);

    public void JoyMoveCheck()
    {
        JoyKeyStr = CarMotion.KeyOf(joyVec2);
        if (JoyKeyStr != CarMotion.StickAtRest)
            Registry.Hero.Movement.faceAngel = Facing.DegreesOf(joyVec2);
    }

    public void Move()
    {
        var velocity = motion.Step(JoyKeyStr);
        Registry.Hero.MovingBody.Velocity = velocity;
        TurnWheels(velocity.X);
        // In reverse the smoke stays as it was.
        if (velocity.X >= 0)
            smoke.Active = velocity.X > 0;
    }

    private void TurnWheels(float carSpeed)
    {
        const float SpeedOfTheClip = 6;
        bool stands = carSpeed == 0;
        string state = stands ? "idle" : "move";
        if (carAnim.State != state)
            carAnim.Play(state);
        // A speed of 9 plays the clip 1.5 times as fast.
        carAnim.Speed = stands ? 1 : Math.Abs(carSpeed) / SpeedOfTheClip;
    }
}
