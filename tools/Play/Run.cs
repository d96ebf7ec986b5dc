using EmberWilds.Rehearsal;

namespace Play;

/// <summary>
/// One thing to play. Successive runs with the same setup share a game, as long as none fails.
/// </summary>
/// <param name="Play">Fails by throwing a <see cref="RehearsalException"/>.</param>
public sealed record Run(string Name, SessionSetup Setup, Action<Trial> Play)
{
    /// <summary>Null = the seed of the command line.</summary>
    public int? Seed { get; init; }

    public bool AsksForPictures { get; init; }
}

public sealed record Outcome(Run Run, float Seconds, int Deaths, int Errors, string? Failure)
{
    private const int MostLines = 100;

    public IReadOnlyList<string> Places { get; init; } = [];

    /// <inheritdoc cref="Trial.Remarks"/>
    public IReadOnlyList<string> Remarks { get; init; } = [];

    /// <inheritdoc cref="Trial.Measures"/>
    public Measures? Measures { get; init; }
    public bool HasFailed => Failure != null;

    public override string ToString() =>
        $"{string.Join(' ', [Run.Name, .. Places]), -36} {Run.Setup.FramesASecond, 3:0} fps  {(HasFailed ? "FAILED" : "passed"), -6} {Seconds, 5:0} s"
        + $"  {Deaths} deaths  {Errors} errors"
        + string.Concat((Failure?.Split('\n').Take(MostLines) ?? Remarks).Select(line => $"\n    {line}"));
}
