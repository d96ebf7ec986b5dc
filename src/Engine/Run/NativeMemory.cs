using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Where the system's C library puts the large blocks that the graphics driver asks for.</summary>
internal static class NativeMemory
{
    private const int LeastBlockOfItsOwn = -3,
        Megabyte = 1 << 20;

    [UnmanagedFunctionPointer(CallingConvention.Cdecl)]
    private delegate int SetOption(int option, int value);

    /// <summary>
    /// On Linux a freed texture goes back to the system. Without this the library keeps its place between others
    /// that are still used, and the game grows by a hundred megabytes on its way through the maps.
    /// </summary>
    public static void GiveTexturesBack()
    {
        if (
            OperatingSystem.IsLinux()
            && NativeLibrary.TryLoad("libc.so.6", out nint library)
            && NativeLibrary.TryGetExport(library, "mallopt", out nint option)
        )
            Marshal.GetDelegateForFunctionPointer<SetOption>(option)(LeastBlockOfItsOwn, Megabyte);
    }
}
