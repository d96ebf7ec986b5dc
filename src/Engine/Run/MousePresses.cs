using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Asks the window system where the mouse is, and when its left and right buttons are pressed.</summary>
internal sealed class MousePresses : IDisposable
{
    private const int Motion = 0x400,
        ButtonDown = 0x401,
        ButtonUp = 0x402,
        LeftButton = 1,
        RightButton = 3;

    [StructLayout(LayoutKind.Sequential)]
    private struct ButtonEvent
    {
        public int Type,
            Time,
            Window,
            Mouse;
        public byte Button,
            State,
            Clicks,
            Padding;
        public int X,
            Y;
    }

    private readonly WindowEvents _events;
    private Vector2? _last;
    private bool _right;

    public MousePresses() =>
        _events = new(
            (type, what) =>
            {
                if (type is not (Motion or ButtonDown or ButtonUp))
                    return;
                var report = Marshal.PtrToStructure<ButtonEvent>(what); // a motion's report is another struct, but has X and Y at the same offsets
                At = new(report.X, report.Y);
                if (type != Motion)
                    Hear(report);
            }
        );

    /// <summary>The last place of the mouse that was reported. While a button is held, X11 tells the mouse's place only by these reports.</summary>
    public Vector2? At { get; private set; }

    /// <summary>Where the left button was last released.</summary>
    public Vector2? LetGoAt { get; private set; }

    private void Hear(in ButtonEvent what)
    {
        if (what is { Type: ButtonUp, Button: LeftButton })
            LetGoAt = new(what.X, what.Y);
        if (what is { Type: ButtonDown, Button: LeftButton })
            _last = new(what.X, what.Y);
        _right |= what is { Type: ButtonDown, Button: RightButton };
    }

    /// <summary>Returns where the left button was pressed since the last call; null when it wasn't.</summary>
    public Vector2? Take()
    {
        var last = _last;
        _last = null;
        return last;
    }

    public bool TakeRight()
    {
        bool pressed = _right;
        _right = false;
        return pressed;
    }

    public void Dispose() => _events.Dispose();
}
