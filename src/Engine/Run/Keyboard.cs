/*
 * Turns the window system's key events into calls of the callback that the constructor gets, with
 * true for a key that goes down. KeyAt translates the place in the event to a Key. The letters
 * written on the keys matter only for KeyNames, which learns them once at the start and again
 * after each change of layout. Dispose ends the listening.
 */
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// Tells which keys go down and up. Keys are known by their place, not by the letter that they write.
/// </summary>
internal sealed class Keyboard : IDisposable
{
    private const int KeyDown = 0x300,
        KeyUp = 0x301,
        LayoutChanged = 0x304,
        FirstLetter = 4,
        LastLetter = 29;

    /// <summary>
    /// The order and sizes of the fields must match the library's event: three ints and four bytes
    /// put Place at offset 16.
    /// </summary>
    [StructLayout(LayoutKind.Sequential)]
    private struct KeyEvent
    {
        public int Type,
            Time,
            Window;
        public byte State,
            Repeat,
            Padding1,
            Padding2;
        public int Place;
    }

    [UnmanagedFunctionPointer(CallingConvention.Cdecl)]
    private delegate int AskForLetter(int place);

    private readonly WindowEvents _events;

    public Keyboard(Action<Key, bool> moved)
    {
        _events = new(
            (type, what) =>
            {
                // Repeat isn't checked, so a held key can be reported as down several times.
                // Places that KeyAt doesn't know arrive as Key.None.
                if (type is KeyDown or KeyUp)
                    moved(KeyAt(Marshal.PtrToStructure<KeyEvent>(what).Place), type == KeyDown);
                else if (type == LayoutChanged)
                    ReadNames();
            }
        );
        ReadNames();
    }

    private static void ReadNames()
    {
        // Key.B, for example, is asked for as place 5. Without the library's function, KeyNames
        // isn't told anything.
        if (WindowSystem.Function<AskForLetter>("SDL_GetKeyFromScancode") is { } ask)
            KeyNames.LearnFromKeyboard(letter => ask(FirstLetter + (letter - Key.A)));
    }

    /// <summary>The numbers are those of the USB standard.</summary>
    internal static Key KeyAt(int place) =>
        place switch
        {
            >= FirstLetter and <= LastLetter => Key.A + (place - FirstLetter),
            >= 30 and <= 38 => Key.D1 + (place - 30),
            39 => Key.D0,
            40 or 88 => Key.Enter, // the second number is that of the Enter key on the number pad
            41 => Key.Escape,
            42 => Key.Backspace,
            43 => Key.Tab,
            44 => Key.Space,
            >= 58 and <= 69 => Key.F1 + (place - 58),
            74 => Key.Home,
            76 => Key.Delete,
            77 => Key.End,
            79 => Key.Right,
            80 => Key.Left,
            81 => Key.Down,
            82 => Key.Up,
            224 or 228 => Key.Control,
            225 or 229 => Key.Shift,
            227 or 231 when OperatingSystem.IsMacOS() => Key.Control,
            _ => Key.None,
        };

    public void Dispose() => _events.Dispose();
}
