using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Hears every press of the left mouse button from the window system, also one that is over before the next frame looks at the mouse.</summary>
internal sealed class MousePresses : IDisposable
{
    private const int ButtonDown = 0x401,
        LeftButton = 1;

    /// <summary>The head of the event that the window system reports.</summary>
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

    [UnmanagedFunctionPointer(CallingConvention.Cdecl)]
    private delegate int Listener(nint data, in ButtonEvent what);

    [UnmanagedFunctionPointer(CallingConvention.Cdecl)]
    private delegate void Change(nint listener, nint data);

    private readonly Listener _listener; // held here: the window system knows only its address
    private readonly nint _library;
    private Vector2? _last;

    public MousePresses()
    {
        _listener = Hear;
        // the library that has opened the window; should it have another name some day, only the shortest clicks are lost
        string name =
            OperatingSystem.IsWindows() ? "SDL2.dll"
            : OperatingSystem.IsMacOS() ? "libSDL2-2.0.0.dylib"
            : "libSDL2-2.0.so.0";
        if (NativeLibrary.TryLoad(name, typeof(MousePresses).Assembly, null, out _library))
            Call("SDL_AddEventWatch");
        else
            Log.Warn($"no {name}: clicks shorter than a frame go unnoticed");
    }

    private void Call(string function) =>
        Marshal.GetDelegateForFunctionPointer<Change>(NativeLibrary.GetExport(_library, function))(
            Marshal.GetFunctionPointerForDelegate(_listener),
            0
        );

    private int Hear(nint data, in ButtonEvent what)
    {
        if (what is { Type: ButtonDown, Button: LeftButton })
            _last = new(what.X, what.Y);
        return 1;
    }

    /// <summary>Where the button went down since the last call; null when it didn't.</summary>
    public Vector2? Take()
    {
        var last = _last;
        _last = null;
        return last;
    }

    public void Dispose()
    {
        if (_library != 0)
            Call("SDL_DelEventWatch");
    }
}
