namespace EmberWilds;

/// <summary>Turns the pages of a strip, by a swipe or by its two buttons.</summary>
public sealed class MyScrollRectHelper : Component
{
    private const float DRAG_SPEED = 0.5f, // seconds that the turn of a page takes
        DRAG_OFFECT = 30; // the shortest swipe that turns a page

    public int ITEM_NUM = 3,
        PAGE_WIDTH = 780;

    /// <summary>Counted from 1.</summary>
    public int curIndex = 1;
    public float beganX,
        beganY;

    public bool isPlay;
    public bool isPress;

    public bool isPageFoot,
        isHomePage = true;
    public SceneObject?[] Item_Objects = [];
    public Action<int>? onMoveEnd;

    private Vector2 Pointer => World.Input.Pointer / World.Interface.Scale;

    public void SetMoveEnd(Action<int> onMoveEnd) => this.onMoveEnd = onMoveEnd;

    public void Init()
    {
        Item_Objects = new SceneObject?[ITEM_NUM];
        for (int i = 0; i < ITEM_NUM; i++)
        {
            Item_Objects[i] = Object.Child($"item_{i + 1}");
            Item_Objects[i]?.Child("Background")?.OnPress(OnPressEvent);
        }
    }

    public void OnPressEvent(SceneObject obj, bool isDown)
    {
        var at = Pointer;
        if (isDown)
        {
            (beganX, beganY) = (at.X, at.Y);
            isPress = true;
            return;
        }
        if (isPress && !isPlay)
            if (at.X - beganX > DRAG_OFFECT && !isHomePage)
                RightDrag();
            else if (beganX - at.X > DRAG_OFFECT && !isPageFoot)
                LeftDrag();
        isPress = false;
    }

    public void OnLeftBtnClick()
    {
        if (!isPlay && !isHomePage)
            RightDrag();
    }

    public void OnRightBtnClick()
    {
        if (!isPlay && !isPageFoot)
            LeftDrag();
    }

    /// <summary>Moves the strip to the left, to the next page.</summary>
    public void LeftDrag() => Turn(1);

    public void RightDrag() => Turn(-1);

    private void Turn(int pages)
    {
        isPlay = true;
        float x = Object.LocalPosition.X - PAGE_WIDTH * pages;
        World
            .Tweens.MoveLocalX(Object, x, DRAG_SPEED)
            .InRealTime()
            .Then(() =>
            {
                isPlay = false;
                Arrive(curIndex + pages);
            });
    }

    public void OnGoToMap(int page)
    {
        World.Tweens.Kill(Object);
        isPlay = false;
        Object.LocalPosition = Object.LocalPosition with { X = PAGE_WIDTH * (1 - page) };
        Arrive(page);
    }

    /// <summary>Puts an object to a place where it stays when the screen gets another shape.</summary>
    public static void Put(SceneObject o, Vector2 place)
    {
        o.LocalPosition = place;
        if (o.Find<Widget>() is { Place: { } written } widget)
            widget.Place = written with { At = place };
    }

    private void Arrive(int page)
    {
        Put(Object, Object.LocalPosition);
        curIndex = page;
        (isHomePage, isPageFoot) = (page == 1, page == ITEM_NUM);
        onMoveEnd?.Invoke(page);
    }
}
