using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Tells of everything that the window system reports, at once and in its own words.</summary>
internal sealed class WindowEvents : IDisposable
{
    /// <param name="what">The report, which is gone when the listener returns.</param>
    public delegate void Listener(int type, nint what);

    [UnmanagedFunctionPointer(CallingConvention.Cdecl)]
    private delegate int NativeListener(nint data, nint what);

    [UnmanagedFunctionPointer(CallingConvention.Cdecl)]
    private delegate void Change(nint listener, nint data);

    private readonly NativeListener _listener; // held here: the window system knows only its address

    public WindowEvents(Listener listener)
    {
        _listener = (_, what) =>
        {
            listener(Marshal.ReadInt32(what), what);
            return 1; // nobody looks at it
        };
        Call("SDL_AddEventWatch");
    }

    private void Call(string function) =>
        WindowSystem.Function<Change>(function)?.Invoke(Marshal.GetFunctionPointerForDelegate(_listener), 0);

    public void Dispose() => Call("SDL_DelEventWatch");
}
