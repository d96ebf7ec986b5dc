/*
 * Represents a recorded run as one line of text, which Parse reads and ToString writes, so a
 * change to one needs the same in the other.
 */
using EmberWilds.KorruEngine;

namespace EmberWilds.Rehearsal;

/// <summary>The keys with which a run gets through a level and collects all its bolts.</summary>
public sealed record LevelRun(
    int Level,
    Game_Adventure_Type Difficulty,
    string StartFlag,
    IReadOnlyList<Hold> Holds
)
{
    public string Name => $"{Level:00} {Difficulty}{(IsFromStart ? "" : $" from {StartFlag}")}";

    public bool IsFromStart => StartFlag == LivesManager.FirstFlag;

    /// <summary>
    /// Length of the whole run in time steps, from which AdventurePlayer sets its time limit.
    /// </summary>
    public int Steps => Holds.Sum(static hold => hold.Steps);

    /// <summary>
    /// Needs at least level, difficulty and flag; the holds may be missing.
    /// </summary>
    public static LevelRun Parse(string line) =>
        line.Split(' ') is [var level, var difficulty, var flag, .. var holds]
            ? new(
                int.Parse(level),
                Enum.Parse<Game_Adventure_Type>(difficulty),
                flag,
                [.. holds.Select(Hold.Parse)]
            )
            : throw new FormatException($"no run: {line}");

    public override string ToString() => $"{Level:00} {Difficulty} {StartFlag} {string.Join(' ', Holds)}";
}
