/*
 * Shows an error message and blocks the caller until the player closes it. Outside Linux, the
 * library's own message box does all the work. On Linux, Show opens a plain window, Put copies a
 * NoticePicture into it, and IsClosedBy decides after each event whether the player is done.
 */
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Tells the player in a small window why the game can't go on.</summary>
public static class Notice
{
    /// <summary>
    /// LongestEvent is the size of the buffer into which the library writes events of all kinds, so
    /// it mustn't be smaller than the largest.
    /// </summary>
    private const int Video = 0x20,
        IsError = 0x10,
        InTheMiddle = 0x2fff0000,
        LongestEvent = 56;

    // The kinds of events. In an event's bytes, the kind comes first, then the time and the window, and then the details
    private const int Quit = 0x100,
        KeyDown = 0x300,
        ButtonUp = 0x402;

    /// <summary>
    /// The private fields are never read, but they keep the later ones at the offsets of the native
    /// struct.
    /// </summary>
    [StructLayout(LayoutKind.Sequential)]
    private readonly struct Surface
    {
        private readonly int _flags;
        private readonly nint _format;
        public readonly int Width,
            Height,
            BytesInRow;
        public readonly nint Pixels;
    }

    [UnmanagedFunctionPointer(CallingConvention.Cdecl)]
    private delegate int ShowBox(
        int kind,
        [MarshalAs(UnmanagedType.LPUTF8Str)] string title,
        [MarshalAs(UnmanagedType.LPUTF8Str)] string text,
        nint parent
    );

    [UnmanagedFunctionPointer(CallingConvention.Cdecl)]
    private delegate int Begin(int parts);

    [UnmanagedFunctionPointer(CallingConvention.Cdecl)]
    private delegate nint OpenWindow(
        [MarshalAs(UnmanagedType.LPUTF8Str)] string title,
        int x,
        int y,
        int width,
        int height,
        int kind
    );

    [UnmanagedFunctionPointer(CallingConvention.Cdecl)]
    private delegate nint FindSurface(nint window);

    [UnmanagedFunctionPointer(CallingConvention.Cdecl)]
    private delegate int Change(nint window);

    [UnmanagedFunctionPointer(CallingConvention.Cdecl)]
    private delegate int WaitForEvent([Out] byte[] what);

    /// <summary>Waits until the player has closed the notice. Returns false when no notice can be shown.</summary>
    /// <param name="font">Returns the font for Linux.</param>
    public static bool Show(string title, string text, Func<byte[]> font)
    {
        // If the function is missing, the comparison of null with 0 gives false, as for a box that
        // failed.
        if (!OperatingSystem.IsLinux())
            return WindowSystem
                    .Function<ShowBox>("SDL_ShowSimpleMessageBox")
                    ?.Invoke(IsError, title, text, parent: 0) == 0;
        // The video part has to start first: before that, no driver has a name, and IsReachable
        // would be true even without a real display.
        if (WindowSystem.Function<Begin>("SDL_InitSubSystem")?.Invoke(Video) != 0 || !Display.IsReachable)
            return false;
        // The font is asked for only here, once a notice can probably be shown.
        var picture = new NoticePicture(text, key: "确定", new Font(font()));
        nint window = WindowSystem.Function<OpenWindow>("SDL_CreateWindow")!(
            title,
            InTheMiddle,
            InTheMiddle,
            NoticePicture.Width,
            picture.Height,
            kind: 0
        );
        if (window == 0)
            return false;
        var wait = WindowSystem.Function<WaitForEvent>("SDL_WaitEvent")!;
        byte[] what = new byte[LongestEvent];
        // Draws before the first wait and again after each event that doesn't close the notice,
        // since the window may have lost its content. A failed wait also ends the loop.
        do Put(picture, window);
        while (wait(what) != 0 && !IsClosedBy(what, picture));
        WindowSystem.Function<Change>("SDL_DestroyWindow")!(window);
        return true;
    }

    private static void Put(NoticePicture picture, nint window)
    {
        // Fetched anew each time, because the library's surface becomes invalid when the window
        // changes its size.
        var surface = Marshal.PtrToStructure<Surface>(
            WindowSystem.Function<FindSurface>("SDL_GetWindowSurface")!(window)
        );
        // Copies row by row, since a row of the surface can be longer than its pixels. Row 2
        // starts at pixel 2 * Width in the picture, but at byte 2 * BytesInRow in the surface. The
        // smaller size of the two limits the copy.
        for (int y = 0; y < Math.Min(surface.Height, picture.Height); y++)
            Marshal.Copy(
                picture.Pixels,
                y * NoticePicture.Width,
                surface.Pixels + y * surface.BytesInRow,
                Math.Min(surface.Width, NoticePicture.Width)
            );
        WindowSystem.Function<Change>("SDL_UpdateWindowSurface")!(window);
    }

    /// <summary>Of the keys, only Enter and Escape close the notice.</summary>
    private static bool IsClosedBy(byte[] what, NoticePicture picture)
    {
        int Number(int at) => BitConverter.ToInt32(what, at);
        // A key's place is at byte 16, after three ints and four single bytes. A button event has
        // one more int, the mouse, so X and Y are at 20 and 24.
        return Number(0) switch
        {
            Quit => true,
            KeyDown => Keyboard.KeyAt(Number(16)) is Key.Enter or Key.Escape,
            ButtonUp => picture.IsOnKey(Number(20), Number(24)),
            _ => false,
        };
    }
}
