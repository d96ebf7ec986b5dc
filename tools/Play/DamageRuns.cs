using EmberWilds.Rehearsal;

namespace Play;

/// <summary>Starts the game with one damaged save after the other, and lists what its player reads.</summary>
internal static class DamageRuns
{
    /// <summary>True when he always came in and was always told.</summary>
    public static bool Play(PlayOptions options, TextWriter results)
    {
        using var starts = new DamagedStarts(options.Account);
        int faults = 0;
        for (int seed = options.Seed; seed < options.Seed + options.Times; seed++)
        {
            var start = starts.Play(seed);
            results.WriteLine($"seed {seed}, {start.Damage}: level {start.Level}. {start.Said}");
            foreach (string fault in start.Faults)
                results.WriteLine($"    FAULT {fault}");
            faults += start.Faults.Count > 0 ? 1 : 0;
        }
        results.WriteLine($"{options.Times} damaged saves, {faults} faults");
        return faults == 0;
    }
}
