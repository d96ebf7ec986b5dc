/*
 * Compares the two grids of a level with the rules for playable tracks and passes each breach to a
 * callback as text. It returns nothing and goes on after a breach, so one run can report several.
 */
namespace ContentBuild.Levels;

internal static class LevelCheck
{
    private const char Start = '@',
        Exit = 'E',
        Bolt = 'o';

    /// <summary>In cells: the hero swims with a rubber ring, which needs this room.</summary>
    private const int NarrowestWater = 3;

    /// <summary><see cref="TrialLevel"/> ignores messages with these words.</summary>
    public const string MissingOnTrack = "track needs";

    public static void Run(LevelGrid simple, LevelGrid difficult, Legend legend, Action<string> fault)
    {
        // Union names an unknown sign once, even if both tracks have it.
        foreach (char sign in Signs(simple).Union(Signs(difficult)).Where(sign => !legend.Knows(sign)))
            fault($"no sign '{sign}'; see <sign> in maps/adventure.xml");
        // Each track is checked alone, since a change can overwrite the start or exit. Things
        // lying in water count towards its width: "~o~" is 3 wide and passes, while "~~" between
        // walls fails.
        foreach (var (track, grid) in new[] { ("simple", simple), ("difficult", difficult) })
        {
            Expect(Count(grid, Start) == 1, $"the {track} {MissingOnTrack} one start '{Start}'");
            Expect(Count(grid, Exit) == 1, $"the {track} {MissingOnTrack} one exit '{Exit}'");
            Expect(Count(grid, Bolt) > 0, $"the {track} {MissingOnTrack} a bolt '{Bolt}'");
            foreach (
                var (x, y, length) in grid.Runs(LevelGrid.Water)
                    .Where(static run => run.Length < NarrowestWater)
            )
                fault(
                    $"the water at {x} {y} is {length} wide on the {track} track; it must be {NarrowestWater}"
                );
        }
        // The comparison goes cell by cell, so a bolt moved by one cell counts as missing.
        foreach (
            var (x, y, _) in simple
                .Cells()
                .Where(cell => cell.Sign == Bolt && difficult[cell.X, cell.Y] != Bolt)
        )
            fault($"the bolt at {x} {y} is missing on the difficult track; it may only have more");

        void Expect(bool isSo, string otherwise)
        {
            if (!isSo)
                fault(otherwise);
        }
    }

    /// <summary>
    /// Air and ground are among these signs, so the legend must know them, too.
    /// </summary>
    private static IEnumerable<char> Signs(LevelGrid grid) =>
        grid.Cells().Select(static cell => cell.Sign).Distinct();

    private static int Count(LevelGrid grid, char sign) => grid.Cells().Count(cell => cell.Sign == sign);
}
