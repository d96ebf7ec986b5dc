namespace EmberWilds;

// Body, hands and wing show the same moment of a pose, but hands that aim a gun don't swing with the player's steps
public partial class V_PlayerInput
{
    private const int WingOrder = 5;

    /// <summary>The player walks backwards when the cosine between his way and his facing is below this.</summary>
    private const float Backwards = -0.3f;

    /// <summary>The factor for the speed of the player's steps while he is slowed.</summary>
    private const float SlowedSteps = 0.5f;

    private int _steps;

    private Figure Figure => player.Figure;

    public string getAnimStartName() => HeroStates.View(playerDir, player.IsMech);

    /// <param name="fromAnyPose">
    /// False = changes the pose only if the player is shown walking in the direction in which he looks now.
    /// </param>
    public void playIdleAnim(bool fromAnyPose = true)
    {
        if (player.IsSwinging || Registry.IsPlayerDead)
            return;
        if (!fromAnyPose && Figure.State != HeroStates.Of(getAnimStartName(), "move"))
            return;
        Halt();
        ShowStance();
    }

    public void playMoveAnim(bool isChangeMoveDir)
    {
        if (player.IsSwinging)
            return;
        if (isChangeMoveDir || Figure.State != HeroStates.Of(getAnimStartName(), "move"))
            ShowStance();
        else
            KeepPace();
    }

    public void syncHandMove()
    {
        if (!player.IsSwinging && !Registry.IsPlayerDead)
            ShowStance();
    }

    public void RefreshPose() => syncHandMove();

    /// <summary>Plays the pose in which the player stands, walks or aims.</summary>
    private void ShowStance()
    {
        string view = getAnimStartName();
        if (!player.isShooting && (_facingOfShot != playerDir || player.IsMech))
            _gunIsUp = false;
        if (_gunIsUp && !isMoveing)
            Figure.Play(StandingShot(view), player.BarrelHand!.Progress);
        else if (IsFlinching && !isMoveing)
            PlayBody(HeroStates.Of(view, "hurt"), FlinchProgress);
        else
            PlayLoop(HeroStates.Of(view, isMoveing ? "move" : "idle"));
        if (!_gunIsUp)
        {
            string action =
                isMoveing ? "move_"
                : IsFlinching ? "hurt_"
                : "idle_";
            player.ShowHands(HandsShown.Main);
            player.playHandAnim(HeroStates.Of(view, action, getCurWeaponStr()), Figure.Progress);
        }
        checkSpeedAndFlip();
    }

    private void PlayLoop(string state)
    {
        string action = isMoveing ? "move" : "idle";
        bool goesOn = Figure.State.EndsWith(action, StringComparison.Ordinal);
        PlayBody(state, from: goesOn ? Figure.Progress : 0);
    }

    private void PlayBody(string state, float from)
    {
        Figure.Play(state, from);
        if (!player.wing.IsSwitchedOn)
            return;
        player.wing.Play(state, from);
        syncWingSort();
    }

    public void checkSpeedAndFlip()
    {
        KeepPace();
        if (isMoveing)
            Registry.MiningSecondsLeft = Math.Min(0, Registry.MiningSecondsLeft);
        float side = Facing.IsMirrored(playerDir) ? -1 : 1;
        Object.LocalScale = new Vector2(side, 1) * player.playerScaleTo;
        autoFlip.LocalScale = new(side, 1);
        Util.updatePlayerHandOrder();
    }

    private void KeepPace()
    {
        if (!isMoveing)
        {
            SetSpeed(player.isShooting ? player.BarrelHand?.Speed ?? 1 : 1);
            return;
        }
        float speed = MovingBody.Velocity.Length();
        Figure.WalkAt(speed);
        float pace = Figure.Speed * (Registry.IsSlowed ? SlowedSteps : 1);
        bool retreats = Vector2.Dot(MovingBody.Velocity, Facing.WayOf(playerDir)) < Backwards * speed;
        SetSpeed(retreats ? -pace : pace);
    }

    private void SetSpeed(float speed)
    {
        Figure.Speed = player.wing.Speed = speed;
        player.setHandAnimSpeed(speed);
    }

    private void RaiseDust()
    {
        int steps = (int)(Figure.Progress * 2);
        if (steps != _steps && isMoveing && Registry.ShowsEffects)
            World.Effects.Play("step_dust", Position, Facing.DegreesOf(MovingBody.Velocity));
        _steps = steps;
    }

    public void syncWingSort() =>
        player.wing.Order = Figure.Order + (Facing.ShowsBack(playerDir) ? WingOrder : -WingOrder);
}
