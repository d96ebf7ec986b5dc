namespace Engine;

/// <summary>Lets the arrow keys choose a widget in the foremost window, and Enter tap it.</summary>
internal sealed class KeyChoice(World world, WidgetList shown, EnterLimits limits)
{
    /// <summary>A window must be open this long before the arrows move on from its chosen button.</summary>
    private const float SecondsToLook = 0.6f;

    /// <summary>After this time without a window, all choices are forgotten.</summary>
    private const float SecondsBetweenWindows = 0.5f;

    /// <summary>Farther away than any widget on the screen.</summary>
    private const float AfterAllOthers = 100_000;

    /// <summary>How much of the next row stays visible.</summary>
    private const float Peek = 30;

    private static readonly (Key Key, Vector2 Way)[] Arrows =
    [
        (Key.Left, -Vector2.UnitX),
        (Key.Right, Vector2.UnitX),
        (Key.Up, Vector2.UnitY),
        (Key.Down, -Vector2.UnitY),
    ];

    /// <summary>The last choice in each window, with the latest at the end.</summary>
    private readonly List<(TouchArea Area, Vector2 At)> _choices = [];

    /// <summary>The last button that the Enter key has chosen without pressing it.</summary>
    private Button? _chosenByEnter;
    private float _lastInUseAt;

    /// <summary>Whether a key has chosen <see cref="Chosen"/>, and Enter hasn't pressed it yet.</summary>
    private bool _isMeant;

    /// <summary>The row that Enter has selected in a list; null as soon as <see cref="Chosen"/> is another widget.</summary>
    private Button? _selected;

    public TouchArea? Chosen { get; private set; }

    public Button? Answer => Chosen is Button button && Taps(button) && limits.Allows(button) ? button : null;

    /// <summary>Chooses a button for the Enter key, which presses it the next time.</summary>
    public void Choose(Button button)
    {
        (Chosen, _chosenByEnter, _isMeant) = (button, button, true);
        Remember(button);
        button.Object.FindInParents<ScrollView>()?.Reveal(button.Box, Peek);
    }

    /// <param name="keys">Tells which button Enter presses while none is chosen.</param>
    public void Frame(KeyPresses keys)
    {
        var input = world.Input;
        bool areArrowsInUse = world.Interface.HasVeil || world.Interface.ArrowsBeginIn != null;
        if (areArrowsInUse)
            _lastInUseAt = world.Clock.RealNow;
        if (input.Fingers.Count > 0 || world.Clock.RealNow > _lastInUseAt + SecondsBetweenWindows)
            _choices.Clear();
        Chosen = areArrowsInUse ? FindChosen() : null;
        if (
            Chosen is Button { KnowsEnter: true } used
            && !limits.Allows(used)
            && EnterLimits.RowOf(used) == null
        )
        {
            _choices.RemoveAt(_choices.Count - 1); // so that the next arrow begins at this button, not beside it
            Chosen = null;
        }
        if (Chosen != _selected)
            _selected = null;
        if (input.AreKeysUp || world.Interface.Focus != null || !areArrowsInUse)
            return;
        foreach (var (key, way) in Arrows)
            if (
                input.Pressed(key)
                && !AreArrowsTaken()
                && (Chosen == null ? FromUsedUp(way) ?? keys.AnswerToArrow() ?? First(way) : Next(Chosen, way))
                    is { } next
            )
                MoveTo(next);
        if (Chosen != null)
            _choices[^1] = (_choices[^1].Area, Chosen.Box.Middle);
        if (
            Chosen == null
            || !input.Pressed(Key.Enter)
            || Panel.HasJustOpened(Chosen.Object)
            || Chosen is Button pressed && !limits.Allows(pressed)
        )
            return;
        if (!world.Interface.HasVeil)
            _choices.Clear();
        if (Chosen == _selected && MainButtonOf(Chosen, keys) is { } main)
        {
            MoveTo(main);
            return;
        }
        var button = Chosen as Button;
        if (button != null && _isMeant && world.Interface.OnlySelects?.Invoke(button) == true)
            _selected = button;
        if (button == null || Taps(button))
            Tap(Chosen);
        _isMeant = false;
    }

    private void Tap(TouchArea area)
    {
        if (area is Button button)
            limits.NotePress(button);
        world.Interface.Touches.Tap(area);
    }

    private void MoveTo(TouchArea next)
    {
        (Chosen, _chosenByEnter, _selected, _isMeant) = (next, null, null, true);
        Remember(next);
    }

    /// <summary>
    /// Returns the button for a selected row: one in the row, or else the window's main button. Never returns the
    /// button of another row.
    /// </summary>
    private Button? MainButtonOf(TouchArea row, KeyPresses keys)
    {
        foreach (ref readonly var entry in InFront)
            if (
                entry.Touch is Button button
                && (button.KnowsEnter || button.Text != "")
                && button != row
                && MayChoose(button)
                && button.Object.IsWithin(row.Object)
            )
                return button;
        var list = row.Object.FindInParents<ScrollView>();
        return
            keys.AnswerToArrow() is { KnowsEnter: true } answer
            && (list == null || !answer.Object.IsWithin(list.Object))
            ? answer
            : null;
    }

    private bool Taps(Button button) => _isMeant || world.Interface.MayAnswer?.Invoke(button) != false;

    private void Remember(TouchArea area)
    {
        var window = Panel.WindowOf(area.Object);
        for (int i = _choices.Count - 1; i >= 0; i--)
            if (Panel.WindowOf(_choices[i].Area.Object) == window)
                _choices.RemoveAt(i);
        _choices.Add((area, area.Box.Middle));
    }

    private TouchArea? FindChosen()
    {
        for (int i = _choices.Count - 1; i >= 0; i--)
        {
            if (StillThere(_choices[i].Area, _choices[i].At) is not { } area)
                continue;
            int later = _choices.Count - 1 - i;
            _choices.RemoveRange(i + 1, later);
            _isMeant &= later == 0;
            return area;
        }
        return null;
    }

    /// <summary>
    /// Returns the chosen widget, or the one that has taken its place. Null while another window lies over the widget.
    /// Also null when Enter had chosen the button and it is gone without any cost: Enter then chooses the next one.
    /// </summary>
    private TouchArea? StillThere(TouchArea chosen, Vector2 at)
    {
        var touches = world.Interface.Touches;
        if (chosen is { ShowsHand: true } && touches.Reaches(chosen))
            return chosen;
        if (chosen == _chosenByEnter && !limits.StaysWithLastPress)
            return null;
        var other = touches.AreaAt(at);
        while (other is { ShowsHand: false }) // a button that is off: its row takes over
            other = other.Object.Parent?.FindInParents<TouchArea>();
        return other != null && Panel.WindowOf(other.Object) == Panel.WindowOf(chosen.Object) ? other : null;
    }

    /// <summary>
    /// Returns the next widget after one that is gone since Enter has tapped it, such as a tab that is open now. Null if
    /// there is none.
    /// </summary>
    private TouchArea? FromUsedUp(Vector2 way)
    {
        if (_choices is not [.., { Area: { Object.Exists: true } gone }])
            return null;
        var window = Panel.WindowOf(gone.Object);
        foreach (ref readonly var entry in InFront)
            if (window != null && entry.Touch != null && Panel.WindowOf(entry.Touch.Object) == window)
                return Next(gone, way) is var next && next != gone ? next : null;
        return null;
    }

    private bool AreArrowsTaken()
    {
        foreach (ref readonly var entry in InFront)
            if (
                entry.Touch is Joystick
                || (
                    entry.Touch is Button button
                    && Array.Exists(Arrows, arrow => button.Keys.Contains(arrow.Key))
                )
            )
                return true;
        return false;
    }

    private ReadOnlySpan<WidgetList.Entry> InFront
    {
        get
        {
            var entries = shown.Entries;
            int from = entries.Length;
            while (from > 0 && entries[from - 1].VeilOf == null)
                from--;
            return entries[from..];
        }
    }

    private static bool IsScrolledAway(TouchArea area) =>
        area.Object.FindInParents<ScrollView>()?.Hides(area.Box) == true;

    /// <summary>Arrows can't choose buttons without a size.</summary>
    private static bool MayChoose(TouchArea area) =>
        area is { Touchable: true, ShowsHand: true, Box.Size: { X: > 0, Y: > 0 } };

    private bool IsInGroup(TouchArea area) =>
        world.Interface.ArrowsBeginIn is { } group && area.Object != group && area.Object.IsWithin(group);

    /// <summary>
    /// While no window is open, the arrows choose buttons of their group. Around it they only find buttons without a key
    /// of their own, and so none with which one fights.
    /// </summary>
    private bool IsOpenToArrows(TouchArea area) =>
        world.Interface.ArrowsBeginIn is not { } group
        || world.Interface.HasVeil
        || IsInGroup(area)
        || (area is Button { Keys: [] } && area.Object != group);

    /// <summary>
    /// Returns the first row of a list, or else the widget nearest to the middle of the screen. Of two equally near
    /// ones, such as the answers to a question, it is the one on the arrow's side.
    /// </summary>
    private TouchArea? First(Vector2 way)
    {
        var (first, least) = ((TouchArea?)null, float.PositiveInfinity);
        foreach (ref readonly var entry in InFront)
        {
            if (entry.Touch is not { } area || !MayChoose(area))
                continue;
            if (area.Object.FindInParents<ScrollView>() != null || IsInGroup(area))
                return area;
            float distance = (area.Box.Middle - way).Length();
            if (distance < least)
                (first, least) = (area, distance);
        }
        return first;
    }

    private TouchArea Next(TouchArea from, Vector2 way)
    {
        if (Panel.WindowOf(from.Object) is { ShownSeconds: < SecondsToLook })
            return from;
        if (from is Bar bar && way.X != 0)
        {
            bar.Step(way.X);
            return from;
        }
        var list = from.Object.FindInParents<ScrollView>();
        bool goesOn = list?.GoesOn(way) == true;
        var next = list == null ? from : Nearest(from, way, list);
        if (!goesOn && !IsInRow(from, next, way))
            next = Nearest(from, way);
        if (next == from && goesOn)
            list!.Turn(way.X + way.Y);
        else
            next.Object.FindInParents<ScrollView>()?.Reveal(next.Box, Peek);
        return next;
    }

    /// <summary>Returns the nearest widget in an arrow's direction, or <paramref name="from"/> when there is none.</summary>
    private TouchArea Nearest(TouchArea from, Vector2 way, ScrollView? list = null)
    {
        var (next, least) = (from, float.PositiveInfinity);
        foreach (ref readonly var entry in InFront)
        {
            if (
                entry.Touch is not { } area
                || !MayChoose(area)
                || !IsOpenToArrows(area)
                || (list == null ? IsScrolledAway(area) : !area.Object.IsWithin(list.Object))
            )
                continue;
            float distance =
                Distance(from.Box, area.Box, way) + (area is Button { ComesLast: true } ? AfterAllOthers : 0);
            if (distance < least)
                (next, least) = (area, distance);
        }
        return next;
    }

    /// <summary>Whether an arrow to the side leads to a widget of the same row.</summary>
    private static bool IsInRow(TouchArea from, TouchArea next, Vector2 way) =>
        next != from
        && way.X != 0
        && Math.Abs(from.Box.Middle.Y - next.Box.Middle.Y) < (from.Box.Size.Y + next.Box.Size.Y) / 2;

    /// <summary>
    /// Returns how far away a widget is for an arrow; infinite when the widget isn't in the arrow's direction.
    /// </summary>
    internal static float Distance(Box from, Box to, Vector2 way)
    {
        const float Beside = 3,
            OutsideRow = 1000;
        var gap = to.Middle - from.Middle;
        float ahead = Vector2.Dot(gap, way),
            across = Math.Abs(way.X != 0 ? gap.Y : gap.X);
        var overlap = (from.Size + to.Size) / 2 - Vector2.Abs(gap);
        float aside = -Math.Min(0, way.X != 0 ? overlap.Y : overlap.X),
            clear = way.X != 0 ? overlap.X : overlap.Y;
        bool liesBeyond = clear <= Math.Min(from.Size.Length(), to.Size.Length()) / 3;
        bool liesOnCard = aside == 0 && ahead >= across;
        return ahead <= 0 || !(liesBeyond || liesOnCard)
            ? float.PositiveInfinity
            : ahead + Beside * aside + across / 10 + (way.X != 0 && aside > 0 ? OutsideRow : 0);
    }

    public void Draw(Canvas canvas)
    {
        const float Gap = 3,
            Thickness = 2.5f;
        if (Chosen == null)
            return;
        var (inner, colour) = (Chosen.Box.Grow(new(Gap)), Colour.FromBytes(255, 224, 138));
        var outer = inner.Grow(new(Thickness));
        canvas.Fill(new(outer.Low, new(outer.High.X, inner.Low.Y)), colour);
        canvas.Fill(new(new(outer.Low.X, inner.High.Y), outer.High), colour);
        canvas.Fill(new(new(outer.Low.X, inner.Low.Y), new(inner.Low.X, inner.High.Y)), colour);
        canvas.Fill(new(new(inner.High.X, inner.Low.Y), new(outer.High.X, inner.High.Y)), colour);
    }
}
