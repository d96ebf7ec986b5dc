using System.Diagnostics;

namespace ContentBuild;

/// <summary>
/// Shows the progress of a long build. MSBuild hides the output of this tool, so the progress is also written directly to
/// the terminal.
/// </summary>
internal sealed class Terminal
{
    private const int SilentSeconds = 5;

    private readonly Stopwatch _watch = Stopwatch.StartNew();
    private readonly Lazy<TextWriter> _direct = new(Open);

    public void Tell(string text)
    {
        string line = $"content: {text}";
        Console.WriteLine(line);
        if (Console.IsOutputRedirected && _watch.Elapsed.TotalSeconds > SilentSeconds)
            _direct.Value.WriteLine(line);
    }

    private static TextWriter Open()
    {
        try
        {
            string device = OperatingSystem.IsWindows() ? @"\\.\CONOUT$" : "/dev/tty";
            var stream = new FileStream(device, FileMode.Open, FileAccess.Write, FileShare.ReadWrite);
            return TextWriter.Synchronized(new StreamWriter(stream) { AutoFlush = true });
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return TextWriter.Null;
        }
    }
}
