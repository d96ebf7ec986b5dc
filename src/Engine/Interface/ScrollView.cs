/*
 * Scrolls by moving its own object, while Area shifts the other way so that the visible part stays
 * where it is. Touches calls Hold, then Drag or PullKnob, then Release; Animate does nothing in
 * between, and afterwards rolls on or glides. A glide (_goal) and a roll (_speed) exclude each
 * other, and ScrollTo ends both before it starts anything new. Offsets are measured from the start
 * of the content, whatever the direction.
 */
namespace Engine;

/// <summary>Shows a part of its content. To scroll, the view's object moves with its content; only the visible area stays.</summary>
public sealed class ScrollView : Widget
{
    private const float WheelStep = 60,
        BarWidth = 10,
        Braking = 4,
        Stiffness = 12,
        LeastKnob = 24;

    /// <summary>Content that is longer than the view by no more than this needs no scrolling.</summary>
    private const float EmptyEnd = 4;

    public bool Vertical { get; set; } = true;
    public string BarArt { get; set; } = "";
    public string KnobArt { get; set; } = "";

    public ScrollView() => Clips = true;

    private float _offset,
        _heldFrom,
        _speed;

    /// <summary>The offset to which the content glides; NaN while it doesn't glide.</summary>
    private float _goal = float.NaN;
    private bool _held;
    private Picture? _bar,
        _knob;

    /// <summary>
    /// The area without the scroll shift. Children keep their local positions while the view
    /// scrolls, so content is measured against this box.
    /// </summary>
    internal override Box Room => base.Area;

    public override Box Area
    {
        get
        {
            var shift = Shift(_offset);
            return new(base.Area.Low - shift, base.Area.High - shift);
        }
    }

    /// <summary>0 at the start of the content, and <see cref="MostOffset"/> at its end.</summary>
    public float Offset
    {
        get => _offset;
        // Doesn't clamp, so that a drag can pass the ends; ScrollTo does.
        set
        {
            Object.LocalPosition += Shift(value) - Shift(_offset);
            _offset = value;
        }
    }

    public float MostOffset
    {
        get
        {
            var content = Content();
            float hidden = Vertical ? Room.Low.Y - content.Low.Y : content.High.X - Room.High.X;
            return hidden > EmptyEnd ? hidden : 0;
        }
    }

    public void ScrollToStart() => ScrollTo(offset: 0);

    public void ScrollTo(float offset, bool smoothly = false)
    {
        offset = Math.Clamp(offset, 0, MostOffset);
        (_speed, _goal) = (0, float.NaN);
        if (smoothly)
            _goal = offset;
        else
            Offset = offset;
    }

    public void ScrollToCell(int index, float cellLength, bool smoothly = false) =>
        ScrollTo(index * cellLength, smoothly);

    /// <summary>
    /// Moves no further than needed: in a view of 300 at offset 0, the range 350 to 400 gives
    /// offset 100. If the range is longer than the view, its start wins.
    /// </summary>
    public void Reveal(float from, float to, bool smoothly = false)
    {
        float seen = Vertical ? Room.Size.Y : Room.Size.X;
        ScrollTo(Math.Min(from, Math.Max(_offset, to - seen)), smoothly);
    }

    /// <summary>
    /// Tells whether content is still hidden in this direction, with a tolerance of 1 unit.
    /// </summary>
    internal bool GoesOn(Vector2 way)
    {
        float further = Vertical ? -way.Y : way.X;
        return further > 0 ? _offset < MostOffset - 1 : further < 0 && _offset > 1;
    }

    /// <summary>
    /// A negative hidden length is the distance inside the edge, so a box closer to it than the
    /// margin also scrolls.
    /// </summary>
    internal void Reveal(Box box, float more)
    {
        var seen = Area.Through(Object.ToWorld);
        float hiddenAtEnd = Vertical ? seen.Low.Y - box.Low.Y : box.High.X - seen.High.X,
            hiddenAtStart = Vertical ? box.High.Y - seen.High.Y : seen.Low.X - box.Low.X;
        if (hiddenAtEnd + more > 0)
            ScrollTo(_offset + hiddenAtEnd + more, smoothly: true);
        else if (hiddenAtStart + more > 0)
            ScrollTo(_offset - hiddenAtStart - more, smoothly: true);
    }

    internal bool Hides(Box box) => !Area.Through(Object.ToWorld).Contains(box.Middle);

    internal void BringToStart(Box box)
    {
        var seen = Area.Through(Object.ToWorld);
        float way = Vertical ? seen.High.Y - box.High.Y : box.Low.X - seen.Low.X,
            length = Vertical ? box.Size.Y : box.Size.X;
        // Leaves one box length free before the box: 200 from the start and 50 long, it scrolls by
        // 150.
        ScrollTo(_offset + way - length, smoothly: true);
    }

    private Vector2 Shift(float offset) => Vertical ? new(0, offset) : new(-offset, 0);

    private Box Content()
    {
        // Begins as an empty box at the content's start, so a view without children has nothing to
        // scroll.
        var all = new Box(Room.Low with { Y = Room.High.Y }, Room.Low with { Y = Room.High.Y });
        for (int i = 0; i < Object.Children.Count; i++)
        {
            var child = Object.Children[i];
            if (!child.Active || child.Find<Widget>() is not { } widget)
                continue;
            var area = widget.Area;
            all = all.Join(
                new(
                    area.Low * child.LocalScale + child.LocalPosition,
                    area.High * child.LocalScale + child.LocalPosition
                )
            );
        }
        return all;
    }

    /// <summary>
    /// Expects a position newly set without the scroll shift, and adds it again.
    /// </summary>
    internal override void OnPlaced() => Object.LocalPosition += Shift(_offset);

    internal void Hold() => (_held, _heldFrom, _speed, _goal) = (true, _offset, 0, float.NaN);

    internal void Drag(Vector2 by)
    {
        float way = Vertical ? by.Y : -by.X,
            longest = MostOffset;
        bool outside = _offset < 0 || _offset > longest;
        Offset += outside ? way / 3 : way; // beyond the ends of the content, it moves only a third as far as the finger
        // Averages old and new speed. A finger that rests before it is lifted halves the speed in
        // each frame, so the content hardly rolls on.
        if (Clock.RealDelta > 0)
            _speed = _speed * 0.5f + way / Clock.RealDelta * 0.5f;
    }

    internal void Release() => _held = false;

    /// <summary>
    /// Counts from the goal of a running glide, so that quick wheel steps add up.
    /// </summary>
    internal void Turn(float wheel) =>
        ScrollTo((float.IsNaN(_goal) ? _offset : _goal) - wheel * WheelStep, smoothly: true);

    internal override void Animate()
    {
        // At another offset than 0, a resting view is still checked, since its content may have
        // become shorter.
        if (_held || (_speed == 0 && float.IsNaN(_goal) && _offset == 0))
            return;
        float longest = MostOffset;
        if (_offset < 0 || _offset > longest)
            (_goal, _speed) = (Math.Clamp(_offset, 0, longest), 0);
        if (!float.IsNaN(_goal))
            GlideToGoal(Clock.RealDelta);
        else if (_speed != 0)
            RollOn(Clock.RealDelta);
    }

    private void GlideToGoal(float seconds)
    {
        const float Arrived = 0.2f;
        // The remaining distance shrinks by the same factor per second at any frame rate: in 1/60
        // s, 100 becomes about 82. It would never reach 0, hence the jump at the end.
        float next = _goal + (_offset - _goal) * MathF.Exp(-Stiffness * seconds);
        if (MathF.Abs(next - _goal) < Arrived)
            (next, _goal) = (_goal, float.NaN);
        Offset = next;
    }

    private void RollOn(float seconds)
    {
        const float Slowest = 5;
        Offset += _speed * seconds;
        _speed *= MathF.Exp(-Braking * seconds);
        if (MathF.Abs(_speed) < Slowest)
            _speed = 0;
    }

    private bool HasBar => BarArt.Length > 0 && Vertical && MostOffset > 0;

    /// <summary>
    /// Built from Area and not Room, so that the bar stays in place while the object moves.
    /// </summary>
    private Box BarBox => new(Area.Low with { X = Area.High.X - BarWidth }, Area.High);

    private Box KnobBox
    {
        get
        {
            var bar = BarBox;
            // With a view of 300 and 300 hidden, the knob is 150 long; at offset 150 its top lies
            // 75 below the bar's top.
            float length = KnobLength,
                top = bar.High.Y - Math.Clamp(_offset / MostOffset, 0, 1) * (bar.Size.Y - length);
            return new(bar.Low with { Y = top - length }, bar.High with { Y = top });
        }
    }

    private float KnobLength => Math.Max(LeastKnob, Room.Size.Y * Room.Size.Y / (Room.Size.Y + MostOffset));

    /// <summary>
    /// HasBar must come before KnobBox, which divides by MostOffset.
    /// </summary>
    internal bool HasKnobAt(Vector2 at) =>
        BarBox.Contains(Object.ToLocal(at)) && HasBar && KnobBox.Contains(Object.ToLocal(at));

    /// <summary>
    /// The way counts from where the press began, hence _heldFrom. In the example of KnobBox,
    /// pulling 75 down scrolls by 150.
    /// </summary>
    internal void PullKnob(Vector2 way) =>
        ScrollTo(_heldFrom - way.Y * MostOffset / (Room.Size.Y - KnobLength));

    internal override void DrawOver(Canvas canvas)
    {
        if (!HasBar)
            return;
        canvas.Slice(_bar ??= World.Pictures[BarArt], BarBox, scale: 1, Tint);
        canvas.Slice(_knob ??= World.Pictures[KnobArt], KnobBox, scale: 1, Tint);
    }
}
