namespace EmberWilds;

/// <summary>A car that the player can drive. During the drive it hangs on the player's object, and his body is what moves.</summary>
public partial class playerDriveCar : Component, IAreaEvent
{
    private const float ExitCheckSeconds = 1;

    private const float StaysInSeconds = 1,
        SecondsBetweenWrecks = 10,
        FarExitDistance = 40;

    /// <summary>With <see cref="ExplainsItself"/> a text explains the controls when the player gets in.</summary>
    public int type;

    public SceneObject car_light,
        smoke,
        deadLiZi;

    /// <summary>The car's solid body, and the bumper that runs monsters over.</summary>
    public SceneObject? driveOb;

    public SceneObject? parked;

    /// <summary>The places at which the player can get out.</summary>
    public SceneObject[] showDownCarPointArr = [];
    public float showBtnFar = 7;
    public Figure carAnim;

    public M_Can_Talk talkPoint;

    public SceneObject outCarPos;

    public bool isInCar;

    public float inCarTime;

    /// <summary>Seconds until the wreck bursts into flames again, while the player is dead.</summary>
    public float isPlayDeadTip;

    public float checkDownCarTip;

    public ref float SecondsToNextWreck => ref isPlayDeadTip;

    public bool isResetPos = true;

    public ref bool ReturnsToStart => ref isResetPos;

    public SceneObject? initParent;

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
