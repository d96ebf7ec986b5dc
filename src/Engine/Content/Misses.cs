namespace Engine;

/// <summary>Logs each name for which nothing was found, once.</summary>
public sealed class Misses
{
    private readonly HashSet<(string Kind, string Name)> _told = [];

    /// <summary>Says whether a thing is known to be missing for now.</summary>
    public static Func<string, string, bool> IsExcused { get; set; } = (_, _) => false;

    public void Report(string kind, string name)
    {
        if (!_told.Add((kind, name)))
            return;
        string line = $"no {kind} \"{name}\"";
        if (IsExcused(kind, name))
            Log.Warn(line);
        else
            Log.Error(line);
    }
}
