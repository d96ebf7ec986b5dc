namespace EmberWilds;

public class TweenMoveLoop : Swing
{
    public bool isLocal;

    /// <summary>
    /// Seconds for which the object moves in each half of the swing; for the rest of <see cref="Swing.skipTime"/> it
    /// stands still.
    /// </summary>
    public float moveTime;

    public float moveTipX,
        moveTipY;

    /// <summary>0 = the object swings around <see cref="initX"/> and <see cref="initY"/> as they are set. Any other value = it swings around the place where it first appears.</summary>
    public float initXOuter,
        initYOuter;

    public float initX,
        initY;

    /// <summary>True when the next half of the swing leads back.</summary>
    public bool isPlayOver;
    public bool isInit;

    protected override void OnEnable()
    {
        isPlayOver = false;
        skipTimeTip = AtOnce;
        init();
    }

    public void init()
    {
        if (isInit)
            return;
        isInit = true;
        var here = isLocal ? Object.LocalPosition : Position;
        if (initXOuter != 0)
            initX = here.X;
        if (initYOuter != 0)
            initY = here.Y;
    }

    protected override void Turn()
    {
        bool back = FlippedFrom(ref isPlayOver);
        int side = back ? -1 : 1;
        var ease = back ? Ease.OutQuad : Ease.Linear;
        var tweens = World.Tweens;
        float x = initX + side * moveTipX,
            y = initY + side * moveTipY;
        if (moveTipX != 0)
            Go(isLocal ? tweens.MoveLocalX(Object, x, moveTime) : tweens.MoveX(Object, x, moveTime));
        if (moveTipY != 0)
            Go(isLocal ? tweens.MoveLocalY(Object, y, moveTime) : tweens.MoveY(Object, y, moveTime));

        void Go(Tween way) => way.Ease(ease).StartedBy(this);
    }
}
