using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Tells how much space a display has for a window, and how often it shows a new picture.</summary>
public static class Display
{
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
    public readonly record struct Room(int Left, int Top, int Width, int Height)
    {
        /// <summary>
        /// Whether the window is small enough for this space, and has the middle of its upper edge in it.
        /// </summary>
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

    internal static bool IsReachable =>
        WindowSystem.Function<ReadName>("SDL_GetCurrentVideoDriver") is not { } read
        || Marshal.PtrToStringUTF8(read()) is not ("offscreen" or "dummy");

    /// <summary>How many times larger than usual the player wants to see things; 1 on systems that don't tell.</summary>
    internal static float Scale
    {
        get
        {
            const float Usual = 96; // pixels per inch
            return
                OperatingSystem.IsWindows()
                && WindowSystem.Function<ReadFineness>("SDL_GetDisplayDPI") is { } read
                && read(display: 0, diagonal: 0, out float across, down: 0) == 0
                ? across / Usual
                : 1;
        }
    }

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

    internal static bool Shows(Room window)
    {
        var read = WindowSystem.Function<ReadRoom>("SDL_GetDisplayUsableBounds");
        for (int display = 0; read != null && read(display, out var room) == 0; display++)
            if (room.Holds(window))
                return true;
        return false;
    }

    /// <summary>Maximises a window that is too large for its display.</summary>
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

    internal static void LetSleep(bool may) =>
        WindowSystem.Function<Switch>(may ? "SDL_EnableScreenSaver" : "SDL_DisableScreenSaver")?.Invoke();

    /// <summary>How many pictures the display shows per second; 0 when the system doesn't tell.</summary>
    internal static int RateAt(nint window)
    {
        _find ??= WindowSystem.Function<FindDisplay>("SDL_GetWindowDisplayIndex");
        _read ??= WindowSystem.Function<ReadMode>("SDL_GetCurrentDisplayMode");
        return _find != null && _read != null && _read(_find(window), out var mode) == 0 ? mode.Rate : 0;
    }

    /// <summary>Returns the limit for the frame rate, rounded up so that each frame is shown equally often; 0 for the display's own rate.</summary>
    public static double EvenCap(int cap, int displayRate)
    {
        if (cap <= 0 || displayRate <= 0)
            return Math.Max(cap, 0);
        int picturesAFrame = displayRate / cap;
        return picturesAFrame <= 1 ? 0 : (double)displayRate / picturesAFrame;
    }
}
