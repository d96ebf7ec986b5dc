namespace EmberWilds;

/// <summary>A line of text that runs across a band of the screen, from right to left.</summary>
public sealed class UI_BarrageItem : Component
{
    private const int GapBehind = 50,
        WayBeyondEdge = 30;

    public Label lbl_barrage_txt;

    /// <summary>The y coordinate of the line's lane.</summary>
    public int yKey;

    /// <summary>The left edge of the band.</summary>
    public int endX;

    /// <summary>The seconds until the first letter has reached the band's left edge.</summary>
    public float barrageSpeed;

    /// <inheritdoc cref="barrageSpeed"/>
    public ref float CrossingSeconds => ref barrageSpeed;
    public Vector2 startPos;
    public Action<UI_BarrageItem>? callBack;

    private AttachedTween Run => field ??= Object.Get<AttachedTween>();

    public void Init(int x, int keyY, int endX, float barrageSpeed, Action<UI_BarrageItem> callBack)
    {
        (yKey, this.endX, this.CrossingSeconds, this.callBack) = (keyY, endX, barrageSpeed, callBack);
        startPos = new(x, keyY);
        Object.LocalPosition = startPos;
        Object.Active = true;
    }

    public void StartBarrage(string text)
    {
        lbl_barrage_txt.Text = text;
        float end = endX - lbl_barrage_txt.TextSize.X - WayBeyondEdge;
        // A tween that moves something uses only the first two of its four numbers
        (Run.From, Run.To) = (new(startPos, 0, 0), new(end, yKey, 0, 0));
        Run.Seconds = CrossingSeconds * (startPos.X - end) / (startPos.X - endX);
        Run.Rewind();
        Run.PlayForward();
    }

    public int GetNextPositionX() =>
        (int)MathF.Floor(Object.LocalPosition.X + lbl_barrage_txt.TextSize.X) + GapBehind;

    public void onBarrageEnd()
    {
        Run.Rewind();
        lbl_barrage_txt.Text = "";
        callBack?.Invoke(this);
    }

    protected override void Update()
    {
        if (Run.Progress >= 1)
            onBarrageEnd();
    }
}
