using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// Keeps the program alive when Linux' window system refuses a request. By default, such a refusal ends the program.
/// </summary>
internal static unsafe class XErrors
{
    private const int RequestAt = 33;

    /// <summary>Must be called before the first window opens.</summary>
    public static void Survive()
    {
        if (
            OperatingSystem.IsLinux()
            && NativeLibrary.TryLoad("libX11.so.6", out nint library)
            && NativeLibrary.TryGetExport(library, "XSetErrorHandler", out nint setHandler)
        )
            ((delegate* unmanaged[Cdecl]<delegate* unmanaged[Cdecl]<nint, byte*, int>, nint>)setHandler)(
                &Note
            );
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(System.Runtime.CompilerServices.CallConvCdecl)])]
    private static int Note(nint display, byte* error)
    {
        Log.Warn($"the window system refuses request {error[RequestAt]}");
        return 0;
    }
}
