using EmberWilds.Rehearsal;

namespace Play;

/// <summary>Starts the game with many damaged saves, and lists what the player reads.</summary>
internal static class DamageRuns
{
    /// <summary>Returns whether the player always got in and was always told of the damage.</summary>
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
