using EmberWilds.Rehearsal;

namespace Play;

internal static class DamageRuns
{
    /// <summary>True if the game started with every damaged save, and always told the player of the damage.</summary>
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
