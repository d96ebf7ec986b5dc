/*
 * Checks the shelter's rules as plain calculations, with no session: values go in and the result
 * is compared at once. The cases sit on the edges where a rule changes, such as the last chapter
 * of a difficulty, a full stock of sweeps or a need that does not divide evenly. The rules are
 * independent of one another, so the cases can run in any order.
 */
namespace EmberWilds.Tests;

/// <summary>
/// The refill of sweeps works thus: 17 hours overdue give the one that was due and two more for 16
/// hours, and the remaining hour leaves 7 to wait. After 500 hours the count stops at 20, but the
/// rhythm goes on: 500 is 62 times 8 and 4, so 4 hours remain. For extra sweeps both chances are
/// added first: 1.3 + 0.2 leaves 0.5 above the certain one, and a roll of 0.4 lies below it.
/// </summary>
public sealed class ShelterRuleTests
{
    /// <summary>The first three difficulties have 17, 19 and 21 chapters.</summary>
    [Theory]
    [InlineData(Difficulty.Normal, 5, Difficulty.Normal, ChapterWindow.Select, 6, "通关前一章后可进入")]
    [InlineData(Difficulty.Normal, 5, Difficulty.Normal, ChapterWindow.Sweep, 5, "通过后可快速探索")]
    [InlineData(Difficulty.Normal, 17, Difficulty.Normal, ChapterWindow.Select, 18, "通关困难17章后开启")]
    [InlineData(Difficulty.Hard, 18, Difficulty.Normal, ChapterWindow.Sweep, 17, "")]
    [InlineData(Difficulty.Nightmare, 1, Difficulty.Normal, ChapterWindow.Select, 17, "")]
    [InlineData(Difficulty.Nightmare, 1, Difficulty.Hard, ChapterWindow.Sweep, 20, "通关噩梦19章后开启")]
    [InlineData(Difficulty.Nightmare, 21, Difficulty.Nightmare, ChapterWindow.Select, 21, "")]
    public void The_list_of_chapters_ends_where_the_player_has_come_to(
        int reachedDifficulty,
        int nextChapter,
        int difficulty,
        int kind,
        int rows,
        string lastObstacle
    )
    {
        // The number of rows is also the index of the last one, whose obstacle is asked for. With
        // chapter 5 next, Select shows one locked row beyond it and Sweep ends at 5 itself; an
        // empty text means that the last row is open.
        var progress = new ChapterProgress(reachedDifficulty, nextChapter);
        Assert.Equal(
            (rows, lastObstacle),
            (progress.Rows(difficulty, kind), progress.Obstacle(difficulty, rows, kind))
        );
    }

    /// <summary>The motorcycle can sweep one more chapter every eight hours.</summary>
    [Theory]
    [InlineData(0, 1, 8)]
    [InlineData(17, 1 + 2, 7)]
    [InlineData(500, 20, 4)]
    public void The_motorcycle_regains_up_to_twenty_sweeps_at_once(
        int hoursOverdue,
        int charges,
        int hoursToNext
    ) => Assert.Equal((charges, hoursToNext * 3600), MotorCharges.Refill(hoursOverdue * 3600));

    /// <summary>A chance of 1.3 brings one more sweep for sure, and a second one in 30 % of all cases.</summary>
    [Theory]
    [InlineData(1.3f, 0, 0.2f, 2)]
    [InlineData(1.3f, 0, 0.4f, 1)]
    [InlineData(1.3f, 0.2f, 0.4f, 2)]
    [InlineData(0.1f, 0.2f, 0.25f, 1)]
    [InlineData(0.1f, 0, 0.25f, 0)]
    public void A_good_motorcycle_brings_extra_sweeps_of_chapters(
        float chance,
        float byLook,
        float roll,
        int extra
    ) => Assert.Equal(extra, MotorCharges.Extra(chance, byLook, roll));

    [Fact]
    public void The_shelters_card_shows_only_the_supplies_that_are_needed()
    {
        // Needs left unset are zero and must give no entry. The others become 101 × 0.75 = 75.75,
        // so 76; 40 × 0.75 = 30; and 75 × 0.75 = 56.25, so 57.
        var level = new GDEBaseCityRootData
        {
            need_food = 101,
            need_bullet1 = 40,
            need_hp = 75,
        };
        Assert.Equal(
            // The player's skin waives a quarter of each need, and the rest is rounded up
            [
                (SupplyGroup.FoodAndAmmunition, 0, 76),
                (SupplyGroup.FoodAndAmmunition, 1, 30),
                (SupplyGroup.MedicineAndMaterials, 0, 57),
            ],
            SupplyNeed.Of(level, waivedShare: 0.25f).Select(need => (need.Group, need.Slot, need.PointsNeeded))
        );
    }

    /// <summary>
    /// The rating is passed in thousands. 4999 and 5000 stand on either side of a step, and a
    /// rating of 0 still gives level 1, so the machine yields something from the start.
    /// </summary>
    [Theory]
    [InlineData(0, 1)]
    [InlineData(4999, 13)]
    [InlineData(5000, 14)]
    [InlineData(90000, 30)]
    public void The_parts_machine_grows_with_the_power_rating(int thousands, int level) =>
        Assert.Equal(level, PartsOutput.LevelAt(thousands));

    /// <summary>
    /// Fault returns null for a name that may be sent. A Chinese character takes several bytes, so
    /// two of them are long enough and six are too many. The reserved word is matched with its
    /// case, hence "null" passes.
    /// </summary>
    [Theory]
    [InlineData("烬", false)]
    [InlineData("烬野", true)]
    [InlineData("一二三四五六", false)]
    [InlineData("NULL", false)] // stands for no name in a save
    [InlineData("null", true)]
    public void The_length_of_a_name_is_measured_in_bytes(string name, bool isSent) =>
        Assert.Equal(isSent, PlayerName.Fault(name) == null);
}
