namespace Engine;

/// <summary>Gives each finger to the foremost widget below it, which keeps the finger until it is lifted.</summary>
public sealed class Touches
{
    /// <summary>In layout units.</summary>
    private const float ScrollsAfter = 8;

    /// <summary>A press that follows a click within this time, at the same place, is the second half of a double click.</summary>
    private const float DoubleClickSeconds = 0.3f;

    /// <summary>How long a finger may stay down and still mean one click, for players who click slowly.</summary>
    private const float LongestClickSeconds = 0.8f;

    private sealed class Hold(Finger finger)
    {
        public readonly Finger Finger = finger;
        public TouchArea? Area;
        public ScrollView? View;
        public bool Scrolls,
            PullsKnob,
            InWindow,
            PressesAgain,
            HasEnded;
        public Vector2 Start,
            Last;
        public float Since;
    }

    private readonly World _world;
    private readonly Foremost _foremost;
    private readonly List<Hold> _holds = [];

    private (Panel? Window, Vector2 At, float Time) _clicked = (null, default, float.NegativeInfinity);

    internal Touches(World world, WidgetList shown)
    {
        (_world, _foremost, Limits) = (world, new(shown), new(world, shown));
        (Keys, Choice) = (new(world, shown, Limits), new(world, shown, Limits));
    }

    internal EnterLimits Limits { get; }

    internal KeyPresses Keys { get; }
    internal KeyChoice Choice { get; }

    internal List<Joystick> Sticks { get; } = [];

    public SceneObject? LastTouched { get; private set; }
    public Vector2 LastTouchedAt { get; private set; }

    /// <summary>Whether a finger belongs to the interface.</summary>
    public bool HasTaken(Finger finger) => Find(finger) != null;

    public bool PointsAtUsable =>
        _foremost.At(_world.Interface.FromPixel(_world.Input.Pointer))
            is { Area.ShowsHand: true }
                or { IsKnob: true };

    private Hold? Find(Finger finger)
    {
        foreach (var hold in _holds)
            if (hold.Finger == finger)
                return hold;
        return null;
    }

    internal void Frame()
    {
        _holds.RemoveAll(static h => h.HasEnded);
        var fingers = _world.Input.Fingers;
        for (int i = 0; i < fingers.Count; i++)
        {
            var at = _world.Interface.FromPixel(fingers[i].At);
            if (fingers[i].Began)
                Begin(fingers[i], at);
            if (Find(fingers[i]) is { } hold)
                Follow(hold, at);
        }
        Limits.Frame();
        Choice.Frame(Keys);
        Keys.Frame();
        for (int i = Sticks.Count - 1; i >= 0; i--)
            Sticks[i].Steer();
        if (_world.Input.Wheel != 0)
            Turn(_world.Input.Wheel);
    }

    public SceneObject? TopmostAt(Vector2 at) => _foremost.At(at)?.Object;

    internal TouchArea? AreaAt(Vector2 at) => _foremost.At(at)?.Area;

    internal bool Reaches(TouchArea area) => _foremost.Reaches(area);

    internal bool IsBeside(Panel panel, Vector2 at) => _foremost.IsBeside(panel, at);

    private void Begin(Finger finger, Vector2 at)
    {
        var found = _foremost.At(at);
        if (_world.Interface.Focus is { } focus && found?.Area != focus)
            _world.Interface.Focus = null;
        if (found is not { } met)
            return;
        var hold = new Hold(finger)
        {
            Start = at,
            Last = at,
            Since = _world.Clock.RealNow,
        };
        bool inWindow = Panel.TakesOneFinger(met.Object);
        bool isTaken = met.Area?.Finger != null || (inWindow && _holds.Exists(static other => other.InWindow));
        _holds.Add(hold); // a finger that touches nothing usable is also kept from the game world
        if (isTaken || Panel.HasJustOpened(met.Object) || IsForWindowBefore(met.Object, at))
            return;
        (hold.Area, hold.View, hold.PullsKnob, hold.InWindow) = (met.Area, met.View, met.IsKnob, inWindow);
        hold.View?.Hold();
        if (hold.Area is not { } area)
            return;
        (LastTouched, LastTouchedAt) = (area.Object, at);
        area.Finger = finger;
        area.Down(at);
    }

    internal void Tap(TouchArea area)
    {
        (LastTouched, LastTouchedAt) = (area.Object, area.Box.Middle);
        if (area is Bar)
            return;
        area.Down(LastTouchedAt);
        area.Up(LastTouchedAt, isInside: true);
    }

    /// <summary>Whether a click is the second half of a double click in another window.</summary>
    private bool IsForWindowBefore(SceneObject met, Vector2 at) =>
        _world.Clock.RealNow - _clicked.Time < DoubleClickSeconds
        && Vector2.Distance(at, _clicked.At) < ScrollsAfter
        && Panel.WindowOf(met) != _clicked.Window;

    internal void PressAgain(Button button)
    {
        Keys.LetGo(button);
        if (_holds.Find(hold => hold.Area == button) is not { } hold)
            return;
        button.Up(hold.Last, isInside: false);
        hold.PressesAgain = true;
    }

    private void Follow(Hold hold, Vector2 at)
    {
        if (hold.PressesAgain)
            hold.Area?.Down(at);
        hold.PressesAgain = false;
        if (!hold.Finger.Ended || at != hold.Last) // in a long frame, a quick finger may both move and be lifted
            Move(hold, at);
        if (!hold.Finger.Ended)
        {
            GoOnLikeEnter(hold, at);
            return;
        }
        hold.HasEnded = true; // for the rest of this frame, the finger still belongs to the interface
        hold.View?.Release();
        if (hold.Area is not { } area)
            return;
        bool over = area.Meets(at);
        if (over)
            _clicked = (Panel.WindowOf(area.Object), at, _world.Clock.RealNow);
        End(hold, at, over);
    }

    /// <summary>Lets a finger that stays on a button work like a held Enter.</summary>
    private void GoOnLikeEnter(Hold hold, Vector2 at)
    {
        if (
            hold is not { InWindow: true, Area: Button { IsLit: true, GoesOnWhileHeld: true } button }
            || _world.Clock.RealNow < hold.Since + LongestClickSeconds
            || !button.Meets(at)
        )
            return;
        End(hold, at, isInside: false);
        hold.View?.Release(); // so that the list can scroll to the next buttons
        hold.View = null;
        Keys.GoOnFrom(button, hold.Finger);
    }

    private static void Move(Hold hold, Vector2 at)
    {
        if (hold.View is { } view)
        {
            var way = at - hold.Start;
            if (hold.PullsKnob)
                view.PullKnob(way);
            else if (
                !hold.Scrolls
                && Math.Abs(view.Vertical ? way.Y : way.X) > ScrollsAfter
                && hold.Area?.KeepsDrag(view.Vertical) != true
            )
            {
                hold.Scrolls = true;
                End(hold, at, isInside: false);
            }
            if (hold.Scrolls)
                view.Drag(at - hold.Last);
        }
        hold.Last = at;
        hold.Area?.Moved(at);
    }

    private static void End(Hold hold, Vector2 at, bool isInside)
    {
        if (hold.Area is not { } area)
            return;
        hold.Area = null;
        area.Finger = null;
        area.Up(at, isInside);
    }

    internal void Cancel(TouchArea area)
    {
        if (area is Button button)
            Keys.LetGo(button);
        foreach (var hold in _holds)
            if (hold.Area == area)
            {
                End(hold, hold.Last, isInside: false);
                return;
            }
        area.Finger = null;
    }

    private void Turn(float wheel) =>
        _foremost.ViewAt(_world.Interface.FromPixel(_world.Input.Pointer))?.Turn(wheel);
}
