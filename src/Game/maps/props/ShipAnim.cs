namespace EmberWilds;

/// <summary>Moves a prop to a place and back, for ever.</summary>
public class ShipAnim : Component
{
    /// <summary>In its parent's space.</summary>
    public float tarX,
        tarY;

    /// <summary>Seconds for one way.</summary>
    public float time = 5;

    /// <summary>Plays a state for each way; null for a prop that is only a picture.</summary>
    public Figure? animator;

    /// <summary>It glides back; otherwise it jumps.</summary>
    public bool isMoveBack = true;

    /// <summary>Seconds until it sets out again.</summary>
    public float timeTip;

    /// <summary>The next way leads out.</summary>
    public bool isBig = true;

    /// <summary>Where it begins.</summary>
    public Vector2 initPos;

    protected override void Start() => initPos = Object.LocalPosition;

    protected override void Update()
    {
        if (!Clock.IsDueInRealTime(ref timeTip))
            return;
        timeTip = time;
        World.Tweens.Kill(Object);
        if (isBig || isMoveBack)
            World.Tweens.MoveLocal(Object, isBig ? new(tarX, tarY) : initPos, time).Ease(Ease.InOutSine);
        else
            Object.LocalPosition = initPos;
        animator?.Play(isBig ? "idle" : "idle_back");
        isBig = !isBig;
    }
}
