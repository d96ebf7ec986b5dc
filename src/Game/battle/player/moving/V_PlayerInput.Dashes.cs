namespace EmberWilds;

// How a push of the stick after a blow becomes a dash
public partial class V_PlayerInput
{
    /// <summary>The share of a dash's speed that is left after each time step of 0.02 s.</summary>
    private const float DashBrake = 0.83f;

    private const float AfterimageSpacing = 0.25f;

    private bool _dashes;
    private Vector2 _lastAfterimage;

    private float TakeSpeed()
    {
        float speed = Consts.PlayerSpeed * (1 + Registry.Player.curMoveSpeedUpRate);
        _dashes = player.MayDash;
        if (!_dashes)
            return Registry.IsSlowed ? speed * SlowedFactor : speed;
        player.MayDash = false;
        nextCanMove = Clock.Now + DashSeconds;
        _lastAfterimage = Position;
        World.Effects.Play("dodge", Position, faceAngel);
        return speed * DashFactor;
    }

    protected override void FixedUpdate()
    {
        if (!_dashes)
            return;
        MovingBody.Velocity *= DashBrake;
        if (Vector2.Distance(Position, _lastAfterimage) >= AfterimageSpacing)
        {
            _lastAfterimage = Position;
            player.LeaveAfterimage();
        }
        if (!player.IsSwinging && Clock.Now >= nextCanMove)
            Halt();
    }
}
