/*
 * Compares the player's progress before and after a press, as pairs of a name and a number, so
 * that Except drops each pair that stayed the same.
 */
using EmberWilds;
using EmberWilds.Rehearsal;
using Engine;

namespace Play;

/// <summary>Checks that no new chapter, floor or home is reached.</summary>
internal sealed class NoProgressWithoutPlaying : ICrawlRule
{
    public Func<string?> Watch(Session session, SceneObject key)
    {
        var before = Of(session.Player);
        return () =>
        {
            // Chapter 3 before and 4 after leave the pair of "chapter" and 4, reported as "chapter
            // 4".
            var gained = Of(session.Player).Except(before).Select(part => $"{part.What} {part.Reached}");
            return string.Join(", ", gained) is { Length: > 0 } progress
                ? $"reached without playing: {progress}"
                : null;
        };
    }

    private static (string What, int Reached)[] Of(PlayerObj player)
    {
        var account = Registry.Account;
        return
        [
            ("difficulty", player.Reached.Difficulty),
            ("chapter", player.Reached.Chapter),
            ("the camp", player.KnowsCamp ? 1 : 0),
            ("the shelter", HasWonShelter(player) ? 1 : 0),
            ("abyss floor", player.NextAbyssFloor),
            ("nightmare abyss floor", player.NextNightmareAbyssFloor),
            ("mine floor", account.NextMineFloor),
            ("nightmare mine floor", account.NextNightmareMineFloor),
            ("floor of the headquarters", account.HeadquartersFloorsPassed),
            ("archery course", account.OpenArcheryCourses),
        ];
    }

    /// <summary>
    /// Beyond chapter 3 the shelter counts as won even if the player doesn't own it yet, so a press
    /// that hands it over then changes no pair: the value was 1 and stays 1.
    /// </summary>
    private static bool HasWonShelter(PlayerObj player) =>
        player.OwnsShelter || player.Reached.Difficulty > Difficulty.Normal || player.Reached.Chapter > 3;
}
