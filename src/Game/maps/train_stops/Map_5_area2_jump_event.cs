namespace EmberWilds;

/// <summary>A train that passes without stopping. The player waits for the right moment, and jumps onto it.</summary>
public class Map_5_area2_jump_event : PlayerZone
{
    private const int LooksLeft = 1,
        OnlyPasses = 3;
    private const float PassSeconds = 16,
        WaitSeconds = 11,
        DarkSeconds = 1.2f,
        ArrivalSeconds = 0.6f;

    /// <summary>
    /// Where the player looks: 1 = down to the left, 2 and 3 = down to the right. With 3 the train only passes, and the
    /// player doesn't jump.
    /// </summary>
    public int type = LooksLeft;
    public SceneObject train,
        moveEndPos;

    public SceneObject? goToPos;

    private Vector2 _trainStart;
    private bool _isJumping,
        _liesDead;

    public void startEvent()
    {
        Registry.Hero.Movement.playerDir = type == LooksLeft ? Facing.DownLeft : Facing.DownRight;
        Audio_Util.PlayAmbienceSound("subway_train_cross", volume: 0.9f);
        World.Tweens.Kill(train);
        train.LocalPosition = _trainStart;
        World
            .Tweens.Move(train, moveEndPos.Position, PassSeconds)
            .Ease(Ease.Linear)
            .Then(() => Audio_Util.Stop("subway_train_cross", fadeSeconds: 1));
        if (type == OnlyPasses)
            return;
        Cutscene.Begin();
        _isJumping = true;
        World.Routines.Run(this, Jump());
    }

    protected override void Awake() => _trainStart = train.LocalPosition;

    protected override void PlayerEnters()
    {
        if (!Registry.IsPlayerDead && !_isJumping)
            startEvent();
    }

    /// <summary>Breaks the jump off when the player dies or leaves.</summary>
    protected override void Update()
    {
        if (_liesDead != Registry.IsPlayerDead)
            SwitchZone(isOn: !Registry.IsPlayerDead);
        _liesDead = Registry.IsPlayerDead;
        if (!_isJumping || !(Registry.IsPlayerDead || Registry.IsMapChanging))
            return;
        World.Routines.StopAll(this);
        if (Registry.IsPlayerDead)
            Cutscene.End();
        End();
    }

    private IEnumerator<float> Jump()
    {
        yield return WaitSeconds;
        Registry.Hero.TravelCover.Darken();
        Audio_Util.Play("jump_train");
        yield return DarkSeconds;
        CameraRig.JumpToPlayer();
        Registry.Hero.setPlayerPos(goToPos!.Position, WhoComesAlong.All);
        yield return ArrivalSeconds;
        Cutscene.End();
        End();
    }

    private void End()
    {
        _isJumping = false;
        Registry.Hero.TravelCover.Lighten();
    }
}
