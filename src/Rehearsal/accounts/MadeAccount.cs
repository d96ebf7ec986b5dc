using System.Collections.Concurrent;

namespace EmberWilds.Rehearsal;

/// <summary>The files of a finished account.</summary>
internal sealed record MadeAccount(Dictionary<string, byte[]> Files, DateTime Time)
{
    private static readonly ConcurrentDictionary<object, MadeAccount> Known = [];

    public static MadeAccount? Find(SessionSetup setup) =>
        setup.Recipe is { } recipe ? Known.GetValueOrDefault(recipe) : null;

    /// <summary>The account's game must have ended, so that everything is in the folder.</summary>
    public static void Keep(SessionSetup setup, string folder, DateTime time)
    {
        if (setup.Recipe is { } recipe)
            Known[recipe] = new(PassingFolder.Read(folder), time);
    }
}
