using System.Runtime.InteropServices;

namespace Engine;

/// <summary>How much room the display has for a window, how often it shows a new picture, and which frame rates look even on it.</summary>
public static class Display
{
    /// <summary>What the window system says of a display.</summary>
    [StructLayout(LayoutKind.Sequential)]
    private struct Mode
    {
        public int Format,
            Width,
            Height,
            Rate;
        public nint Driver;
    }

    /// <summary>What a window takes of a display, or can take.</summary>
    [StructLayout(LayoutKind.Sequential)]
    public readonly record struct Room(int Left, int Top, int Width, int Height)
    {
        /// <summary>Whether a window here would have its title bar in sight, and all its keys.</summary>
        public bool Holds(Room window)
        {
            int middle = window.Left + window.Width / 2;
            return middle >= Left
                && middle < Left + Width
                && window.Top >= Top
                && window.Top < Top + Height
                && window.Width <= Width
                && window.Height <= Height;
        }
    }

    [UnmanagedFunctionPointer(CallingConvention.Cdecl)]
    private delegate int ReadRoom(int display, out Room room);

    [UnmanagedFunctionPointer(CallingConvention.Cdecl)]
    private delegate void Change(nint window);

    [UnmanagedFunctionPointer(CallingConvention.Cdecl)]
    private delegate uint ReadState(nint window);

    [UnmanagedFunctionPointer(CallingConvention.Cdecl)]
    private delegate int FindDisplay(nint window);

    [UnmanagedFunctionPointer(CallingConvention.Cdecl)]
    private delegate int ReadMode(int display, out Mode mode);

    [UnmanagedFunctionPointer(CallingConvention.Cdecl)]
    private delegate int ReadFineness(int display, nint diagonal, out float across, nint down);

    [UnmanagedFunctionPointer(CallingConvention.Cdecl)]
    private delegate nint ReadName();

    [UnmanagedFunctionPointer(CallingConvention.Cdecl)]
    private delegate void Switch();

    private static FindDisplay? _find;
    private static ReadMode? _read;

    /// <summary>False: the window system goes on without any display, and nobody would see what it shows.</summary>
    internal static bool IsReachable =>
        WindowSystem.Function<ReadName>("SDL_GetCurrentVideoDriver") is not { } read
        || Marshal.PtrToStringUTF8(read()) is not ("offscreen" or "dummy");

    /// <summary>
    /// How much larger than its pixels the player wants to see things on the first display. Only Windows tells;
    /// elsewhere it is the display's real fineness.
    /// </summary>
    internal static float Scale
    {
        get
        {
            const float Usual = 96; // pixels an inch
            return
                OperatingSystem.IsWindows()
                && WindowSystem.Function<ReadFineness>("SDL_GetDisplayDPI") is { } read
                && read(display: 0, diagonal: 0, out float across, down: 0) == 0
                ? across / Usual
                : 1;
        }
    }

    /// <summary>How much larger than usual the first window is, so that it fills most of a large display.</summary>
    internal static float Growth(int width, int height)
    {
        const float Share = 0.75f;
        float fitting =
            WindowSystem.Function<ReadRoom>("SDL_GetDisplayUsableBounds") is { } read
            && read(display: 0, out var room) == 0
                ? Share * Math.Min((float)room.Width / width, (float)room.Height / height)
                : 1;
        return Math.Max(Scale, fitting);
    }

    /// <summary>The displays may be others than when the window stood there.</summary>
    internal static bool Shows(Room window)
    {
        var read = WindowSystem.Function<ReadRoom>("SDL_GetDisplayUsableBounds");
        for (int display = 0; read != null && read(display, out var room) == 0; display++)
            if (room.Holds(window))
                return true;
        return false;
    }

    /// <summary>A window that is too large for what its taskbar leaves of a small display fills that: its lower edge would be out of sight.</summary>
    internal static void Fit(nint window, int width, int height)
    {
        const int TitleBar = 32;
        if (
            WindowSystem.Function<FindDisplay>("SDL_GetWindowDisplayIndex") is { } find
            && WindowSystem.Function<ReadRoom>("SDL_GetDisplayUsableBounds") is { } read
            && read(find(window), out var room) == 0
            && (room.Width < width || room.Height < height + TitleBar * Scale)
        )
            Maximise(window);
    }

    internal static void Maximise(nint window) =>
        WindowSystem.Function<Change>("SDL_MaximizeWindow")?.Invoke(window);

    internal static bool IsMaximised(nint window) => Is(window, state: 0x80);

    internal static bool IsMinimised(nint window) => Is(window, state: 0x40);

    private static bool Is(nint window, uint state) =>
        WindowSystem.Function<ReadState>("SDL_GetWindowFlags") is { } read && (read(window) & state) != 0;

    /// <summary>Whether the machine may lock itself and sleep while nobody touches a key.</summary>
    internal static void LetSleep(bool may) =>
        WindowSystem.Function<Switch>(may ? "SDL_EnableScreenSaver" : "SDL_DisableScreenSaver")?.Invoke();

    /// <summary>Pictures a second of the display that a window is on; 0 when nobody knows.</summary>
    internal static int RateAt(nint window)
    {
        _find ??= WindowSystem.Function<FindDisplay>("SDL_GetWindowDisplayIndex");
        _read ??= WindowSystem.Function<ReadMode>("SDL_GetCurrentDisplayMode");
        return _find != null && _read != null && _read(_find(window), out var mode) == 0 ? mode.Rate : 0;
    }

    /// <summary>A cap rounded up to a whole share of the display's rate, so that all frames stay equally long; 0 = the display's own.</summary>
    public static double EvenCap(int cap, int displayRate)
    {
        if (cap <= 0 || displayRate <= 0)
            return Math.Max(cap, 0);
        int picturesAFrame = displayRate / cap;
        return picturesAFrame <= 1 ? 0 : (double)displayRate / picturesAFrame;
    }
}
