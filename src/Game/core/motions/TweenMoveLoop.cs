namespace EmberWilds;

/// <summary>Lets an object swing from one side of its place to the other.</summary>
public class TweenMoveLoop : Swing
{
    public bool isLocal;
    public float moveTime;

    /// <summary>How far it swings; 0 = not at all.</summary>
    public float moveTipX,
        moveTipY;

    /// <summary>Anything but 0: the middle is where the object stands now.</summary>
    public float initXOuter,
        initYOuter;
    public float initX,
        initY;
    public bool isPlayOver,
        isInit;

    protected override void OnEnable()
    {
        isPlayOver = false;
        skipTimeTip = 0.02f;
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
        bool back = Flip(ref isPlayOver);
        int side = back ? -1 : 1;
        var ease = back ? Ease.OutQuad : Ease.Linear;
        var tweens = World.Tweens;
        if (moveTipX != 0)
            (
                isLocal
                    ? tweens.MoveLocalX(Object, initX + side * moveTipX, moveTime)
                    : tweens.MoveX(Object, initX + side * moveTipX, moveTime)
            )
                .Ease(ease)
                .InRealTime();
        if (moveTipY != 0)
            (
                isLocal
                    ? tweens.MoveLocalY(Object, initY + side * moveTipY, moveTime)
                    : tweens.MoveY(Object, initY + side * moveTipY, moveTime)
            )
                .Ease(ease)
                .InRealTime();
    }
}
