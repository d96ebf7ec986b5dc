namespace EmberWilds;

/// <summary>A line that runs across the band. It is used over and over.</summary>
public sealed class UI_BarrageItem : Component
{
    private const int GapBehind = 50,
        WayBeyondEdge = 30;

    public Label lbl_barrage_txt;

    /// <summary>The lane: its height.</summary>
    public int yKey;

    /// <summary>The band's left edge.</summary>
    public int endX;

    /// <summary>Seconds to the band's other edge; the text then runs out at the same pace, so that no line catches another.</summary>
    public float barrageSpeed;

    /// <inheritdoc cref="barrageSpeed"/>
    public ref float CrossingSeconds => ref barrageSpeed;
    public Vector2 startPos;
    public Action<UI_BarrageItem>? callBack;

    /// <summary>It runs on real time.</summary>
    private AttachedTween Run => field ??= Object.Get<AttachedTween>();

    /// <summary>Puts the line at its start; the callback hears when it has run through.</summary>
    public void Init(int x, int keyY, int endX, float barrageSpeed, Action<UI_BarrageItem> callBack)
    {
        (yKey, this.endX, this.CrossingSeconds, this.callBack) = (keyY, endX, barrageSpeed, callBack);
        startPos = new(x, keyY);
        Object.LocalPosition = startPos;
        Object.Active = true;
    }

    /// <summary>The text begins to run across the band.</summary>
    public void StartBarrage(string text)
    {
        lbl_barrage_txt.Text = text;
        float end = endX - lbl_barrage_txt.TextSize.X - WayBeyondEdge;
        // Of the four numbers of such a tween a place takes the first two
        (Run.From, Run.To) = (new(startPos, 0, 0), new(end, yKey, 0, 0));
        Run.Seconds = CrossingSeconds * (startPos.X - end) / (startPos.X - endX);
        Run.Rewind();
        Run.PlayForward();
    }

    /// <summary>Where the next line of the lane may begin.</summary>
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
