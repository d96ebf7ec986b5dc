using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// Switches the system's input method, with which players write Chinese, on only while a field takes text. At other times
/// it would keep the letter keys to itself.
/// </summary>
internal sealed class InputMethod
{
    [StructLayout(LayoutKind.Sequential)]
    private readonly record struct Place(int X, int Y, int Width, int Height);

    [UnmanagedFunctionPointer(CallingConvention.Cdecl)]
    private delegate void Switch();

    [UnmanagedFunctionPointer(CallingConvention.Cdecl)]
    private delegate void PutAt(in Place place);

    private InputField? _field;

    /// <summary>Must be called before the window opens, or Windows hides the input method's suggestions.</summary>
    public static void ShowSuggestions() => WindowSystem.SetHint("SDL_IME_SHOW_UI", "1");

    /// <summary>Switches the input method off, since the system starts with it on.</summary>
    public InputMethod() => Call("SDL_StopTextInput");

    public void Serve(InputField? field, Interface inside)
    {
        if (field == _field)
            return;
        _field = field;
        Call("SDL_StopTextInput");
        if (field == null)
            return;
        var (low, high) = inside.PixelsOf(field.Object.Get<Widget>());
        WindowSystem
            .Function<PutAt>("SDL_SetTextInputRect")
            ?.Invoke(new((int)low.X, (int)low.Y, (int)(high.X - low.X), (int)(high.Y - low.Y)));
        Call("SDL_StartTextInput");
    }

    private static void Call(string function) => WindowSystem.Function<Switch>(function)?.Invoke();
}
