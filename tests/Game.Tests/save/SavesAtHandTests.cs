/*
 * Checks which of up to four saves the player goes on with, and when he is asked. Save turns a
 * short text into a PlayedSave, each row of the table gives four such texts, and
 * SavesAtHand.Choose must answer with the expected sources. Much depends on the sittings: a save
 * that holds all the sittings and steps of another continues it, while two that each have
 * something of their own have gone apart. RankBeside, tested last, compares progress alone.
 */
using EmberWilds.Wire;
using static EmberWilds.SaveSource;

namespace EmberWilds.Tests;

/// <summary>
/// Save gives null for null, which means a place with no save. The level also sets experience and
/// chapter, so 35 means 35000 and chapter 8. The second word after the level is the bag: the two
/// spaces in "35  bag" leave the sittings empty.
/// </summary>
public sealed class SavesAtHandTests
{
    /// <summary>
    /// Reads a save from a text: "35 a.b" is level 35, and was played in the sittings a and b. Each start of the game
    /// adds a sitting. "a*7" has gone 7 steps; versions that didn't count have written "a".
    /// </summary>
    private static PlayedSave? Save(string? text) =>
        text?.Split(' ') is [var level, .. var sittings]
            ? new(
                Name: "",
                int.Parse(level),
                Experience: int.Parse(level) * 1000,
                Difficulty: 1,
                Chapter: 1 + int.Parse(level) / 5,
                new Sittings([
                    .. sittings
                        .FirstOrDefault("")
                        .Split('.', StringSplitOptions.RemoveEmptyEntries)
                        .Select(Sitting.Read),
                ]),
                Bag: sittings.ElementAtOrDefault(1) ?? ""
            )
            : null;

    /// <summary>
    /// The last three values of a row are the save used by default, the one offered beside it, and
    /// the one recommended. Without an offered save there is no question. For example, a*9 against
    /// a copy with a*9.b*4 gives Copy at once, for the copy has all nine steps and more. Against
    /// a*8.b*4 the player's own save has a ninth step that the copy lacks, so he is asked. A
    /// sitting of 0 steps doesn't hold the copy back: 35 a*9.b*0 gives way to 36 a*9.c*4 without a
    /// question.
    /// </summary>
    [Theory]
    // After its story, each row has four saves: that in the player's slot, one under a number that the server has
    // forgotten, one from another server or zone, and the copy on the server.
    [InlineData("a newcomer", null, null, null, null, NewRole, null, null)]
    [InlineData("plays as always", "35 a.b", null, "60 x", null, Own, null, null)]
    [InlineData("the last answer to an upload was lost", "35 a.b", null, null, "35 a.b", Own, null, null)]
    [InlineData("the server is back from a backup", "35 a.b", null, null, "30 a", Own, null, null)]
    [InlineData("an older version has sent the copy", "35 a", null, null, "35", Own, null, null)]
    [InlineData("has played on elsewhere", "35 a", null, null, "40 a.b", Copy, null, null)]
    [InlineData("has only tidied up elsewhere", "35 a", null, null, "35 a.b", Copy, null, null)]
    [InlineData("tried the laptop, then copied his save", "35 a", null, null, "1 x", Own, Copy, Own)]
    [InlineData("both without a new level", "35 a.b", null, null, "35 a.c", Own, Copy, null)]
    [InlineData("an old file came back", "30 a", null, null, "35 a", Copy, null, null)]
    [InlineData("an older version has sent another one", "35 a", null, null, "35  bag", Own, Copy, null)]
    [InlineData("has got his first number back", "35 a", "52 a.b", null, "35 a", Former, null, null)]
    [InlineData("two here have gone apart", "35 a.b", "40 a.c", null, "30 a", Own, Former, Former)]
    [InlineData("the copy continues both", "35 a.b", "40 a.c", null, "55 a.b.c", Copy, null, null)]
    [InlineData("the server has forgotten him", null, "35 a", "60 x", null, NewRole, Former, Former)]
    [InlineData(
        "has played on a server with the same numbers",
        null,
        "35 a",
        "60 x",
        "35 a",
        Former,
        null,
        null
    )]
    [InlineData("his other machine was first", null, "35 a.b", null, "30 a.c", Former, Copy, Former)]
    [InlineData("his better machine was first", null, "30 a", null, "35 a.b", Copy, null, null)]
    [InlineData("the friend's server is gone", null, null, "35 a", null, NewRole, Elsewhere, null)]
    [InlineData("the server has other keys", null, null, "35 a", "35 a", Copy, null, null)]
    [InlineData(
        "his other machine was first in the renamed zone",
        null,
        null,
        "35 a",
        "36 a.b",
        Copy,
        null,
        null
    )]
    [InlineData("has another role there", null, null, "35 a", "36 x", Copy, Elsewhere, null)]
    [InlineData("his role has played on elsewhere", null, null, "35 a.b", "35 a", Copy, Elsewhere, null)]
    [InlineData("has fetched the state of eight o'clock", "35 a*3.b*1", null, null, "35 a*9", Own, Copy, null)]
    [InlineData("goes on with a copy of the open folder", "35 a*3", null, null, "35 a*9", Copy, null, null)]
    [InlineData("was cut off while he stood still", "35 a*9", null, null, "35 a*9.b*4", Copy, null, null)]
    [InlineData("looked in, and his battery died", "35 a*9.b*0", null, null, "36 a*9.c*4", Copy, null, null)]
    [InlineData("has looked in elsewhere after a crash", "35 a*9", null, null, "35 a*7.b*0", Own, null, null)]
    [InlineData("has changed his talents elsewhere", "35 a*9", null, null, "35 a*9.b*0", Copy, null, null)]
    [InlineData("was cut off in play", "35 a*9", null, null, "36 a*8.b*4", Own, Copy, Copy)]
    [InlineData("was brought back to an earlier level", "34 a*9.b*0", null, null, "35 a*9", Own, null, null)]
    [InlineData("a new machine", null, null, null, "2 a", NewRole, Copy, Copy)]
    public void The_player_goes_on_with_the_right_save_or_is_asked(
        string who,
        string? own,
        string? former,
        string? elsewhere,
        string? copy,
        SaveSource usual,
        SaveSource? other,
        SaveSource? recommended
    )
    {
        var choice = new SavesAtHand(Save(own), Save(former), Save(elsewhere), Save(copy)).Choose();
        // The story stands on both sides only so that a failed row names itself; Choose never sees
        // it.
        Assert.Equal((who, new SavesAtHand.Choice(usual, other, recommended)), (who, choice));
    }

    [Fact]
    public void A_save_that_is_ahead_in_one_thing_and_behind_in_another_isnt_ranked()
    {
        var save = Save("35 a")!;
        // The first save is one level lower but in chapter 8 against 2, so neither is ahead and
        // the rank is 0.
        Assert.Equal(0, save.RankBeside(save with { Level = 36, Chapter = 2 }));
        // Difficulty outweighs the chapter: chapter 1 at difficulty 2 is further than chapter 8 at
        // difficulty 1, so the first save ranks behind with -1.
        Assert.Equal(-1, save.RankBeside(save with { Difficulty = 2, Chapter = 1 }));
    }
}
