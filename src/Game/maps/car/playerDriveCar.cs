namespace EmberWilds;

/// <summary>A car that the player can drive. During the drive it hangs on him, and it is his body that moves.</summary>
public partial class playerDriveCar : Component, IAreaEvent
{
    /// <summary>How often it looks whether the player can get out here.</summary>
    private const float ExitCheckSeconds = 1;

    private const float StaysInSeconds = 1,
        SecondsBetweenWrecks = 10,
        FarExitDistance = 40;

    /// <summary>With <see cref="ExplainsItself"/> the player is told its keys as he gets in.</summary>
    public int type;

    /// <summary>The beam, the exhaust, and the fire of the wreck.</summary>
    public SceneObject car_light,
        smoke,
        deadLiZi;

    /// <summary>What touches the world during the drive: its solid round body, and the bumper that runs monsters over.</summary>
    public SceneObject? driveOb;

    /// <summary>Shown while it is parked.</summary>
    public SceneObject? parked;

    /// <summary>The key to get out shows within <see cref="showBtnFar"/> of these.</summary>
    public SceneObject[] showDownCarPointArr = [];
    public float showBtnFar = 7;
    public Figure carAnim;

    /// <summary>The zone in which the player is offered to get in.</summary>
    public M_Can_Talk talkPoint;

    /// <summary>Where the player stands when he has got out.</summary>
    public SceneObject outCarPos;

    public bool isInCar;

    /// <summary>Game time at which he got in.</summary>
    public float inCarTime;

    /// <summary>Seconds until the wreck bursts into flames once more, while the player lies dead.</summary>
    public float isPlayDeadTip;

    /// <summary>Seconds until the next look for a way out.</summary>
    public float checkDownCarTip;

    /// <inheritdoc cref="isPlayDeadTip"/>
    public ref float SecondsToNextWreck => ref isPlayDeadTip;

    /// <summary>It goes back to its place when the player comes back after a death.</summary>
    public bool isResetPos = true;

    /// <inheritdoc cref="isResetPos"/>
    public ref bool ReturnsToStart => ref isResetPos;

    /// <summary>Where it hangs in the map while nobody drives it.</summary>
    public SceneObject? initParent;

    /// <inheritdoc cref="initParent"/>
    public ref SceneObject? ParentWhenParked => ref initParent;

    public void playDeadNow()
    {
        SecondsToNextWreck = SecondsBetweenWrecks;
        Registry.Hero.MovingBody.Velocity = default;
        TurnWheels(carSpeed: 0);
        carAnim.Play("dead");
        (deadLiZi.Active, smoke.Active) = (true, false);
        ZoomBackAndSilence();
    }

    protected override void Awake() => ParentWhenParked = Object.Parent;

    protected override void Start()
    {
        deadLiZi.Active = false;
        if (Registry.Player.getCurDifficult() > Difficulty.Normal)
            showBtnFar = FarExitDistance;
    }

    protected override void FixedUpdate()
    {
        if (isInCar && ParentWhenParked is not { Exists: true })
            LeaveWithItsMap();
        else if (Registry.IsPlayerDead)
            LieWrecked();
        else if (isInCar && Registry.IsUsePressed && Clock.Now > inCarTime + StaysInSeconds)
        {
            driveEnd();
            Registry.IsUsePressed = false;
        }
        else if (isInCar)
            Drive();
    }

    /// <summary>The stick speaks once a frame, and a slow frame has several steps: all of them follow it.</summary>
    protected override void LateUpdate()
    {
        if (!_isStickFresh)
            joyVec2 = default;
        _isStickFresh = false;
        if (isInCar)
            KeepOwnSize();
    }

    private void Drive()
    {
        JoyMoveCheck();
        Move();
        checkDownCarTip -= Clock.StepSeconds;
        if (checkDownCarTip > 0)
            return;
        checkDownCarTip = ExitCheckSeconds;
        if (IsNearExit())
            Registry.Hud.showBtnDriveCar();
        else
            Registry.Hud.hideBtnDriveCar();
    }

    private bool IsNearExit()
    {
        foreach (var exit in showDownCarPointArr)
        {
            if (Util.DistanceToPlayer(exit.Position) <= showBtnFar)
                return true;
        }
        return false;
    }

    private void LieWrecked()
    {
        if (SecondsToNextWreck <= 0)
        {
            (ReturnsToStart, joyVec2) = (true, default);
            if (isInCar)
                playDeadNow();
        }
        SecondsToNextWreck -= Clock.StepSeconds;
    }
}
