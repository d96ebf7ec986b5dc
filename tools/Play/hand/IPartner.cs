using System.Diagnostics;

namespace Play;

/// <summary>Who says the moves.</summary>
internal interface IPartner : IDisposable
{
    /// <summary>Waits for the next moves; null = there will be none.</summary>
    string? Hear();

    void Tell(string outcome);
}

internal sealed class ConsolePartner(Action<string> tell) : IPartner
{
    public string? Hear() => Console.In.ReadLine();

    public void Tell(string outcome) => tell(outcome);

    public void Dispose() { }
}

/// <summary>Two named pipes, for somebody who has a shell for one command at a time. Whoever reads the outcome waits until it is there.</summary>
internal sealed class PipePartner : IPartner
{
    private readonly string _moves,
        _outcome;

    public PipePartner(string folder)
    {
        (_moves, _outcome) = (Path.Combine(folder, "moves"), Path.Combine(folder, "outcome"));
        Dispose(); // an earlier game may have been killed
        Process.Start("mkfifo", [_moves, _outcome]).WaitForExit();
    }

    public string? Hear() => File.ReadAllText(_moves);

    public void Tell(string outcome)
    {
        using var pipe = new StreamWriter(new FileStream(_outcome, FileMode.Open, FileAccess.Write));
        pipe.WriteLine(outcome);
    }

    /// <summary>Whoever writes to a pipe without a reader waits for ever.</summary>
    public void Dispose()
    {
        File.Delete(_moves);
        File.Delete(_outcome);
    }
}
