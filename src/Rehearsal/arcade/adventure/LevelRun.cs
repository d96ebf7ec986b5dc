using EmberWilds.KorruEngine;

namespace EmberWilds.Rehearsal;

/// <summary>The keys that lead through a level and gather all its bolts.</summary>
/// <param name="StartFlag">Where the run begins; the first one is the level's start.</param>
public sealed record LevelRun(
    int Level,
    Game_Adventure_Type Difficulty,
    string StartFlag,
    IReadOnlyList<Hold> Holds
)
{
    public string Name => $"{Level:00} {Difficulty}{(IsFromStart ? "" : $" from {StartFlag}")}";

    /// <summary>It begins where the level does, and at no flag.</summary>
    public bool IsFromStart => StartFlag == LivesManager.FirstFlag;

    /// <summary>Fixed steps that it takes.</summary>
    public int Steps => Holds.Sum(static hold => hold.Steps);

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
