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

    [StructLayout(LayoutKind.Sequential)]
    private readonly record struct Room(int Left, int Top, int Width, int Height);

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

    private static FindDisplay? _find;
    private static ReadMode? _read;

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

    internal static bool IsMaximised(nint window)
    {
        const uint Maximised = 0x80;
        return WindowSystem.Function<ReadState>("SDL_GetWindowFlags") is { } read
            && (read(window) & Maximised) != 0;
    }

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
