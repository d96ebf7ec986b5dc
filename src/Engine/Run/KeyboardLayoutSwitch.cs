/*
 * Looks once a second which keyboard layout the X server uses, and after a switch puts a made-up
 * event into the server connection's queue, where the window system's library finds it and reads
 * the keyboard anew. The constructor gets the connection and the two X functions. Where that fails
 * or the system isn't Linux with X, _read stays null and Frame does nothing.
 */
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// Tells the window system's library when the player switches to another keyboard layout. On Linux with X, the library
/// notices only new layouts, and not a switch between layouts that the player already has.
/// </summary>
internal sealed class KeyboardLayoutSwitch
{
    private const float SecondsBetweenLooks = 1;
    private const int X = 2,
        UsualKeyboard = 0x100,
        LayoutChanged = 34,
        OfKeys = 1;

    /// <summary>
    /// The library writes the whole native struct, so Size reserves room beyond the fields that are
    /// read here.
    /// </summary>
    [StructLayout(LayoutKind.Explicit, Size = 128)]
    private struct Home
    {
        [FieldOffset(0)]
        public byte Version;

        [FieldOffset(4)]
        public int System;

        [FieldOffset(8)]
        public nint Server;
    }

    [StructLayout(LayoutKind.Explicit, Size = 64)]
    private struct KeyboardState
    {
        [FieldOffset(0)]
        public byte Layout;
    }

    /// <summary>
    /// The offsets are those of X's event for a changed keyboard mapping on a 64-bit system.
    /// </summary>
    [StructLayout(LayoutKind.Explicit, Size = 192)]
    private struct Report
    {
        [FieldOffset(0)]
        public int Type;

        [FieldOffset(24)]
        public nint Server;

        [FieldOffset(40)]
        public int Kind;
    }

    [UnmanagedFunctionPointer(CallingConvention.Cdecl)]
    private delegate int FindHome(nint window, ref Home home);

    [UnmanagedFunctionPointer(CallingConvention.Cdecl)]
    private delegate int ReadState(nint server, uint keyboard, out KeyboardState state);

    [UnmanagedFunctionPointer(CallingConvention.Cdecl)]
    private delegate int AddReport(nint server, in Report report);

    private readonly nint _server;
    /// <summary>
    /// Null means that there is nothing to watch; otherwise _server and _add are set too.
    /// </summary>
    private readonly ReadState? _read;
    private readonly AddReport? _add;
    private byte _layout;
    private float _secondsToLook;

    public KeyboardLayoutSwitch(nint window)
    {
        // the version of the window system's library
        var home = new Home { Version = 2 };
        if (
            !OperatingSystem.IsLinux()
            || WindowSystem.Function<FindHome>("SDL_GetWindowWMInfo")?.Invoke(window, ref home) != 1
            || home.System != X
            || !NativeLibrary.TryLoad("libX11.so.6", out nint library)
        )
            return;
        _server = home.Server;
        _read = Marshal.GetDelegateForFunctionPointer<ReadState>(
            NativeLibrary.GetExport(library, "XkbGetState")
        );
        _add = Marshal.GetDelegateForFunctionPointer<AddReport>(
            NativeLibrary.GetExport(library, "XPutBackEvent")
        );
        // Needs _server and _read, so it comes last. Without it, the first Frame could report a
        // switch that never happened.
        _layout = Layout;
    }

    /// <summary>
    /// When the server doesn't answer, the last known layout is returned, so that Frame sees no
    /// switch.
    /// </summary>
    private byte Layout => _read!(_server, UsualKeyboard, out var state) == 0 ? state.Layout : _layout;

    public void Frame(float realSeconds)
    {
        // Starts at 0, so the first frame looks at once.
        _secondsToLook -= realSeconds;
        if (_read == null || _secondsToLook > 0)
            return;
        _secondsToLook = SecondsBetweenLooks;
        byte layout = Layout;
        if (layout == _layout)
            return;
        // Remembered before the report, so that each switch is reported once.
        _layout = layout;
        _add!(
            _server,
            new Report
            {
                Type = LayoutChanged,
                Server = _server,
                Kind = OfKeys,
            }
        );
    }
}
