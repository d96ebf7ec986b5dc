namespace EmberWilds;

/// <summary>A huge press that sinks into the pit and rises again, and shakes the ground near it.</summary>
public class M_bigPit_build_move : Component
{
    private const int Moving = 1,
        MostSounds = 4;
    private const float Volume = 0.55f,
        SecondsBetweenStarts = 6.5f,
        MostExtraSeconds = 1.5f;

    public Vector2 startPos;
    public float checkMoveTimeTip = 3;

    public bool isDown = true;

    /// <summary>In world units; below 0 = down.</summary>
    public float moveY = -15;

    /// <summary>Whether the press disappears when its next move is due.</summary>
    public bool isClose;

    public bool isShake = true;

    /// <summary>How often the press was heard.</summary>
    public int soundShowCount;

    /// <summary>Only a press of kind 1 sinks into the pit.</summary>
    public int machine_type = Moving;

    private bool IsFelt => isShake && Util.IsFeltAt(Position);
    private bool IsHeard => IsFelt && soundShowCount < MostSounds;

    protected override void Awake() => (startPos, soundShowCount) = (Position, 0);

    protected override void Update()
    {
        if (Clock.Scale == 0 || (checkMoveTimeTip -= Clock.RealDelta) > 0)
            return;
        checkMoveTimeTip = SecondsBetweenStarts + Util.rndFloat(0, MostExtraSeconds);
        if (isClose)
            Object.Active = isClose = false;
        else if (!isDown)
            Rise();
        else if (machine_type == Moving)
            Sink();
        else
            Position = startPos;
    }

    private void Sink()
    {
        if (IsHeard)
        {
            Audio_Util.Play("bigPit_machine_start", Object, Volume);
            soundShowCount++;
        }
        Move(startPos.Y + moveY, seconds: 5, Ease.InQuint, shakesAfter: 1);
    }

    private void Rise()
    {
        if (IsHeard)
            Audio_Util.Play("bigPit_machine_stop", Object, Volume);
        Move(startPos.Y, seconds: 7, Ease.OutQuint, shakesAfter: 3.4f);
    }

    private void Move(float y, float seconds, Ease ease, float shakesAfter)
    {
        isDown = !isDown;
        World.Tweens.Kill(Object);
        World.Tweens.MoveY(Object, y, seconds).Ease(ease);
        After(shakesAfter, Shake);
    }

    private void Shake()
    {
        if (IsFelt)
            Util.shakeCamera(ShakeKind.Machine, jolts: 60);
    }
}
