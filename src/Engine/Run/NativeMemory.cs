using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Tells the system's C library where to put the large blocks for which the graphics driver asks.</summary>
internal static class NativeMemory
{
    private const int LeastBlockOfItsOwn = -3,
        Megabyte = 1 << 20;

    [UnmanagedFunctionPointer(CallingConvention.Cdecl)]
    private delegate int SetOption(int option, int value);

    /// <summary>Makes Linux take back the memory of freed textures.</summary>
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
