namespace Engine;

/// <summary>Leads each finger to the foremost widget under it and keeps it there, several fingers at a time.</summary>
public sealed class Touches
{
    /// <summary>A finger that goes further than this, in layout units, scrolls instead of pressing.</summary>
    private const float ScrollsAfter = 8;

    /// <summary>Stands for a key of the keyboard that presses a button.</summary>
    private const int KeyFinger = -1;

    private sealed class Hold(Finger finger)
    {
        public readonly Finger Finger = finger;
        public TouchArea? Area;
        public ScrollView? View;
        public bool Scrolls,
            Over;
        public Vector2 Start,
            Last;
    }

    private readonly World _world;
    private readonly WidgetList _shown;
    private readonly List<Hold> _holds = [];

    internal Touches(World world, WidgetList shown) => (_world, _shown) = (world, shown);

    internal List<Joystick> Sticks { get; } = [];

    /// <summary>The widget that was touched last.</summary>
    public SceneObject? Last { get; private set; }

    /// <summary>Where that was, in the interface.</summary>
    public Vector2 LastAt { get; private set; }

    /// <summary>Whether a finger belongs to the interface, so that the world should leave it alone.</summary>
    public bool Took(Finger finger) => Find(finger) != null;

    private Hold? Find(Finger finger)
    {
        foreach (var hold in _holds)
            if (hold.Finger == finger)
                return hold;
        return null;
    }

    internal void Frame()
    {
        _holds.RemoveAll(static h => h.Over);
        var fingers = _world.Input.Fingers;
        for (int i = 0; i < fingers.Count; i++)
        {
            var at = _world.Interface.FromPixel(fingers[i].At);
            if (fingers[i].Began)
                Begin(fingers[i], at);
            if (Find(fingers[i]) is { } hold)
                Follow(hold, at);
        }
        PressKeys();
        for (int i = Sticks.Count - 1; i >= 0; i--)
            Sticks[i].Steer();
        if (_world.Input.Wheel != 0)
            Turn(_world.Input.Wheel);
    }

    private void Begin(Finger finger, Vector2 at)
    {
        var entries = _shown.Entries;
        Hold? hold = null;
        for (int i = entries.Length - 1; i >= 0 && hold == null; i--)
        {
            ref readonly var entry = ref entries[i];
            if (entry.Veil != null)
                hold = new(finger);
            else if (entry.Clip is { } clip && !clip.Contains(at))
                continue;
            else if (entry.Touch is { Touchable: true, Finger: null } touch && touch.Meets(at))
                hold = new(finger) { Area = touch, View = touch.Object.FindInParents<ScrollView>() };
            else if (entry is { Widget: ScrollView view, Over: false } && view.Area.Contains(view.Object.ToLocal(at)))
                hold = new(finger) { View = view };
        }
        if (_world.Interface.Focus is { } focus && hold?.Area != focus)
            _world.Interface.Focus = null;
        if (hold == null)
            return;
        hold.Start = hold.Last = at;
        _holds.Add(hold);
        hold.View?.Hold();
        if (hold.Area is not { } area)
            return;
        (Last, LastAt) = (area.Object, at);
        area.Finger = finger;
        area.Down(at);
    }

    private void Follow(Hold hold, Vector2 at)
    {
        if (hold.Finger.Ended)
        {
            hold.Over = true; // for the rest of the frame the finger still belongs to the interface
            hold.View?.Release();
            if (hold.Area is { } area)
                End(hold, at, area.Meets(at));
            return;
        }
        if (hold.View is { } view)
        {
            var way = at - hold.Start;
            if (
                !hold.Scrolls
                && Math.Abs(view.Vertical ? way.Y : way.X) > ScrollsAfter
                && hold.Area?.Keeps(view.Vertical) != true
            )
            {
                hold.Scrolls = true;
                End(hold, at, over: false);
            }
            if (hold.Scrolls)
                view.Drag(at - hold.Last);
        }
        hold.Last = at;
        hold.Area?.Moved(at);
    }

    private static void End(Hold hold, Vector2 at, bool over)
    {
        if (hold.Area is not { } area)
            return;
        hold.Area = null;
        area.Finger = null;
        area.Up(at, over);
    }

    /// <summary>Takes the finger from an area that is hidden or destroyed.</summary>
    internal void Cancel(TouchArea area)
    {
        foreach (var hold in _holds)
            if (hold.Area == area)
            {
                End(hold, hold.Last, over: false);
                return;
            }
        area.Finger = null;
    }

    /// <summary>Buttons with a key of their own: the foremost one answers.</summary>
    private void PressKeys()
    {
        foreach (var hold in _holds)
            if (hold.Finger.Id == KeyFinger && hold.Area is { } held && !_world.Input.IsDown(held.Key))
            {
                hold.Over = true;
                End(hold, hold.Last, over: true);
                break;
            }
            else if (hold.Finger.Id == KeyFinger)
                hold.Area?.Moved(hold.Last);
        if (_world.Interface.Focus != null)
            return;
        var entries = _shown.Entries;
        for (int i = entries.Length - 1; i >= 0 && entries[i].Veil == null; i--)
        {
            if (
                entries[i].Touch is not { Key: not Key.None, Touchable: true, Finger: null } area
                || !_world.Input.Pressed(area.Key)
            )
                continue;
            var hold = new Hold(new Finger(KeyFinger)) { Area = area, Last = area.Object.Position };
            _holds.Add(hold);
            area.Finger = hold.Finger;
            area.Down(hold.Last);
            break;
        }
    }

    private void Turn(float wheel)
    {
        var at = _world.Interface.FromPixel(_world.Input.Pointer);
        var entries = _shown.Entries;
        for (int i = entries.Length - 1; i >= 0 && entries[i].Veil == null; i--)
            if (entries[i].Widget is ScrollView view && view.Area.Contains(view.Object.ToLocal(at)))
            {
                view.Turn(wheel);
                return;
            }
    }
}
