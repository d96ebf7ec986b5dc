using System.Security.Cryptography;
using System.Text;
using EmberWilds.Wire;

namespace EmberWilds;

/// <summary>How far a save has come, whether it lies in a slot of this machine or in a copy on the server.</summary>
/// <param name="Chapter">The highest chapter that is open, on the highest open difficulty.</param>
/// <param name="Bag">All that the player carries, as it is saved.</param>
public sealed record PlayedSave(
    string Name,
    int Level,
    long Experience,
    int Difficulty,
    int Chapter,
    Sittings Sittings,
    string Bag = "",
    LastPlay LastPlay = default
)
{
    /// <summary>
    /// Above 0 when this save is ahead in level, experience or chapters, and below 0 when the other one is. 0
    /// when they are equal, or when each is ahead in something.
    /// </summary>
    public int RankBeside(PlayedSave other)
    {
        int[] ranks =
        [
            Level.CompareTo(other.Level),
            Experience.CompareTo(other.Experience),
            (Difficulty, Chapter).CompareTo((other.Difficulty, other.Chapter)),
        ];
        bool isFurther = ranks.Any(rank => rank > 0),
            isBehind = ranks.Any(rank => rank < 0);
        return isFurther.CompareTo(isBehind);
    }

    /// <summary>
    /// Whether this save contains all that was played in the other one. If the player has gained nothing in the other save's
    /// latest session, the sessions before it count, unless only this session tells the two saves apart.
    /// </summary>
    public bool Continues(PlayedSave other) =>
        Contains(other)
        || (
            other.Sittings.Last?.Steps == 0
            && !other.Contains(this)
            && Continues(other with { Sittings = other.Sittings.WithoutLast })
        );

    /// <remarks>
    /// If an older version has played the other save, and didn't note how far, this save must have come as far as the other
    /// one.
    /// </remarks>
    private bool Contains(PlayedSave other) =>
        (
            other.Sittings.Last is { } last ? Sittings.Contain(last)
            : Bag == other.Bag ? null
            : false
        )
        ?? other.RankBeside(this) <= 0;

    /// <summary>Whether the player has nothing to lose yet but the first minutes of play.</summary>
    public bool IsBeginner => Level < SaveSlots.GrownLevel;

    /// <summary>Whether both saves belong to the same hero. In the first versions, only his name tells.</summary>
    public bool IsOfHeroOf(PlayedSave other) =>
        Sittings.Last == null || other.Sittings.Last == null
            ? Name == other.Name
            : Sittings.ShareOneWith(other.Sittings);

    /// <summary>A short checksum of level, experience and bag.</summary>
    public string Sum =>
        Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes($"{Level}|{Experience}|{Bag}")))[..16];

    public string Road =>
        (
            Difficulty > 1
                ? Consts.DifficultyNames[Math.Min(Difficulty, Consts.DifficultyNames.Length) - 1] + " "
                : ""
        ) + LangUtil.getStr("第{0}章", $"{Chapter}");
}
