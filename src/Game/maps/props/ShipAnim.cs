namespace EmberWilds;

/// <summary>Moves a prop to a place and back, again and again.</summary>
public class ShipAnim : Component
{
    /// <summary>The place to which the prop moves, in its parent's space.</summary>
    public float tarX,
        tarY;
    public float time = 5;

    /// <summary>The figure that plays a state for each direction; null for a prop that is only a picture.</summary>
    public Figure? animator;

    /// <summary>True when the prop glides back, false when it jumps back.</summary>
    public bool isMoveBack = true;

    public float timeTip;

    /// <summary>Whether the next move leads away from <see cref="initPos"/>.</summary>
    public bool isBig = true;

    public Vector2 initPos;

    protected override void Start() => initPos = Object.LocalPosition;

    protected override void Update()
    {
        if (!Clock.CountDown(ref timeTip))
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
