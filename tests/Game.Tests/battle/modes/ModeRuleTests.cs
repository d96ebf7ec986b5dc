namespace EmberWilds.Tests;

public class ModeRuleTests
{
    [Theory]
    // The units that a machine makes in a day, and the seconds of absence → the finished units, and the seconds that they took
    [InlineData(24, 19800, 5, 18000)]
    [InlineData(24, 3599, 0, 0)]
    [InlineData(7, 12342, 1, 12342)]
    [InlineData(24, -7200, 0, 0)]
    [InlineData(0, 19800, 0, 0)]
    [InlineData(90000, 19800, 0, 0)]
    public void A_unit_that_a_machine_has_begun_counts_for_the_next_visit(
        float aDay,
        int away,
        long units,
        int used
    )
    {
        var last = new DateTime(2026, 3, 2);
        Assert.Equal(
            new Growth(units, last.AddSeconds(used)),
            Growth.Between(last, last.AddSeconds(away), aDay)
        );
    }

    [Theory]
    // All the wood → its small piles, its big piles, and the pieces that fill no pile
    [InlineData(7, 1, 0, 2)]
    [InlineData(149, 29, 0, 4)]
    [InlineData(150, 30, 0, 0)]
    [InlineData(157, 30, 0, 7)]
    [InlineData(263, 30, 11, 3)]
    [InlineData(400, 30, 25, 0)]
    public void Wood_lies_in_piles(int wood, int small, int big, int loose) =>
        Assert.Equal((small, big, loose), Map_Fa_Mu_Chang_Load.PilesOf(wood));

    [Theory]
    [InlineData(5, 5, 0, 0)]
    [InlineData(11, 10, 1, 0)]
    [InlineData(20, 10, 10, 0)]
    [InlineData(25, 10, 5, 1)]
    [InlineData(30, 10, 0, 2)]
    [InlineData(299, 10, 9, 28)]
    public void Gems_beyond_two_rows_lie_in_heaps_of_ten(int units, int first, int second, int heaps) =>
        Assert.Equal((first, second, heaps), Map_Kuang_Dong_Load.GemsOf(units));
}
