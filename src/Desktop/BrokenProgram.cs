/*
 * Recognises errors that come from a broken installation and tells the player which file is at
 * fault. IsSeenIn decides whether an error is of this kind, and Tell reports it on the console,
 * then in the game's own window, and with a dialog of the system if that window can't be shown.
 */
using System.ComponentModel;
using System.Diagnostics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Engine;

namespace EmberWilds.Desktop;

/// <summary>
/// Tells the player when one of the program's own libraries is missing, damaged or of another version. This class can't rely on any of
/// them.
/// </summary>
internal static partial class BrokenProgram
{
    private const string Title = "烬野";

    /// <summary>
    /// The message is appended as the last argument, so an option that takes it, such as "--text",
    /// must stand at the end of its row. The rows are tried from top to bottom.
    /// </summary>
    private static readonly string[][] LinuxDialogs =
    [
        ["zenity", "--error", "--no-markup", "--title", Title, "--text"],
        ["kdialog", "--title", Title, "--error"],
        ["xmessage", "-center"],
    ];

    /// <summary>
    /// Looks at the innermost error, since a failure in a static constructor arrives wrapped. A
    /// missing native library counts too, because DllNotFoundException is a TypeLoadException.
    /// </summary>
    public static bool IsSeenIn(Exception error) =>
        error.GetBaseException() switch
        {
            FileNotFoundException missing => IsLibrary(missing.FileName),
            TypeLoadException or MissingMemberException or BadImageFormatException or FileLoadException =>
                true,
            _ => false,
        };

    private static bool IsLibrary(string? name) =>
        name?.Contains(", Version=", StringComparison.Ordinal) == true;

    /// <summary>
    /// Reads the raw arguments, because parsing them properly might need a damaged library.
    /// </summary>
    public static bool IsTrial(string[] args) => args.Any(arg => arg is "--headless" or "--shot" or "--until");

    public static void Tell(Exception error, bool isTrial)
    {
        Console.Error.WriteLine(error.GetBaseException().Message);
        // Nobody may be there to close a window during a trial, and the run would hang.
        if (isTrial)
            return;
        string text =
            $"程序文件缺失或已损坏，可能被杀毒软件删除：\n{FileNamedBy(error.GetBaseException())}\n\n请重新解压或下载游戏。存档不受影响。";
        try
        {
            if (ShowOurWindow(text))
                return;
        }
        catch (Exception other) when (IsSeenIn(other)) { } // our own window needs the missing library, too
        ShowWithSystem(text);
    }

    private static string FileNamedBy(Exception error)
    {
        string? name = error switch
        {
            FileNotFoundException missing => missing.FileName,
            FileLoadException refused => refused.FileName,
            BadImageFormatException damaged => damaged.FileName,
            _ => null,
        };
        return name == null ? error.Message.Split('\n')[0].Split(". ")[0]
            : IsLibrary(name) ? name.Split(',')[0] + ".dll"
            : Path.GetFileName(name);
    }

    // If this were inlined, the caller itself would need the engine's library
    [MethodImpl(MethodImplOptions.NoInlining)]
    private static bool ShowOurWindow(string text) => Notice.Show(Title, text, Obstacle.ReadFont);

    private static void ShowWithSystem(string text)
    {
        const uint IsError = 0x10;
        if (OperatingSystem.IsWindows())
            MessageBox(window: 0, text, Title, IsError);
        else
            Array.Exists(LinuxDialogs, dialog => TryShow(dialog, text));
    }

    private static bool TryShow(string[] dialog, string text)
    {
        try
        {
            using var shown = Process.Start(dialog[0], [.. dialog[1..], text]);
            // Waits until the player has closed the dialog, since the program may end right after
            // Tell.
            shown.WaitForExit();
            return true;
        }
        catch (Win32Exception)
        {
            return false; // this dialog isn't installed; another one may be
        }
    }

    [LibraryImport("user32.dll", EntryPoint = "MessageBoxW", StringMarshalling = StringMarshalling.Utf16)]
    private static partial int MessageBox(nint window, string text, string title, uint kind);
}
