using EmberWilds.Rehearsal;

namespace Bench;

/// <summary>
/// The time from entering the game at the title to the first frame that can be played, compared with the start of a bare
/// window.
/// </summary>
public static class EnterBench
{
    private const double MostRatio = 5;

    /// <summary>
    /// The loading picture pauses for half a second before the map is loaded, and for one second after it.
    /// </summary>
    private const double MeantPause = 1500;

    public static Result Run(BenchOptions options)
    {
        string save = Directory.CreateTempSubdirectory("enter-").FullName;
        new Session(
            new SessionSetup
            {
                Account = Account.Mid,
                Date = DateTime.UtcNow.AddHours(8), // the server counts its days in China's time
                SaveFolder = save,
            }
        ).Dispose();
        var (own, bare) = Measure.Medians(
            () =>
            {
                using var game = RunningProgram.Published(options, "--until", "play", "--save", save);
                game.Await("entry");
                return game.Await("play") - MeantPause;
            },
            StartBench.BareStart,
            rounds: options.Get("rounds", otherwise: 5),
            warmUp: 1
        );
        Directory.Delete(save, recursive: true);
        Console.WriteLine($"with its pauses {own + MeantPause:0} ms");
        return new Result("enter", own, bare, MostRatio);
    }
}
