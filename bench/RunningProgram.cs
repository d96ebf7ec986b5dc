using System.Diagnostics;

namespace Bench;

/// <summary>Runs a program that prints how far it has come.</summary>
public sealed class RunningProgram(string program, params string[] arguments) : IDisposable
{
    private readonly Stopwatch _time = Stopwatch.StartNew();

    private readonly Process _process = Process.Start(
        new ProcessStartInfo(program, arguments) { RedirectStandardOutput = true }
    )!;

    /// <summary>Runs the published game. It must have been published before.</summary>
    public static RunningProgram Published(BenchOptions options, params string[] arguments)
    {
        string program = Path.GetFullPath(
            Path.Combine(
                options.Text("game") ?? "artifacts/game",
                OperatingSystem.IsWindows() ? "EmberWilds.exe" : "EmberWilds"
            )
        );
        return File.Exists(program)
            ? new(program, arguments)
            : throw new FileNotFoundException(
                $"no {program}: dotnet publish src/Desktop -c Release -r linux-x64 --self-contained -o artifacts/game"
            );
    }

    /// <returns>The milliseconds since the last moment that was awaited, or since the program's start.</returns>
    public double Await(string moment)
    {
        string? line;
        do line =
            _process.StandardOutput.ReadLine()
            ?? throw new InvalidOperationException($"{_process.StartInfo.FileName} ended before \"{moment}\"");
        while (line != moment);
        double milliseconds = _time.Elapsed.TotalMilliseconds;
        _time.Restart();
        return milliseconds;
    }

    public void Dispose()
    {
        _process.Kill();
        _process.WaitForExit();
        _process.Dispose();
    }
}
