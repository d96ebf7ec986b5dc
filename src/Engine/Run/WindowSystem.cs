/*
 * Loads the SDL2 library once, when the class is first used, and looks up its functions by name as
 * delegates at each call. If the library can't be loaded, its handle stays 0 and Function returns
 * null, so hints and titles are skipped and the clipboard reads as empty.
 */
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Calls the library that has opened the window, for the few things that the framework doesn't offer.</summary>
internal static class WindowSystem
{
    /// <summary>
    /// Returns the bare address instead of a string, because ReadClipboard must hand that memory
    /// back to SDL.
    /// </summary>
    [UnmanagedFunctionPointer(CallingConvention.Cdecl)]
    private delegate nint GetText();

    [UnmanagedFunctionPointer(CallingConvention.Cdecl)]
    private delegate void Free(nint memory);

    [UnmanagedFunctionPointer(CallingConvention.Cdecl)]
    private delegate int SetWish(
        [MarshalAs(UnmanagedType.LPUTF8Str)] string what,
        [MarshalAs(UnmanagedType.LPUTF8Str)] string value
    );

    [UnmanagedFunctionPointer(CallingConvention.Cdecl)]
    private delegate void SetText(nint window, [MarshalAs(UnmanagedType.LPUTF8Str)] string text);

    private static readonly nint Library = Load();

    /// <summary>Most settings work only before the window opens.</summary>
    public static void SetHint(string what, string value) =>
        Function<SetWish>("SDL_SetHint")?.Invoke(what, value);

    /// <summary>The framework's own title would show question marks instead of Chinese on Windows.</summary>
    public static void SetTitle(nint window, string title) =>
        Function<SetText>("SDL_SetWindowTitle")?.Invoke(window, title);

    /// <summary>
    /// Null means that the library is missing; a name that the loaded library doesn't export throws
    /// instead. The delegate must match the native signature, which nothing checks here.
    /// </summary>
    public static T? Function<T>(string name)
        where T : Delegate =>
        Library == 0 ? null : Marshal.GetDelegateForFunctionPointer<T>(NativeLibrary.GetExport(Library, name));

    public static string ReadClipboard()
    {
        if (Function<GetText>("SDL_GetClipboardText") is not { } read)
            return "";
        nint memory = read();
        // The text is copied into a managed string before its memory is freed. A null address
        // gives an empty text.
        string text = Marshal.PtrToStringUTF8(memory) ?? "";
        Function<Free>("SDL_free")!(memory);
        return text;
    }

    private static nint Load()
    {
        string name =
            OperatingSystem.IsWindows() ? "SDL2.dll"
            : OperatingSystem.IsMacOS() ? "libSDL2-2.0.0.dylib"
            : "libSDL2-2.0.so.0";
        if (!NativeLibrary.TryLoad(name, typeof(WindowSystem).Assembly, searchPath: null, out nint library))
            Log.Warn($"no {name}: nothing can be pasted, and clicks shorter than a frame go unnoticed");
        return library;
    }
}
