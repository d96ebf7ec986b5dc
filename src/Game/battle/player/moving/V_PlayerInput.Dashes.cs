namespace EmberWilds;

// A push of the stick after a blow is a dash
public partial class V_PlayerInput
{
    /// <summary>What is left of a dash after each step: it dies out within 0.8 units.</summary>
    private const float DashBrake = 0.83f;

    /// <summary>A dash leaves an afterimage after each such stretch.</summary>
    private const float AfterimageSpacing = 0.25f;

    private bool _dashes;
    private Vector2 _lastAfterimage;

    /// <summary>The speed of this step; it uses up the dash that a swing has armed.</summary>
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
