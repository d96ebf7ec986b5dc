using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Passes on each event of the window system without delay, in the system's own format.</summary>
internal sealed class WindowEvents : IDisposable
{
    /// <param name="what">The address of the event, which is gone when the listener returns.</param>
    public delegate void Listener(int type, nint what);

    [UnmanagedFunctionPointer(CallingConvention.Cdecl)]
    private delegate int NativeListener(nint data, nint what);

    [UnmanagedFunctionPointer(CallingConvention.Cdecl)]
    private delegate void Change(nint listener, nint data);

    private readonly NativeListener _listener; // must be held here: the window system knows only its address

    public WindowEvents(Listener listener)
    {
        _listener = (_, what) =>
        {
            listener(Marshal.ReadInt32(what), what);
            return 1;
        };
        Call("SDL_AddEventWatch");
    }

    private void Call(string function) =>
        WindowSystem.Function<Change>(function)?.Invoke(Marshal.GetFunctionPointerForDelegate(_listener), 0);

    public void Dispose() => Call("SDL_DelEventWatch");
}
