using System.Runtime.InteropServices;

namespace Engine;

/// <summary>How often the display shows a new picture, and which frame rates look even on it.</summary>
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

    [UnmanagedFunctionPointer(CallingConvention.Cdecl)]
    private delegate int FindDisplay(nint window);

    [UnmanagedFunctionPointer(CallingConvention.Cdecl)]
    private delegate int ReadMode(int display, out Mode mode);

    private static FindDisplay? _find;
    private static ReadMode? _read;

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
