/*
 * Replaces standard output and error with wrappers that pass text to the former writers and drop
 * an IOException, so that a closed pipe can't stop the program. Use installs both, and the
 * overrides do their writing through Try.
 */
using System.Text;

namespace EmberWilds.Wire;

/// <summary>Ignores errors of the console.</summary>
public sealed class LastingConsole : TextWriter
{
    private readonly TextWriter _console;
    private readonly Action<string>? _hear;

    private LastingConsole(TextWriter console, Action<string>? hear = null) =>
        (_console, _hear) = (console, hear);

    /// <param name="hearFault">Also gets each line of the error output.</param>
    public static void Use(Action<string>? hearFault = null)
    {
        Console.SetOut(new LastingConsole(Console.Out));
        Console.SetError(new LastingConsole(Console.Error, hearFault));
    }

    public override Encoding Encoding => _console.Encoding;

    public override void Write(char value) => Try(() => _console.Write(value));

    public override void Write(string? value) => Try(() => _console.Write(value));

    /// <summary>
    /// The listener runs after the attempt and outside Try, so it gets the line even when the
    /// console fails.
    /// </summary>
    public override void WriteLine(string? value)
    {
        Try(() => _console.WriteLine(value));
        _hear?.Invoke(value ?? "");
    }

    public override void Flush() => Try(_console.Flush);

    private static void Try(Action write)
    {
        try
        {
            write();
        }
        catch (IOException) { }
    }
}
