namespace EmberWilds;

/// <summary>A car that the player can drive. During the drive it hangs on the player's object, and his body is what moves.</summary>
public partial class playerDriveCar : Component, IAreaEvent
{
    /// <summary>How many seconds lie between two checks whether the player can get out here.</summary>
    private const float ExitCheckSeconds = 1;

    private const float StaysInSeconds = 1,
        SecondsBetweenWrecks = 10,
        FarExitDistance = 40;

    /// <summary>The kind of car. With <see cref="ExplainsItself"/> a text explains the controls when the player gets in.</summary>
    public int type;

    /// <summary>The headlights, the exhaust smoke, and the fire of the wreck.</summary>
    public SceneObject car_light,
        smoke,
        deadLiZi;

    /// <summary>The object that touches the world during the drive: the car's solid body, and the bumper that runs monsters over.</summary>
    public SceneObject? driveOb;

    /// <summary>The object that is shown while the car is parked.</summary>
    public SceneObject? parked;

    /// <summary>Places where the player can get out. The button for getting out shows within <see cref="showBtnFar"/> of them.</summary>
    public SceneObject[] showDownCarPointArr = [];
    public float showBtnFar = 7;
    public Figure carAnim;

    /// <summary>The zone in which the player can get in.</summary>
    public M_Can_Talk talkPoint;

    /// <summary>Where the player stands when he has got out.</summary>
    public SceneObject outCarPos;

    public bool isInCar;

    /// <summary>The game time at which the player got in.</summary>
    public float inCarTime;

    /// <summary>Seconds until the wreck bursts into flames again, while the player is dead.</summary>
    public float isPlayDeadTip;

    /// <summary>Seconds until the next check whether the player can get out here.</summary>
    public float checkDownCarTip;

    /// <inheritdoc cref="isPlayDeadTip"/>
    public ref float SecondsToNextWreck => ref isPlayDeadTip;

    /// <summary>Whether the car goes back to its start when the player comes back after a death.</summary>
    public bool isResetPos = true;

    /// <inheritdoc cref="isResetPos"/>
    public ref bool ReturnsToStart => ref isResetPos;

    /// <summary>The car's parent in the map while nobody drives it.</summary>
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

    /// <summary>
    /// Forgets the position of the stick if it wasn't read in this frame. The stick is read once a frame, and
    /// all steps of a slow frame use the same position.
    /// </summary>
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
