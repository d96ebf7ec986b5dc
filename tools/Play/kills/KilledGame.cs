/*
 * Runs the game under dotnet in a process of its own, so that it can be ended without any chance
 * to tidy up. The constructor starts it and begins to collect its output, Kill ends it and expects
 * it to have been alive until then, and Dispose makes sure that no process stays behind.
 */
using System.Diagnostics;
using EmberWilds.Rehearsal;

namespace Play;

/// <summary>The game as a separate process, with its own save folder and server.</summary>
internal sealed class KilledGame : IDisposable
{
    private readonly Process _process;
    private readonly Task<string> _said,
        _errors;

    /// <param name="diaryRestSeconds">After the first entry, nothing is written into the test player's diary for this time.</param>
    public KilledGame(string folder, string diary, double diaryRestSeconds, int seed)
    {
        string[] words =
        [
            Path.Combine(AppContext.BaseDirectory, "EmberWilds.dll"),
            "--save",
            folder,
            "--diary",
            diary,
            "--after",
            $"{diaryRestSeconds:0.00}",
            "--seed",
            $"{seed}",
        ];
        _process = Process.Start(
            new ProcessStartInfo("dotnet", words)
            {
                RedirectStandardOutput = true,
                RedirectStandardError = true,
            }
        )!;
        // Both streams are drained from the start, because a full pipe would block the game.
        _said = _process.StandardOutput.ReadToEndAsync();
        _errors = _process.StandardError.ReadToEndAsync();
    }

    public bool HasEnded => _process.HasExited;

    public void Kill()
    {
        // Must be asked before the kill, as afterwards the process has ended in either case.
        bool hasEnded = HasEnded;
        _process.Kill();
        _process.WaitForExit();
        if (hasEnded)
            throw new RehearsalException($"the game has ended by itself:\n{_errors.Result}\n{_said.Result}");
    }

    public void Dispose()
    {
        if (!HasEnded)
            _process.Kill();
        _process.Dispose();
    }
}
