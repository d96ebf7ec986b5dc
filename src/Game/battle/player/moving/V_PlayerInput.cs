namespace EmberWilds;

/// <summary>Moves the hero by the stick and plays the poses of his body.</summary>
public partial class V_PlayerInput : Component
{
    private const float DashFactor = 2,
        SlowedFactor = 0.25f,
        DashSeconds = 0.2f,
        LeastWay = 1e-5f,
        LongestShotSeconds = 5;

    public V_Player player;

    /// <summary>A child object that is mirrored whenever the body is.</summary>
    public SceneObject autoFlip;

    /// <summary>The <see cref="Facing"/> in which the player looks.</summary>
    public int playerDir = Facing.Up;

    /// <summary>The <see cref="Facing"/> in which the player last walked; -1 before his first step.</summary>
    public int curMoveDir = -1;

    /// <summary>The angle of the last aim or step in degrees; -1 if the stick was in its middle after that.</summary>
    public float faceAngel;
    public bool isMoveing;

    /// <summary>Game time before which the stick does nothing.</summary>
    public float nextCanMove;

    /// <summary>A shot is given up after this many real seconds if its end was never played.</summary>
    public float fixShootLag = LongestShotSeconds;
    public ref float ShotGivenUpAfter => ref fixShootLag;

    private Body MovingBody => player.MovingBody;

    /// <param name="stick">The direction of the stick, of length 1, or zero.</param>
    public void JoyMoveCheck(Vector2 stick)
    {
        if (Clock.Now < nextCanMove)
            return;
        faceAngel = -1;
        if (stick == default)
        {
            stopMove();
            return;
        }
        faceAngel = Facing.DegreesOf(stick);
        MovingBody.Velocity = stick * TakeSpeed();
        int walkedTo = curMoveDir;
        if (!player.KeepsFacingTarget)
            playerDir = curMoveDir = Facing.OfStick(faceAngel);
        if (player.IsSwinging)
            return;
        isMoveing = true;
        if (!Registry.IsSlowed)
            Footsteps.Sound(Position);
        playMoveAnim(isChangeMoveDir: walkedTo != curMoveDir);
    }

    public void stopMove()
    {
        bool wasWalking = isMoveing;
        Halt();
        if (wasWalking)
            playIdleAnim();
    }

    public void Halt()
    {
        MovingBody.Velocity = default;
        if (isMoveing)
            Audio_Util.stopAllMoveSound();
        isMoveing = _dashes = false;
    }

    public void dirToOneObject(SortLiveUtil? somebody, SceneObject? point = null) =>
        TurnTo(point ?? somebody?.Middle);

    public void TurnTo(SceneObject? target)
    {
        if (target == null)
            return;
        faceAngel = Facing.DegreesOf(target.Position - player.Middle.Position);
        int facing = Facing.TowardsTarget(faceAngel);
        if (facing == playerDir)
            return;
        playerDir = facing;
        RefreshPose();
    }

    /// <summary>Ends the tutorial's hint at the stick.</summary>
    public void tenTouch()
    {
        if (Registry.InControl == Guide.Practice && Registry.Hud?.StickPointer is { Active: true } hint)
            hint.Active = false;
    }

    protected override void Update()
    {
        ShotGivenUpAfter = player.isShooting ? ShotGivenUpAfter - Clock.RealDelta : LongestShotSeconds;
        if (ShotGivenUpAfter <= 0)
            player.ShootEnd(mayFireAgain: false);
        StandUpWhenRevived();
        FollowAim();
        RecoverFromHit();
        RaiseDust();
    }
}
