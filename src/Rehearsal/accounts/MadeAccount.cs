using System.Collections.Concurrent;

namespace EmberWilds.Rehearsal;

/// <summary>The save and the server of an account that has just been made. Later games of the process that want the same one begin with a copy.</summary>
/// <param name="Time">The server's, when it was done.</param>
internal sealed record MadeAccount(Dictionary<string, byte[]> Files, DateTime Time)
{
    private static readonly ConcurrentDictionary<object, MadeAccount> Known = [];

    /// <summary>One that fits this session; null when none has been made yet.</summary>
    public static MadeAccount? Find(SessionSetup setup) =>
        setup.Recipe is { } recipe ? Known.GetValueOrDefault(recipe) : null;

    /// <summary>Its game must have ended, so that all of it is in the folder.</summary>
    public static void Keep(SessionSetup setup, string folder, DateTime time)
    {
        if (setup.Recipe is { } recipe)
            Known[recipe] = new(PassingFolder.Read(folder), time);
    }
}
