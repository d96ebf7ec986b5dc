using System.Diagnostics;

namespace Play;

/// <summary>Gives the next moves, and is told their outcome.</summary>
internal interface IPartner : IDisposable
{
    /// <summary>Null = no more moves will come.</summary>
    string? Hear();

    void Tell(string outcome);
}

internal sealed class ConsolePartner(Action<string> tell) : IPartner
{
    public string? Hear() => Console.In.ReadLine();

    public void Tell(string outcome) => tell(outcome);

    public void Dispose() { }
}

/// <summary>Gets the moves from one named pipe, and writes the outcome into another.</summary>
internal sealed class PipePartner : IPartner
{
    private readonly string _moves,
        _outcome;

    public PipePartner(string folder)
    {
        (_moves, _outcome) = (Path.Combine(folder, "moves"), Path.Combine(folder, "outcome"));
        Dispose(); // a game that was killed may have left its pipes
        Process.Start("mkfifo", [_moves, _outcome]).WaitForExit();
    }

    public string? Hear() => File.ReadAllText(_moves);

    public void Tell(string outcome)
    {
        using var pipe = new StreamWriter(new FileStream(_outcome, FileMode.Open, FileAccess.Write));
        pipe.WriteLine(outcome);
    }

    /// <summary>Deletes the pipes, since writing to a pipe without a reader would wait for ever.</summary>
    public void Dispose()
    {
        File.Delete(_moves);
        File.Delete(_outcome);
    }
}
