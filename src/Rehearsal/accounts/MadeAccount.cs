using System.Collections.Concurrent;

namespace EmberWilds.Rehearsal;

/// <summary>
/// The files of a finished account: the player's save and the server's database. Later games of the process with the
/// same account begin with a copy.
/// </summary>
/// <param name="Time">The server's time when the account was finished.</param>
internal sealed record MadeAccount(Dictionary<string, byte[]> Files, DateTime Time)
{
    private static readonly ConcurrentDictionary<object, MadeAccount> Known = [];

    /// <summary>Returns the account for this session; null if none was made yet.</summary>
    public static MadeAccount? Find(SessionSetup setup) =>
        setup.Recipe is { } recipe ? Known.GetValueOrDefault(recipe) : null;

    /// <summary>Keeps a finished account. Its game must have ended, so that everything is in the folder.</summary>
    public static void Keep(SessionSetup setup, string folder, DateTime time)
    {
        if (setup.Recipe is { } recipe)
            Known[recipe] = new(PassingFolder.Read(folder), time);
    }
}
